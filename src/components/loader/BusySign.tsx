import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Loader, type LoaderSize } from './Loader';

type Props = { size?: LoaderSize; isOnDark?: boolean; style?: StyleProp<ViewStyle> };

/**
 * A loader that screen readers announce. Beside a busy button, `Loader` is enough, because the button is announced.
 */
export function BusySign({ size = 'lg', isOnDark = false, style }: Props) {
  const { t } = useTranslation();
  return (
    <View role="progressbar" aria-label={t('controls:busy')} aria-busy style={style}>
      <Loader loading size={size} outline={!isOnDark} />
    </View>
  );
}
