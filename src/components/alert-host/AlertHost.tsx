import { useHasBeenTrue } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { type AlertButton, useAppAlert } from '@/platform/alert';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { MessageCard } from '../modal/MessageCard';

/** Shows the app's alerts in browsers. Phones have native ones. Mounted once, above all screens. */
export function AlertHost() {
  const shown = useAppAlert();
  return useHasBeenTrue(shown !== undefined) ? <AlertCard shown={shown} /> : null;
}

function AlertCard({ shown }: { shown: ReturnType<typeof useAppAlert> }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const buttons: AlertButton[] = shown?.alert.buttons?.length
    ? shown.alert.buttons
    : [{ text: t('components:simpleModal.ok') }];
  const cancel = buttons.find(({ style }) => style === 'cancel');
  // A destructive action is a link at the bottom, never the first button.
  const linkAction = buttons.find(({ style }) => style === 'destructive') ?? cancel;

  const press = (button: AlertButton) => {
    shown?.close();
    button.onPress?.();
  };

  return (
    <MessageCard
      isVisible={shown !== undefined}
      title={shown?.alert.title}
      label={shown?.alert.message}
      onRequestClose={() => cancel && press(cancel)}
    >
      <View style={styles.content}>
        {Boolean(shown?.alert.message) && <Text style={styles.message}>{shown?.alert.message}</Text>}
        {buttons
          .filter((button) => button !== linkAction)
          .map((button) => (
            <Button key={button.text} title={button.text} onPress={() => press(button)} fullWidth />
          ))}
        {linkAction && (
          <Link
            label={linkAction.text}
            onPress={() => press(linkAction)}
            customStyle
            style={styles.linkAction}
          />
        )}
      </View>
    </MessageCard>
  );
}

const useStyles = makeStyles((colors) => ({
  content: { gap: 16, padding: 24, paddingTop: 20 },
  message: {
    fontFamily: ThemePalette.nexaRegular,
    fontSize: 16,
    lineHeight: 24,
    color: colors.neutral[500],
  },
  linkAction: { alignItems: 'center', paddingVertical: 4 },
}));
