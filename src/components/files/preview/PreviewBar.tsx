import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Loader } from '../../loader/Loader';
import { Text } from '../../text/Text';
import type { PreviewItem } from './types';

type Props = {
  file: PreviewItem;
  name?: string;
  color: string;
  isDownloading: boolean;
  onDownload: (file: PreviewItem) => void;
  onClose: () => void;
};

/** The name of the file, with buttons to download and to close it. */
export function PreviewBar({ file, name, color, isDownloading, onDownload, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <Text numberOfLines={1} style={[styles.name, { color }]}>
        {name}
      </Text>
      {!file.isLocal && (
        <Touchable
          aria-label={t('controls:download')}
          aria-busy={isDownloading}
          disabled={isDownloading}
          onPress={() => onDownload(file)}
          style={styles.control}
        >
          {isDownloading ? (
            <Loader loading outline={color !== '#fff'} />
          ) : (
            <Icon name="download" color={color} />
          )}
        </Touchable>
      )}
      <Touchable aria-label={t('controls:close')} onPress={onClose} style={styles.control}>
        <Icon name="close" color={color} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingLeft: 16, paddingRight: 4 },
  name: { flex: 1 },
  control: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
