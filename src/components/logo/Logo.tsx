import { useState } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LogoImg, LogoImgWhite, ThemeAssets } from '@/core/brand';
import { ThemedSvgImage } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectChosenProfile, selectClinicId } from '@/store/slices/chosenClinic';

type Props = Omit<ImageProps, 'source' | 'style' | 'width' | 'height'> & {
  /** Address of the clinic's own logo. */
  source?: string;
  width?: number;
  height?: number;
  whiteLogo?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The clinic's logo. Falls back to the brand's logo if the clinic has none or it fails to load. */
export function Logo({ source, width = 115, height = 32, whiteLogo, style, ...rest }: Props) {
  const clinicId = useAppSelector(selectClinicId);
  const clinicName = useAppSelector((state) => selectChosenProfile(state).clinica?.nome);
  const [failed, setFailed] = useState<string>();
  // Clinic 2 belongs to the maker of the app, and always shows the coloured logo.
  const Artwork = whiteLogo && String(clinicId) !== '2' ? LogoImgWhite : LogoImg;

  return (
    <View style={[styles.container, style]}>
      {source && failed !== source ? (
        <ClinicPicture
          key={source}
          {...rest}
          address={source}
          aria-label={clinicName || ThemeAssets.appName}
          onError={() => setFailed(source)}
        />
      ) : (
        <View role="img" aria-label={ThemeAssets.appName}>
          <ThemedSvgImage avoidWhitelabel svg={<Artwork width={width} height={height} />} />
        </View>
      )}
    </View>
  );
}

function ClinicPicture({ address, ...rest }: Omit<ImageProps, 'source'> & { address: string }) {
  const uri = `${address}${address.includes('?') ? '&' : '?'}random=${startId}`;
  return (
    <Image {...rest} source={{ uri }} resizeMode="contain" resizeMethod="resize" style={styles.picture} />
  );
}

/**
 * Clinics replace their logo under the same address, and a cache would keep the old one for weeks. This value makes
 * the address new for each start of the app. Within a run the cache may be used: otherwise the logo would disappear
 * for a moment on each return to a screen.
 */
const startId = Math.random().toString(36).slice(2, 9);

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 100, height: 32 },
});
