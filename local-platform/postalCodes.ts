import { digitsOf } from './typed';

type Place = {
  logradouro: string;
  complemento: string;
  bairro: string;
  localidade: string;
  uf: string;
};

/** One street for each kind of answer: whole, with a remark, and a small town that has one code for all its streets. */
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

/** What the public postal-code service says of a code. */
export const placeOf = (code: string) => places[digitsOf(code)] ?? { erro: true };
