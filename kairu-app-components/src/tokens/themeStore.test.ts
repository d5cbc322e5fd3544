import { colors, getTheme, getVariables, setTheme, usePalette, variables } from '.';
import { saveThemeWith } from './themeStorage';

it('uses the default palette until a theme with colours is set', () => {
  const write = jest.fn();
  saveThemeWith(write);
  expect(getTheme()).toEqual({ colors });
  expect(getVariables().nexaRegular).toBe('NexaText-Regular');

  const red = { ...colors, primary: { ...colors.primary, 300: 'red' } };
  setTheme({ colors: red }, { ...variables, title: 'red' });
  expect(usePalette().primary[300]).toBe('red');
  expect(getVariables().title).toBe('red');
  expect(write).toHaveBeenCalledWith('@globalTheme', JSON.stringify({ colors: red }));

  setTheme({}, variables);
  expect(usePalette()).toBe(colors);
});
