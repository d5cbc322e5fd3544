import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Loader } from '@/components/loader/Loader';
import { Silhouette } from '@/components/photo/Silhouette';
import { Text } from '@/components/text/Text';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { makeStyles } from '@/core/theme';

type Props = {
  /** The photo's address. */
  image?: string;
  userName?: string;
  loading?: boolean;
  /** Called when the photo has loaded, or has failed to load. */
  onLoadEnd?: () => void;
};

const side = 160;

/** The patient's photo, with the name below it if there is a `userName`. */
export default function ProfileImage({ image, userName, loading = false, onLoadEnd }: Props) {
  const styles = useStyles();
  const [failedImage, setFailedImage] = useState<string>();
  return (
    <View style={styles.person}>
      <View style={styles.ring}>
        {image && image !== failedImage ? (
          <Image
            source={{ uri: image }}
            onLoad={onLoadEnd}
            onError={() => {
              setFailedImage(image);
              onLoadEnd?.();
            }}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Silhouette side={side - 8} />
        )}
        {loading && (
          <View style={styles.cover}>
            <Loader loading size="lg" outline />
          </View>
        )}
      </View>
      {userName && (
        <Text role="heading" aria-level={1} face="bold" size="subtitle" style={styles.name}>
          {capitalizeWords(userName)}
        </Text>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  person: { alignItems: 'center', gap: 8 },
  ring: {
    width: side,
    height: side,
    borderWidth: 4,
    borderRadius: side / 2,
    borderColor: colors.primary[300],
    overflow: 'hidden',
    backgroundColor: colors.primary[100],
  },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.common.white,
  },
  name: { textAlign: 'center' },
}));
