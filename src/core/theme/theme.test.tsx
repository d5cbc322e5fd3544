import type { ChosenProfile } from '@/core/api/types';
import type { Brand } from '@/core/brand';

type ChangeColors = (clinicId?: string) => void;

type TitleProps = {
  useColour: () => string;
  useChange: () => ChangeColors;
  onDraw: (colour: string) => void;
};

let changeColors: ChangeColors;

function Title({ useColour, useChange, onDraw }: TitleProps) {
  changeColors = useChange();
  onDraw(useColour());
  return null;
}

function Picture({ onDraw, ...tints }: { onDraw: (tints: object) => void }) {
  onDraw(tints);
  return null;
}

function startAs(brand: Brand) {
  jest.resetModules();
  process.env.EXPO_PUBLIC_BRAND = brand;
  const { use }: typeof import('react') = require('react');
  const {
    act,
    render,
  }: typeof import('@testing-library/react-native') = require('@testing-library/react-native');
  const { makeStyles, ThemeContext, ThemedSvgImage, ThemeProviderLocal }: typeof import('.') = require('.');
  const useStyles = makeStyles((colors) => ({ title: { color: colors.primary[300] } }));

  return {
    open(profile: ChosenProfile | null) {
      const drawn: string[] = [];
      const asked: string[] = [];
      const tree = (chosen: ChosenProfile | null) => (
        <ThemeProviderLocal profile={chosen} requestColours={(clinicId) => asked.push(clinicId)}>
          <Title
            useColour={() => useStyles().title.color}
            useChange={() => use(ThemeContext).changeColors}
            onDraw={(colour) => drawn.push(colour)}
          />
        </ThemeProviderLocal>
      );
      const view = render(tree(profile));
      return {
        drawn,
        asked,
        choose: (chosen: ChosenProfile | null) => view.rerender(tree(chosen)),
        changeColors: (clinicId?: string) => act(() => changeColors(clinicId)),
      };
    },
    tintsHandedOver(avoidWhitelabel: boolean) {
      const onDraw = jest.fn();
      render(
        <ThemeProviderLocal profile={null} requestColours={() => {}}>
          <ThemedSvgImage svg={<Picture onDraw={onDraw} />} avoidWhitelabel={avoidWhitelabel} />
        </ThemeProviderLocal>,
      );
      return onDraw.mock.lastCall[0];
    },
  };
}

const profileOf = (clinicId: number) => ({ clinica: { id: clinicId } }) as ChosenProfile;
const purple = '#A04FC9';
const blue = '#1900AF';

describe('orquilo', () => {
  const app = startAs('orquilo');

  it('is purple from the first render, and again after each change of profile', () => {
    const { drawn, asked, choose, changeColors } = app.open(null);
    expect(drawn).toEqual([purple]);

    changeColors('7');
    expect(drawn.at(-1)).toBe(blue);

    drawn.length = 0;
    choose(profileOf(7));
    expect(new Set(drawn)).toEqual(new Set([purple]));
    expect(asked).toEqual([]);
  });

  it('passes its colours to drawings, except to those with `avoidWhitelabel`', () => {
    expect(app.tintsHandedOver(false)).toMatchObject({ primary300: purple, secondary300: blue });
    expect(app.tintsHandedOver(true)).toMatchObject({ primary300: blue, secondary300: '#FF646E' });
  });
});

describe('velmora', () => {
  const app = startAs('velmora');

  it('requests the colours of the chosen clinic, but keeps its own', () => {
    const { drawn, asked, choose, changeColors } = app.open(null);
    changeColors();
    expect(asked).toEqual([]);

    const profile = profileOf(280);
    choose(profile);
    choose(profile);
    changeColors();
    changeColors('31');
    expect(asked).toEqual(['280', '280', '31']);
    expect(new Set(drawn)).toEqual(new Set([blue]));
  });
});

describe('sanlo', () => {
  const app = startAs('sanlo');

  it('requests the colours of its main clinic on mount and at each change of profile', () => {
    const { asked, choose } = app.open(null);
    choose(profileOf(280));
    expect(asked).toEqual(['2', '2']);
  });
});
