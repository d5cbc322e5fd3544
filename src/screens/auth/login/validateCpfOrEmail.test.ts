function startAs(brand: string) {
  jest.resetModules();
  process.env.EXPO_PUBLIC_BRAND = brand;
  return (require('./validateCpfOrEmail') as typeof import('./validateCpfOrEmail')).validateCpfOrEmail;
}

const cases: [login: string, isValid: boolean][] = [
  ['52998224725', true],
  ['529.982.247-25', true],
  ['529.982.247-26', false],
  ['ana@example.com', true],
  ['ana.souza+saude@mail.example.co', true],
  ['"ana souza"@example.com', true],
  ['ana@[10.0.0.1]', true],
  ['ana@example.c', false],
  ['ana..souza@example.com', false],
  ['ana souza@example.com', false],
  ['ana@example.com ', false],
  ['ana', false],
  ['...-', false],
  ['', false],
];

it('accepts only a CPF or an e-mail address', () => {
  const validateCpfOrEmail = startAs('velmora');
  expect(cases.map(([login]) => [login, validateCpfOrEmail(login)])).toEqual(cases);
});

it('accepts any text for "orquilo", but not an empty one', () => {
  const validateCpfOrEmail = startAs('orquilo');
  expect(['ana', '...-', ''].map(validateCpfOrEmail)).toEqual([true, true, false]);
});
