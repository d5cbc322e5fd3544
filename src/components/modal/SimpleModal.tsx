import { useHasBeenTrue } from 'kairu-app-components/shared';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { MessageCard } from './MessageCard';

type Actions =
  | { twoButtons?: false; titleButton1?: string; onPress: () => void }
  | {
      twoButtons: true;
      /** Title of the link on the left. */
      titleButton1: string;
      onPress1: () => void;
      /** Title of the button on the right. */
      titleButton2: string;
      onPress2: () => void;
      busy?: boolean;
    };

type Props = Actions & {
  modalVisible?: boolean;
  modalMessage?: string;
  subtitle?: string;
  image?: ReactElement;
  outline?: boolean;
};

/** The app's message box. Only its buttons close it: the parent has to do that in their callbacks. */
export function SimpleModal(props: Props) {
  return useHasBeenTrue(Boolean(props.modalVisible)) ? <MessageBox {...props} /> : null;
}

function MessageBox(props: Props) {
  const { modalVisible = false, modalMessage, subtitle, image, outline } = props;
  const { t } = useTranslation();
  const styles = useStyles();

  return (
    <MessageCard isVisible={modalVisible} title={modalMessage} label={subtitle}>
      <View style={styles.content}>
        {Boolean(subtitle) && <Text style={styles.subtitle}>{`${subtitle}\n`}</Text>}
        {image}
        {props.twoButtons ? (
          <View style={[styles.actions, styles.twoActions]}>
            <Link
              label={props.titleButton1}
              onPress={props.onPress1}
              customStyle
              style={styles.link}
              textStyle={styles.linkText}
            />
            <Button
              title={props.titleButton2}
              onPress={props.onPress2}
              busy={props.busy}
              outline={outline}
              width={112}
            />
          </View>
        ) : (
          <View style={styles.actions}>
            <Button
              title={props.titleButton1 ?? t('components:simpleModal.ok')}
              onPress={props.onPress}
              outline={outline}
              width={112}
              style={styles.onlyButton}
            />
          </View>
        )}
      </View>
    </MessageCard>
  );
}

const useStyles = makeStyles((colors) => ({
  content: { alignItems: 'center' },
  subtitle: {
    marginTop: 20,
    marginBottom: 10,
    marginHorizontal: 12,
    fontFamily: ThemePalette.nexaBold,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.neutral[500],
  },
  actions: { width: '100%', padding: 24 },
  twoActions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  onlyButton: { alignSelf: 'center' },
  // Moves above the button if the words would break.
  link: { flex: 1, minWidth: 56 },
  linkText: { textAlign: 'left' },
}));
