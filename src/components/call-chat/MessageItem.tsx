import { useFontScale } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles } from '@/core/theme';
import { Text } from '../text/Text';
import { dayLabel, timeLabel } from './messageDate';
import type { ChatMessage } from './types';

type Props = {
  item: ChatMessage;
  /** The previous message. */
  before?: ChatMessage;
  isLast: boolean;
  /** The patient's identity in the channel. */
  uuid: string;
};

const maxLines = 8;
const lineHeight = 24;

/** One message. The first message of each day has the date above it. */
export function MessageItem({ item, before, isLast, uuid }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const fontScale = useFontScale();
  const [lines, setLines] = useState<number>();
  const [isExpanded, setIsExpanded] = useState(false);
  const isOwn = item.uuid === uuid;
  const isFile = Boolean(item.message.file);
  const isLong = lines !== undefined && lines > maxLines;
  const day = dayLabel(item, before);

  return (
    <View style={isLast && styles.last}>
      {day && (
        <Text size="caption" quiet style={styles.day}>
          {day}
        </Text>
      )}
      <View style={[styles.bubble, isOwn ? styles.own : styles.other]}>
        <View style={[isFile && styles.file, isFile && (isOwn ? styles.ownFile : styles.otherFile)]}>
          {isFile && <Icon name="file" size={20} color={isOwn ? '#fff' : '#000'} />}
          <Text
            numberOfLines={isLong && !isExpanded ? maxLines - 1 : undefined}
            onLayout={({ nativeEvent }) => {
              // Counts the lines only in the first layout. A later one may show the shortened text.
              setLines((known) => known ?? Math.round(nativeEvent.layout.height / (lineHeight * fontScale)));
            }}
            style={isOwn ? styles.ownText : styles.otherText}
          >
            {isFile ? t('screens:chat.messageItem.fileSended') : item.message.text}
          </Text>
        </View>
        {isLong && (
          <Text
            role="button"
            onPress={() => setIsExpanded(!isExpanded)}
            style={[styles.more, isOwn ? styles.ownText : styles.otherText]}
          >
            {t(`screens:chat.messageItem.${isExpanded ? 'readLess' : 'readMore'}`)}
          </Text>
        )}
        <Text size="caption" style={[styles.time, isOwn ? styles.ownText : styles.otherText]}>
          {timeLabel(item)}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  last: { paddingBottom: 20 },
  day: {
    alignSelf: 'center',
    marginVertical: 16,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.neutral[100],
  },
  bubble: { maxWidth: '85%', marginBottom: 8, padding: 12, borderRadius: 12 },
  own: { alignSelf: 'flex-end', borderBottomRightRadius: 0, backgroundColor: colors.primary[300] },
  other: { alignSelf: 'flex-start', borderBottomLeftRadius: 0, backgroundColor: '#E6E6F0' },
  ownText: { color: '#fff' },
  otherText: { color: '#000' },
  file: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, borderRadius: 8 },
  ownFile: { backgroundColor: '#ffffff33' },
  otherFile: { backgroundColor: colors.success[100] },
  more: { textDecorationLine: 'underline' },
  time: { alignSelf: 'flex-end' },
}));
