import { colors, getTheme, getVariables, keepThemeIn, setTheme, usePalette, variables } from '.';

it('draws with the palette until a theme is set, and without one in a theme that has no colours', () => {
  const storage = { setItem: jest.fn() };
  keepThemeIn(storage);
  expect(getTheme()).toEqual({ colors });
  expect(getVariables().nexaRegular).toBe('NexaText-Regular');

  const red = { ...colors, primary: { ...colors.primary, 300: 'red' } };
  setTheme({ colors: red }, { ...variables, title: 'red' });
  expect(usePalette().primary[300]).toBe('red');
  expect(getVariables().title).toBe('red');
  expect(storage.setItem).toHaveBeenCalledWith('@globalTheme', JSON.stringify({ colors: red }));

  setTheme({}, variables);
  expect(usePalette()).toBe(colors);
});
