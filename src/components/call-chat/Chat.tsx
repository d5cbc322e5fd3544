import { Touchable } from 'kairu-app-components/shared';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, TextInput, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import type { Id } from '@/core/api/types';
import { ThemePalette } from '@/core/brand';
import { makeStyles, useColors } from '@/core/theme';
import { ButtonAttachmentAttendance } from '../files/call/ButtonAttachmentAttendance';
import { BusySign } from '../loader/BusySign';
import { Text } from '../text/Text';
import { MessageItem } from './MessageItem';
import type { ChatClient, ChatMessage, ChatRecord } from './types';

export type ChatProps = {
  channel: string;
  idAtendimento?: Id;
  /** The patient's identity in the channel. */
  uuid: string;
  /** The oldest message first. A sent message appears here when the service returns it. */
  messages?: ChatMessage[];
  loading?: boolean;
  pubnub: ChatClient;
};

const minInputHeight = 40;
const maxInputHeight = 93;

/** Delay (ms) before the list scrolls to a new message, which has to be rendered first. */
const scrollDelay = 2000;

const newId = () => Math.random().toString(16).slice(2);

/** The chat between a patient and the professional, with the field for the next message. */
export function Chat({ channel, idAtendimento, uuid, messages = [], loading = false, pubnub }: ChatProps) {
  const { t } = useTranslation();
  const colors = useColors();
  const styles = useStyles();
  const list = useRef<FlatList<ChatMessage>>(null);
  const [text, setText] = useState('');
  const [height, setHeight] = useState(minInputHeight);

  // biome-ignore lint/correctness/useExhaustiveDependencies: both values only trigger the effect: the list scrolls to each new message.
  useEffect(() => {
    const scrolling = setTimeout(() => list.current?.scrollToEnd({ animated: true }), scrollDelay);
    return () => clearTimeout(scrolling);
  }, [loading, messages.length]);

  const publish = (message: Omit<ChatRecord, 'id'>) =>
    pubnub.publish({ channel, message: { ...message, id: newId() } });

  function handleSubmit() {
    if (!text) return;
    publish({ text });
    setText('');
    setHeight(minInputHeight);
  }

  return (
    <View style={styles.chat}>
      {loading ? (
        <BusySign style={styles.loading} />
      ) : (
        <FlatList
          ref={list}
          data={messages}
          keyExtractor={({ timetoken }) => timetoken}
          renderItem={({ item, index }) => (
            <MessageItem
              item={item}
              before={messages[index - 1]}
              isLast={index === messages.length - 1}
              uuid={uuid}
            />
          )}
          contentContainerStyle={styles.messages}
        />
      )}
      {messages.length === 0 && (
        <Text quiet size="small" style={styles.empty}>
          {t('screens:chat.messagesWillBeSave')}
        </Text>
      )}
      <View style={styles.composer}>
        <View style={styles.field}>
          <TextInput
            aria-label={t('screens:chat.sendMessage')}
            placeholder={t('screens:chat.sendMessage')}
            placeholderTextColor={colors.neutral[300]}
            value={text}
            onChangeText={setText}
            multiline
            autoCapitalize="sentences"
            onContentSizeChange={({ nativeEvent }) =>
              setHeight(Math.max(minInputHeight, Math.min(nativeEvent.contentSize.height, maxInputHeight)))
            }
            style={[styles.input, { height }]}
          />
          <ButtonAttachmentAttendance
            idAtendimento={idAtendimento}
            iconColor={colors.primary[300]}
            setSuccess={(isSent) => {
              if (isSent) publish({ text: t('screens:chat.fileSended'), file: 'file' });
            }}
          />
        </View>
        <Touchable aria-label={t('controls:send')} onPress={handleSubmit} style={styles.send}>
          <Icon name="send" size={20} color="#fff" />
        </Touchable>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  chat: { flex: 1 },
  loading: { flex: 1, alignSelf: 'center', justifyContent: 'center' },
  messages: { flexGrow: 1, paddingHorizontal: 16 },
  empty: { padding: 24, textAlign: 'center' },
  composer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.neutral[100],
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    padding: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.neutral[200],
  },
  input: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    fontFamily: ThemePalette.nexaRegular,
    fontSize: 16,
    color: colors.neutral[500],
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  send: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.primary[300],
  },
}));
