import { type Theme, ThemeProvider, theme } from 'kairu-app-components/theme';
import { createContext, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { ChosenProfile } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { brandTheme } from './brandTheme';

type ThemeContextValue = {
  theme: Theme;
  /**
   * For "orquilo", switches to the base theme. For other brands, requests the colours of a clinic, by default that of
   * the chosen profile.
   */
  changeColors: (clinicId?: string | number) => void;
};

export const ThemeContext = createContext<ThemeContextValue>({ theme, changeColors: () => {} });

type ThemeProviderLocalProps = {
  profile: ChosenProfile | null | undefined;
  /** Requests the colours of a clinic. The answer is not used. */
  requestColours: (clinicId: string) => void;
  children: ReactNode;
};

const { appType } = ThemeAssets;

export function ThemeProviderLocal({ profile, requestColours, children }: ThemeProviderLocalProps) {
  const [shown, setShown] = useState({ profile, isPlain: false });
  // Another profile brings back the brand's colours, within the same render.
  if (shown.profile !== profile) setShown({ profile, isPlain: false });

  const shownTheme = shown.isPlain ? theme : brandTheme;

  function changeColors(clinicId?: string | number) {
    const id = clinicId || profile?.clinica?.id;
    if (appType === 'orquilo') setShown({ profile, isPlain: true });
    else if (id) requestColours(String(id));
  }

  const requestColoursOf = useEffectEvent((chosen: ThemeProviderLocalProps['profile']) => {
    // Clinic 2 is the main clinic of "sanlo".
    const clinicId = appType === 'sanlo' ? 2 : chosen?.clinica?.id;
    if (appType !== 'orquilo' && clinicId) requestColours(String(clinicId));
  });
  useEffect(() => requestColoursOf(profile), [profile]);

  return (
    <ThemeContext value={{ theme: shownTheme, changeColors }}>
      <ThemeProvider theme={shownTheme}>{children}</ThemeProvider>
    </ThemeContext>
  );
}
