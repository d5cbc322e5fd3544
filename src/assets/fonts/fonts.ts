/*
 * Maps the names of typefaces to font files, in two groups that the loaders treat differently: the
 * first is requested at once, the second afterwards. The keys become the names under which the
 * fonts are registered, so a text style must use exactly the same spelling.
 */
import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular';
import { Nunito_600SemiBold } from '@expo-google-fonts/nunito/600SemiBold';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';
import { Nunito_900Black } from '@expo-google-fonts/nunito/900Black';
import { Outfit_400Regular } from '@expo-google-fonts/outfit/400Regular';
import { Outfit_600SemiBold } from '@expo-google-fonts/outfit/600SemiBold';
import { Outfit_700Bold } from '@expo-google-fonts/outfit/700Bold';
import { Outfit_800ExtraBold } from '@expo-google-fonts/outfit/800ExtraBold';
import { Outfit_900Black } from '@expo-google-fonts/outfit/900Black';

/** The typefaces of the first screens. Nexa Text needs a licence, so Outfit is loaded under its names. */
export const firstFonts = {
  'NexaText-Regular': Outfit_400Regular,
  'NexaText-Bold': Outfit_600SemiBold,
  'NexaText-ExtraBold': Outfit_700Bold,
};

/**
 * The names don't give the weight of the file: Heavy is the 800 here, while ExtraBold above is the
 * 700. Nothing waits for this group, so a typeface that the first screens need belongs in
 * `firstFonts`.
 */
export const laterFonts = {
  'NexaText-Heavy': Outfit_800ExtraBold,
  'NexaText-Black': Outfit_900Black,
  'Lato-Regular': Lato_400Regular,
  'Lato-Bold': Lato_700Bold,
  'Lato-Black': Lato_900Black,
  'Nunito-Regular': Nunito_400Regular,
  'Nunito-SemiBold': Nunito_600SemiBold,
  'Nunito-Bold': Nunito_700Bold,
  'Nunito-Black': Nunito_900Black,
};
