import { useIsFocused } from '@react-navigation/native';
import { Touchable, useWayIn } from 'kairu-app-components/shared';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles, useColors } from '@/core/theme';
import { initZendesk } from '@/flows/support/initZendesk';
import { openConcierge } from '@/flows/support/openConcierge';
import { BusySign } from '../loader/BusySign';
import { Text } from '../text/Text';

const texts = 'components:apsFloatingButton';

/** A floating button for patients with a care team. Opens a chat with their concierge or with the support. */
export function ApsFloatingButton() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const isInFront = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  if (isOpen && !isInFront) setIsOpen(false);
  const isStillOpen = useRef(isOpen);
  useEffect(() => {
    isStillOpen.current = isOpen;
    return () => {
      isStillOpen.current = false;
    };
  }, [isOpen]);

  async function handleWhatsappOptionPressed() {
    setIsBusy(true);
    const isDone = await openConcierge(() => isStillOpen.current);
    setIsBusy(false);
    if (isDone) setIsOpen(false);
  }

  function handleSupportOptionPressed() {
    setIsOpen(false);
    initZendesk();
  }

  return (
    <>
      {isOpen && (
        <Touchable
          aria-label={t('controls:close')}
          pressedStyle={null}
          onPress={() => setIsOpen(false)}
          style={[StyleSheet.absoluteFill, styles.dimmed]}
        />
      )}
      <View style={styles.container} pointerEvents="box-none">
        {isOpen && (
          <Options>
            <Option
              title={t(`${texts}.healthTeamNow`)}
              text={t(`${texts}.nursingTeamAvailable`)}
              disabled={isBusy}
              tint={colors.success[200]}
              onPress={handleWhatsappOptionPressed}
            >
              {isBusy ? (
                <BusySign size="md" />
              ) : (
                <Icon name="messenger" size={26} color={colors.success[300]} />
              )}
            </Option>
            <Option
              title={t(`${texts}.talkToOurSupport`)}
              text={t(`${texts}.howCanWeHelpYou`)}
              disabled={isBusy}
              tint={colors.info[100]}
              onPress={handleSupportOptionPressed}
            >
              <Icon name="headset" size={26} color={colors.info[300]} />
            </Option>
          </Options>
        )}
        <Touchable
          aria-label={isOpen ? t('controls:close') : t(`${texts}.howCanWeHelpYou`)}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.button}
        >
          <Icon name={isOpen ? 'close' : 'messenger'} size={32} color={colors.common.white} />
        </Touchable>
      </View>
    </>
  );
}

function Options({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const opacity = useWayIn(true, 300, Easing.linear);
  return <Animated.View style={[styles.options, { opacity }]}>{children}</Animated.View>;
}

type OptionProps = {
  title: string;
  text: string;
  disabled: boolean;
  tint: string;
  onPress: () => void;
  children: ReactNode;
};

function Option({ title, text, tint, children, ...rest }: OptionProps) {
  const styles = useStyles();
  return (
    <Touchable {...rest} style={styles.option}>
      <View style={[styles.picture, { backgroundColor: tint }]}>{children}</View>
      <View style={styles.texts}>
        <Text face="semiBold" size="subtitle">
          {title}
        </Text>
        <Text quiet size="small">
          {text}
        </Text>
      </View>
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  dimmed: { backgroundColor: '#00000077' },
  container: { position: 'absolute', right: 24, bottom: 124, left: 24, alignItems: 'flex-end', gap: 16 },
  options: { width: '100%', maxWidth: 312, gap: 12 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  picture: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 20,
    backgroundColor: colors.success[300],
    boxShadow: '0 4px 12px rgba(39, 39, 46, 0.3)',
  },
}));
