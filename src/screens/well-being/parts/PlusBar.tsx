import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PlusSign } from '@/assets/drawings/wellBeing';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { tabNames } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/** Top bar with the logo and the name of the well-being programme. */
export function PlusBar({ onBack }: { onBack?: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const name = tabNames.plus(useAppSelector(selectChosenProfile));
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        {onBack && (
          <Touchable aria-label={t('controls:back')} onPress={onBack} reach={10}>
            <Icon name="back" />
          </Touchable>
        )}
      </View>
      <ThemedSvgImage svg={<PlusSign height={40} />} />
      <Text role="heading" aria-level={1} face="bold" size="title" style={styles.name}>
        {name}
      </Text>
      <View style={styles.side} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 66,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[100],
    backgroundColor: colors.common.white,
  },
  side: { flexGrow: 1, flexBasis: 24, alignItems: 'flex-start' },
  name: { flexShrink: 1 },
}));
