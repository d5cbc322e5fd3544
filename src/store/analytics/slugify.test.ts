import { slugify } from './slugify';

it.each([
  ['Minhas Consultas', 'Min_Con'],
  ['MEDICO', 'MED'],
  ['Clínico Geral', 'Cli_Ger'],
  ['Saúde & Bem', 'Sau_e_Bem'],
  ['Psicólogo ', 'Psi_'],
  ['ENFERMEIRO_X_Y', 'ENF_X_Y'],
  ['Árvore', 'rv'],
])('"%s" becomes "%s"', (label, name) => {
  expect(slugify(label)).toBe(name);
});

it('makes no name from an empty label', () => {
  expect(slugify('')).toBe(false);
});
