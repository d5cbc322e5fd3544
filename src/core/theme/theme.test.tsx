import type { ChosenProfile } from '@/core/api/types';
import type { Brand } from '@/core/brand';

type ChangeColors = (clinicId?: string) => void;

type TitleProps = {
  useColour: () => string;
  useChange: () => ChangeColors;
  onRender: (colour: string) => void;
};

let changeColors: ChangeColors;

function Title({ useColour, useChange, onRender }: TitleProps) {
  changeColors = useChange();
  onRender(useColour());
  return null;
}

function Picture({ onRender, ...tints }: { onRender: (tints: object) => void }) {
  onRender(tints);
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
      const renderedColours: string[] = [];
      const requestedClinics: string[] = [];
      const tree = (chosen: ChosenProfile | null) => (
        <ThemeProviderLocal profile={chosen} requestColours={(clinicId) => requestedClinics.push(clinicId)}>
          <Title
            useColour={() => useStyles().title.color}
            useChange={() => use(ThemeContext).changeColors}
            onRender={(colour) => renderedColours.push(colour)}
          />
        </ThemeProviderLocal>
      );
      const view = render(tree(profile));
      return {
        renderedColours,
        requestedClinics,
        choose: (chosen: ChosenProfile | null) => view.rerender(tree(chosen)),
        changeColors: (clinicId?: string) => act(() => changeColors(clinicId)),
      };
    },
    tintsPassed(avoidWhitelabel: boolean) {
      const onRender = jest.fn();
      render(
        <ThemeProviderLocal profile={null} requestColours={() => {}}>
          <ThemedSvgImage svg={<Picture onRender={onRender} />} avoidWhitelabel={avoidWhitelabel} />
        </ThemeProviderLocal>,
      );
      return onRender.mock.lastCall[0];
    },
  };
}

const profileOf = (clinicId: number) => ({ clinica: { id: clinicId } }) as ChosenProfile;
const purple = '#A04FC9';
const blue = '#1900AF';

describe('orquilo', () => {
  const app = startAs('orquilo');

  it('is purple from the first render, and again after each change of profile', () => {
    const { renderedColours, requestedClinics, choose, changeColors } = app.open(null);
    expect(renderedColours).toEqual([purple]);

    changeColors('7');
    expect(renderedColours.at(-1)).toBe(blue);

    renderedColours.length = 0;
    choose(profileOf(7));
    expect(new Set(renderedColours)).toEqual(new Set([purple]));
    expect(requestedClinics).toEqual([]);
  });

  it('passes its colours to drawings, except to those with `avoidWhitelabel`', () => {
    expect(app.tintsPassed(false)).toMatchObject({ primary300: purple, secondary300: blue });
    expect(app.tintsPassed(true)).toMatchObject({ primary300: blue, secondary300: '#FF646E' });
  });
});

describe('velmora', () => {
  const app = startAs('velmora');

  it('requests the colours of the chosen clinic, but keeps its own', () => {
    const { renderedColours, requestedClinics, choose, changeColors } = app.open(null);
    changeColors();
    expect(requestedClinics).toEqual([]);

    const profile = profileOf(280);
    choose(profile);
    choose(profile);
    changeColors();
    changeColors('31');
    expect(requestedClinics).toEqual(['280', '280', '31']);
    expect(new Set(renderedColours)).toEqual(new Set([blue]));
  });
});

describe('sanlo', () => {
  const app = startAs('sanlo');

  it('requests the colours of its main clinic on mount and at each change of profile', () => {
    const { requestedClinics, choose } = app.open(null);
    choose(profileOf(280));
    expect(requestedClinics).toEqual(['2', '2']);
  });
});
