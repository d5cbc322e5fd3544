import { Touchable } from 'kairu-app-components/shared';
import { useWindowDimensions, View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { useIsVersionInBody, VersionFooter } from '@/components/version-footer/VersionFooter';
import { ThemeAssets } from '@/core/brand';
import { tabNames } from '@/core/navigation';
import { makeStyles, useColors } from '@/core/theme';
import { useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import type { TabBarProps } from './TabNavigator';
import type { Tab } from './tabsFor';

const events: Record<Tab, string> = {
  start: 'Pac_Home_HeaderInicio',
  appointments: 'Pac_Home_HeaderConsultas',
  plus: 'Pac_Home_HeaderVLMPlus',
  support: 'Pac_Home_HeaderSuporte',
};

const icons: Record<Tab, IconName> = {
  start: 'home',
  appointments: 'calendarCheck',
  plus: 'heartPlus',
  support: 'headset',
};

export function TabBar({ tabs, current, onOpen }: TabBarProps & { tabs: Tab[] }) {
  const styles = useStyles();
  const colors = useColors();
  const profile = useAppSelector(selectChosenProfile);
  const { width } = useWindowDimensions();
  const isVersionInBody = useIsVersionInBody();
  // The buttons of "velmora" fill the bar. For the other brands, each takes a quarter, even if there are only three.
  const buttonWidth = width / (ThemeAssets.appType === 'velmora' ? tabs.length : 4);

  return (
    <View style={[styles.bar, isVersionInBody && styles.withoutVersion]}>
      {!isVersionInBody && <VersionFooter />}
      <View role="tablist" style={styles.strip}>
        {tabs.map((tab) => {
          const name = tabNames[tab](profile);
          const isCurrent = name === current;
          return (
            <Touchable
              key={tab}
              role="tab"
              aria-selected={isCurrent}
              style={[styles.button, { width: buttonWidth }]}
              onPress={() => {
                logCustomEvent(events[tab]);
                onOpen(name);
              }}
            >
              <Icon name={icons[tab]} color={isCurrent ? colors.primary[300] : colors.extra.gray_icon} />
              <Text
                size="caption"
                face={isCurrent ? 'semiBold' : 'regular'}
                numberOfLines={1}
                maxFontSizeMultiplier={1.3}
              >
                {name}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: {
    paddingBottom: 8,
    borderTopWidth: 1,
    borderTopColor: colors.neutral[100],
    backgroundColor: colors.common.white,
  },
  withoutVersion: { paddingTop: 8 },
  strip: { flexDirection: 'row' },
  button: { alignItems: 'center', gap: 4 },
}));
