import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Icon } from '../drawings/Icon';
import { type Kind, Sign } from '../drawings/Sign';
import { Touchable } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, type Palette, usePalette } from '../tokens';
import { Box } from './Box';
import { KairuSvgImage } from './KairuSvgImage';
import { Text } from './Text';

type Colors = {
  borderColor?: string;
  backgroundColor?: string;
  titleColor?: string;
  textColor?: string;
  iconColor?: string;
};

/** The colours apply only without a `type`. */
type Props = Colors & {
  type?: Kind;
  title?: string;
  text?: string;
  link?: string;
  onLinkPress?: () => void;
  onClosePress?: () => void;
  noIcon?: boolean;
  noClose?: boolean;
  /** Replaces the icon of the type. */
  svg?: ReactElement;
  borderWidth?: number;
};

/** A notice between the other elements of a screen. */
export function Banner({
  type,
  title,
  text,
  link,
  onLinkPress,
  onClosePress,
  noIcon = false,
  noClose = false,
  svg,
  borderWidth = 1,
  ...customColors
}: Props) {
  const styles = useStyles();
  const palette = usePalette();
  const colors: Colors = type ? colorsOf(palette, type) : customColors;
  const picture = svg ?? (type && <Sign kind={type} />);
  return (
    <Box
      flexDirection="row"
      borderWidth={borderWidth}
      borderColor={colors.borderColor}
      backgroundColor={colors.backgroundColor}
    >
      {picture && !noIcon && (
        <KairuSvgImage svg={picture} color={colors.iconColor} containerStyle={styles.icon} />
      )}
      <View style={styles.texts}>
        <Text typography="subHeading" color={colors.titleColor} label={title} />
        <Text typography="paragraphLarge" color={colors.textColor} textStyles={styles.text} label={text} />
        {link ? (
          <Touchable role="link" reach={10} onPress={onLinkPress} style={styles.link}>
            <Text typography="linkUnderline" label={link} />
          </Touchable>
        ) : null}
      </View>
      {!noClose && (
        <Touchable aria-label={texts.close} reach={8} onPress={onClosePress} style={styles.close}>
          <Icon name="close" size={24} color={colors.iconColor ?? palette.neutral[400]} />
        </Touchable>
      )}
    </Box>
  );
}

const colorsOf = (palette: Palette, type: Kind): Colors => ({
  borderColor: palette[type][500],
  backgroundColor: palette[type][100],
  titleColor: palette[type][500],
  textColor: palette[type][400],
  iconColor: palette[type][500],
});

const useStyles = makePaletteStyles(() => ({
  icon: { marginRight: 12 },
  texts: { flex: 1 },
  text: { marginTop: 8 },
  link: { alignSelf: 'flex-start', marginTop: 32 },
  close: { alignSelf: 'flex-start', marginLeft: 6 },
}));
