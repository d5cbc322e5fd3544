import { Touchable } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import type { AttachmentItem, PlatformFile } from '@/core/api/types';
import { makeStyles, useColors } from '@/core/theme';
import { BusySign } from '../../loader/BusySign';
import { Text } from '../../text/Text';
import { Thumbnail } from './Thumbnail';

type Props = {
  file: AttachmentItem | PlatformFile;
  /** True while the file is being removed. */
  isRemoving?: boolean;
  onRemove?: () => void;
  /** Opens the file. Without it, an icon replaces the picture of the file. */
  onOpen?: () => void;
  /** The last row of a card has no line below it. */
  isLast?: boolean;
  /** Details of the file, or the state of its upload. Shown below the name. */
  children?: ReactNode;
};

/** A file in a list: picture, name, and a button to remove it. */
export function FileRow({ file, isRemoving = false, onRemove, onOpen, isLast, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  return (
    <View style={[styles.row, isLast && styles.last]}>
      <Body onPress={onOpen}>
        <Thumbnail file={file} showsPicture={Boolean(onOpen)} />
        <View style={styles.texts}>
          <Text face="semiBold" numberOfLines={1}>
            {file.legenda}
          </Text>
          {children}
        </View>
      </Body>
      {isRemoving ? (
        <BusySign size="sm" />
      ) : (
        onRemove && (
          <Touchable
            aria-label={`${t('controls:removeFile')}: ${file.legenda ?? ''}`}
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
  texts: { flex: 1, gap: 4 },
}));
