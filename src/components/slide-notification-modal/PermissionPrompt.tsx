import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { RingingPhone } from './RingingPhone';
import { Sheet } from './Sheet';

export type PermissionPromptProps = {
  visible: boolean;
  /** The button, which runs `onPress2`. */
  titleButton1: string;
  onPress2: () => void;
  /** The link below it, which runs `onPress1`. */
  titleButton2: string;
  onPress1: () => void;
};

/** Explains why the app should be allowed to draw over others before the system asks for it. */
export function PermissionPrompt({
  visible,
  titleButton1,
  onPress2,
  titleButton2,
  onPress1,
}: PermissionPromptProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // On a small phone both answers have to be in sight.
  const pictureHeight = Math.min(140, useWindowDimensions().height * 0.15);
  const title = t('components:slideNotificationModal.helpUs');

  return (
    <Sheet isVisible={visible} label={title}>
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={styles.rule} />
        <ThemedSvgImage svg={<RingingPhone height={pictureHeight} />} containerStyle={styles.picture} />
        <Text style={styles.description}>{t('components:slideNotificationModal.description1')}</Text>
        <Button title={titleButton1} onPress={onPress2} fullWidth />
        <Link
          label={titleButton2}
          onPress={onPress1}
          customStyle
          style={styles.link}
          textStyle={styles.linkText}
        />
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((colors) => ({
  content: { paddingVertical: 32, paddingHorizontal: 16 },
  title: {
    marginBottom: 16,
    fontFamily: ThemePalette.nexaSemiBold,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: ThemePalette.neutral500,
  },
  rule: {
    height: StyleSheet.hairlineWidth,
    marginVertical: 16,
    backgroundColor: ThemePalette.backgroundDisabled,
  },
  picture: { alignItems: 'center' },
  description: {
    marginVertical: 30,
    fontFamily: ThemePalette.nexaRegular,
    fontSize: 16,
    lineHeight: 24,
    color: ThemePalette.neutral500,
  },
  link: { alignItems: 'center', marginTop: 16 },
  linkText: {
    fontFamily: ThemePalette.nexaSemiBold,
    fontSize: 14,
    lineHeight: 24,
    color: colors.primary[300],
  },
}));
