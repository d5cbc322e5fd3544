import { counted } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView, Modal, Platform, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Header } from '../header/Header';
import { Chat, type ChatProps } from './Chat';

/** The chat of a consultation, on top of the video. Open as long as it is mounted. */
export function ChatModal({ closeChat, ...chat }: ChatProps & { closeChat: () => void }) {
  const { t } = useTranslation();
  const title = t('screens:video.vonage.chatModal.queryMessages');
  return (
    <Modal visible animationType="fade" aria-label={title} onRequestClose={counted(closeChat)}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.page}>
          <KeyboardAvoidingView behavior="padding" enabled={Platform.OS !== 'web'} style={styles.page}>
            <Header icon="back" handlePress={closeChat} label={title} titleOnLeft />
            <Chat {...chat} />
          </KeyboardAvoidingView>
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
