import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Thumbnail } from '@/components/files/list/Thumbnail';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import type { PlatformFile } from '@/core/api/types';
import { useColors } from '@/core/theme';

type Props = {
  file: PlatformFile;
  color: string;
  isDark: boolean;
  isLoading: boolean;
  isBlocked: boolean;
  onDownload: () => void;
};

/** One file, with a download button. */
export function Attachment({ file, color, isDark, isLoading, isBlocked, onDownload }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <View style={styles.row}>
      <View style={styles.thumbnail}>
        <Thumbnail file={file} />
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  thumbnail: { borderRadius: 12, overflow: 'hidden' },
  caption: { flex: 1 },
  download: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
