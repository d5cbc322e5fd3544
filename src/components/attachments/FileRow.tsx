import { Touchable } from 'kairu-app-components/shared';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import type { AttachmentItem, PlatformFile } from '@/core/api/types';
import { makeStyles, useColors } from '@/core/theme';
import { BusySign } from '../loader/BusySign';
import { Text } from '../text/Text';
import { isDocument, isImage } from './attachmentItem';

type Props = {
  file: AttachmentItem | PlatformFile;
  /** Its removal is on its way. */
  isLeaving?: boolean;
  onRemove?: () => void;
  /** Shows it; without that the picture of it stays out, too. */
  onOpen?: () => void;
  /** The last of a card: nothing follows that a line would divide it from. */
  isLast?: boolean;
  /** What there is to say of the file. */
  children?: ReactNode;
};

/** A file in a list: what it looks like, what it is called, and the way to be rid of it. */
export function FileRow({ file, isLeaving = false, onRemove, onOpen, isLast, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  return (
    <View style={[styles.row, isLast && styles.last]}>
      <Body onPress={onOpen}>
        <Thumbnail file={file} hasPicture={Boolean(onOpen)} />
        <View style={styles.texts}>
          <Text face="semiBold" numberOfLines={1}>
            {file.legenda}
          </Text>
          {children}
        </View>
      </Body>
      {isLeaving ? (
        <BusySign size="sm" />
      ) : (
        onRemove && (
          <Touchable
            aria-label={`${t('controls:removeFile')}: ${file.legenda}`}
            onPress={onRemove}
            reach={10}
          >
            <Icon name="trash" color={colors.secondary[300]} />
          </Touchable>
        )
      )}
    </View>
  );
}

function Body({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  const styles = useStyles();
  if (!onPress) return <View style={styles.body}>{children}</View>;
  return (
    <Touchable onPress={onPress} style={styles.body}>
      {children}
    </Touchable>
  );
}

function Thumbnail({ file, hasPicture }: Pick<Props, 'file'> & { hasPicture: boolean }) {
  const styles = useStyles();
  const [failed, setFailed] = useState<string>();
  const source = ('uri' in file && file.uri) || ('urlDownload' in file && file.urlDownload) || undefined;
  const isPicture = isImage(file);
  return (
    <View style={styles.thumbnail}>
      {isPicture && hasPicture && source && source !== failed ? (
        <Image source={{ uri: source }} onError={() => setFailed(source)} style={styles.picture} />
      ) : (
        <Icon name={isPicture ? 'image' : isDocument(file) ? 'file' : 'paperclip'} />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.extra.disabled_bg,
  },
  last: { paddingBottom: 0, borderBottomWidth: 0 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  thumbnail: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.primary[100],
  },
  picture: { width: 44, height: 44 },
  texts: { flex: 1, gap: 4 },
}));
