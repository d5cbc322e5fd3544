import { Touchable, type TouchableProps } from 'kairu-app-components/shared';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Loader } from '@/components/loader/Loader';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';

type Props = Omit<TouchableProps, 'children' | 'style'> & {
  icon: IconName;
  'aria-label': string;
  isOn?: boolean;
  loading?: boolean;
  /** Whether the sheet behind the button is light. */
  backgroundWhite: boolean;
};

const { defaultBlack, defaultWhite } = ThemePalette;

/** A round button for the call. It has another background while its function is switched off. */
export function ButtonIcon({ icon, isOn = true, loading = false, backgroundWhite, ...rest }: Props) {
  const styles = useStyles();
  const isLight = !isOn && !backgroundWhite;
  return (
    <Touchable
      {...rest}
      disabled={loading || rest.disabled}
      aria-busy={loading}
      style={[styles.button, !isOn && { backgroundColor: isLight ? defaultWhite : defaultBlack }]}
    >
      {loading ? (
        <Loader loading />
      ) : (
        <Icon name={icon} color={isLight ? defaultBlack : defaultWhite} size={22} />
      )}
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 45,
    height: 45,
    borderRadius: 25,
    backgroundColor: colors.neutral[300],
  },
}));
