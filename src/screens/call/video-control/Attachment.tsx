import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Image, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { isImage } from '@/components/files/list/attachmentItem';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import type { PlatformFile } from '@/core/api/types';
import { makeStyles, useColors } from '@/core/theme';

type Props = {
  file: PlatformFile;
  color: string;
  isDark: boolean;
  isLoading: boolean;
  isBlocked: boolean;
  onDownload: () => void;
};

/** One file, with the way to keep it. */
export function Attachment({ file, color, isDark, isLoading, isBlocked, onDownload }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.thumbnail}>
        {isImage(file) ? (
          <Image source={{ uri: file.urlDownload }} style={styles.picture} />
        ) : (
          <Icon name="file" />
        )}
      </View>
      <Text numberOfLines={2} style={[styles.caption, { color }]}>
        {file.legenda}
      </Text>
      <Touchable
        aria-label={`${t('controls:download')} ${file.legenda ?? ''}`}
        aria-busy={isLoading}
        disabled={isBlocked}
        onPress={onDownload}
        style={styles.download}
      >
        {isLoading ? (
          <Loader loading outline={!isDark} />
        ) : (
          <Icon name="download" color={isDark ? '#fff' : colors.neutral[300]} />
        )}
      </Touchable>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  thumbnail: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.primary[100],
  },
  picture: { width: 44, height: 44 },
  caption: { flex: 1 },
  download: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
}));
