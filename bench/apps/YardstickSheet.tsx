import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProviderLocal } from '@/core/theme';
import { ReadySheet } from '@/screens/attendance/waiting-room/room/ReadySheet';

const call = {
  isSchedule: false,
  idAtendimento: 1,
  tipoMeeting: 'VONAGE',
  professionalTypeId: 'MEDICO',
  sexoProfissional: 'F',
  nomeProfissional: 'Helena Prado',
};

/** The sheet of the waiting room, opened by a plain tap. */
export default function YardstickSheet() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <SafeAreaProvider>
      <ThemeProviderLocal profile={null} requestColours={() => {}}>
        <Pressable role="button" onPress={() => setIsOpen(true)}>
          <Text>Open</Text>
        </Pressable>
        <ReadySheet isVisible={isOpen} call={call} step="calling" onAccept={() => {}} />
      </ThemeProviderLocal>
    </SafeAreaProvider>
  );
}
