import { forPatients, ok } from './answers';

const symptoms = ['Dor de cabeça', 'Febre', 'Tosse', 'Dor de garganta', 'Dor nas costas', 'Enjoo'];

export const routes = forPatients({
  'GET P/util/sintoma/listar/:type': () =>
    ok(symptoms.map((descricao, index) => ({ id: index + 1, descricao }))),
});
