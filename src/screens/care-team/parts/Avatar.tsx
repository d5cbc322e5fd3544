import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { BusySign } from '@/components/loader/BusySign';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';
import { initialsOf } from './initialsOf';

type Props = {
  name?: string;
  photo?: string;
  /** Width and height of the circle. */
  side: number;
  background?: 'info' | 'primary';
  /** Shows a loader instead of the initials, or over the photo. */
  isBusy?: boolean;
};

/** Photo of a team member. Shows the initials if there is no photo, or if it can't be loaded. */
export function Avatar({ name, photo, side, background = 'info', isBusy = false }: Props) {
  const styles = useStyles();
  const [loadingPhoto, setLoadingPhoto] = useState<string>();
  const [failedPhoto, setFailedPhoto] = useState<string>();
  const hasPhoto = Boolean(photo) && failedPhoto !== photo;
  const isLoading = isBusy || (hasPhoto && loadingPhoto === photo);
  const circle = { width: side, height: side, borderRadius: side / 2 };
  return (
    <View style={[styles.disc, circle, !isLoading && styles[background]]}>
      {!isLoading && (
        <Text face="bold" maxFontSizeMultiplier={1} style={{ fontSize: side / 3, lineHeight: side / 2 }}>
          {initialsOf(name)}
        </Text>
      )}
      {hasPhoto && (
        <Image
          source={{ uri: photo }}
          onLoadStart={() => setLoadingPhoto(photo)}
          onLoadEnd={() => setLoadingPhoto(undefined)}
          onError={() => setFailedPhoto(photo)}
          style={[StyleSheet.absoluteFill, circle, isLoading && styles.waiting]}
        />
      )}
      {isLoading && <BusySign style={styles.spinner} />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  disc: { alignItems: 'center', justifyContent: 'center' },
  info: { backgroundColor: colors.info[100] },
  primary: { backgroundColor: colors.primary[100] },
  waiting: { opacity: 0.4 },
  spinner: { position: 'absolute' },
}));
