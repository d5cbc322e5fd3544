import { useNavigation } from '@react-navigation/native';
import {
  TapBeside,
  Touchable,
  useIsLate,
  useKeyboardLayer,
  usePresence,
  useWayIn,
} from 'kairu-app-components/shared';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Linking, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { environment } from '@/core/environment';
import { preventGoBack } from '@/core/navigation';
import { makeStyles, useColors } from '@/core/theme';
import { ReferralLink } from './ReferralLink';
import { Facebook, WhatsApp } from './shareIcons';

type Props = {
  isVisible: boolean;
  link: string;
  /** `isByCross`: whether the patient has closed the card with the cross. */
  setInvisible: (isByCross?: boolean) => void;
};

const { referralUrl, facebookUrl, whatsappUrl } = environment;
const signUpPage = `${referralUrl}/indicacao/`;
const pages = {
  offer: `${referralUrl}/indicados/`,
  facebook: `${facebookUrl}/sharer/sharer.php?u=${signUpPage}`,
  whatsApp: `${whatsappUrl}/send?text=${encodeURIComponent(signUpPage)}`,
};

const slideMs = 600;
const texts = 'components:indicateFriendFreeAttendanceModal';

/**
 * Invites the patient to give a friend a free consultation. It may open while the patient is tapping the stars.
 * Therefore it is not a native modal, and taps reach the page below until the opening animation has ended.
 */
export function IndicateFriendFreeAttendanceModal({ isVisible, link, setInvisible }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { height } = useWindowDimensions();
  const isPresent = usePresence(isVisible, slideMs);
  const isOpen = useIsLate(isVisible, slideMs);
  const progress = useWayIn(isVisible, slideMs);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  useSystemBack(isOpen, setInvisible);
  useKeyboardLayer(isVisible, setInvisible);

  if (!isPresent) return null;
  // Opening fails on a phone without a browser, which can't show the page anyway.
  const open = (page: keyof typeof pages) => void Linking.openURL(pages[page]).catch(() => {});
  return (
    <View style={styles.layer} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <TapBeside onPress={() => setInvisible()} />
      </Animated.View>
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={t(`${texts}.indicateFriend`)}
        style={[styles.card, { top: Math.max(16, (height - 483) / 2), transform: [{ translateY }] }]}
      >
        <View style={styles.bar}>
          <Text role="heading" face="bold" size="title" style={styles.title}>
            {t(`${texts}.indicateFriend`)}
          </Text>
          <Touchable aria-label={t('controls:close')} reach={10} onPress={() => setInvisible(true)}>
            <Icon name="close" color={colors.common.white} />
          </Touchable>
        </View>
        <ScrollView style={styles.fill} contentContainerStyle={styles.content} bounces={false}>
          <Text size="small">
            {`${t(`${texts}.description1`)}\n\n${t(`${texts}.description2`)} `}
            <Text role="link" size="small" style={styles.link} onPress={() => open('offer')}>
              {t(`${texts}.clickHere`)}
            </Text>
          </Text>
          <Text size="small">{t(`${texts}.share`)}</Text>
          <ReferralLink link={link} />
          <View style={styles.services}>
            <Touchable
              aria-label="Facebook"
              reach={{ top: 7, bottom: 7, left: 9, right: 5 }}
              onPress={() => open('facebook')}
            >
              <Facebook />
            </Touchable>
            <Touchable
              aria-label="WhatsApp"
              reach={{ top: 7, bottom: 7, left: 5, right: 9 }}
              onPress={() => open('whatsApp')}
            >
              <WhatsApp />
            </Touchable>
          </View>
        </ScrollView>
        <Touchable reach={12} onPress={() => setInvisible()} style={styles.notNow}>
          <Text face="bold" style={styles.notNowText}>
            {t(`${texts}.notNow`)}
          </Text>
        </Touchable>
      </Animated.View>
    </View>
  );
}

/** The system's back button closes the card instead of the screen below it. */
function useSystemBack(isInFront: boolean, close: () => void) {
  const navigation = useNavigation();
  const onBack = useEffectEvent(close);
  useEffect(
    () => (isInFront ? preventGoBack(navigation, () => onBack()) : undefined),
    [navigation, isInFront],
  );
}

const useStyles = makeStyles((colors) => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10 },
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000000aa' },
  // 460 high, and a little above the middle of the screen (see `top` above).
  card: {
    position: 'absolute',
    left: 40,
    right: 40,
    height: 460,
    maxHeight: '95%',
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 59,
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.neutral[400],
  },
  title: { color: colors.common.white },
  content: { gap: 16, padding: 16 },
  link: { textDecorationLine: 'underline', color: colors.secondary[400] },
  services: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  notNow: { alignSelf: 'flex-end', padding: 16 },
  notNowText: { color: colors.secondary[400] },
}));
