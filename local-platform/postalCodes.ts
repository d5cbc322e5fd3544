import { digitsOf } from './typed';

type Place = {
  logradouro: string;
  complemento: string;
  bairro: string;
  localidade: string;
  uf: string;
};

/**
 * One place for each kind of answer: complete, with an address remark, and a small town where all streets
 * share one code.
 */
const places: Record<string, Place> = {
  '01310100': {
    logradouro: 'Avenida Paulista',
    complemento: '',
    bairro: 'Bela Vista',
    localidade: 'São Paulo',
    uf: 'SP',
  },
  '50030230': {
    logradouro: 'Rua do Bom Jesus',
    complemento: 'lado ímpar',
    bairro: 'Recife',
    localidade: 'Recife',
    uf: 'PE',
  },
  '36325000': { logradouro: '', complemento: '', bairro: '', localidade: 'Tiradentes', uf: 'MG' },
};

/** The answer of the public postal-code service. */
export const placeOf = (code: string) => places[digitsOf(code)] ?? { erro: true };
