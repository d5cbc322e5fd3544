import { useIsPastSecondTap } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Logo } from '@/components/logo/Logo';
import { Portrait, type PortraitProps } from '@/components/portrait/Portrait';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';

type Props = PortraitProps & {
  name: string;
  /** Shown above the name. */
  greeting?: string;
  /** Continues the sentence that starts with the name. */
  message?: string;
  /** The buttons. They stay visible, however large the font is. */
  children: ReactNode;
};

/** The page of a call: the clinic's logo, the professional's portrait and name, and what the patient can do. */
export function CallPage({ name, greeting, message, children, ...portrait }: Props) {
  const styles = useStyles();
  const isPastSecondTap = useIsPastSecondTap();
  const logo = useAppSelector((state) => selectClinicData(state)?.urlsLogotipo?.URL_LOGO_MOBILE);

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Logo source={logo} width={140} height={40} />
        <View style={styles.caller}>
          <Portrait {...portrait} />
          <Text role="heading" aria-level={1} size="title" style={styles.text}>
            {greeting && `${greeting}\n`}
            <Text face="bold" style={styles.name}>
              {name}
            </Text>
            {message && `\n${message}`}
          </Text>
        </View>
      </ScrollView>
      {/* At first, the buttons ignore taps: the second tap of a double tap may hit them by accident. */}
      <View pointerEvents={isPastSecondTap ? 'auto' : 'none'} style={styles.footer}>
        {children}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.common.white },
  content: { flexGrow: 1, alignItems: 'center', paddingTop: 32, paddingHorizontal: 24 },
  caller: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 32, paddingVertical: 24 },
  text: { textAlign: 'center' },
  name: { fontSize: 24, lineHeight: 34, color: colors.primary[300] },
  footer: { alignItems: 'center', gap: 16, padding: 24 },
}));
