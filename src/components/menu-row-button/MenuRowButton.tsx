import { Touchable } from 'kairu-app-components/shared';
import { cloneElement, type ReactElement } from 'react';
import {
  type ColorValue,
  type DimensionValue,
  Image,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Icon } from '@/assets/kit/Icon';
import { ThemePalette } from '@/core/brand';
import { ThemedSvgImage } from '@/core/theme';

type Picture =
  { Svg: ReactElement<DrawingProps>; image?: undefined } | { Svg?: undefined; image: ImageSourcePropType };

type Props = Picture & {
  title: string;
  subtitle?: string;
  onPress?: () => void;
  /** Tints `image` in the lighter grey of the FAQ lists. */
  FAQ?: boolean;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  borderWidth?: number;
  borderRadius?: number;
  width?: DimensionValue;
  height?: number;
  minHeight?: number;
  margin?: number;
  marginBottom?: number;
};

/** One entry of a menu: a picture, a title and an arrow. */
export function MenuRowButton({
  title,
  subtitle,
  onPress,
  Svg: drawing,
  image,
  FAQ = false,
  backgroundColor = '#fff',
  borderColor,
  borderWidth,
  borderRadius,
  width = 40,
  height,
  minHeight,
  margin = 10,
  marginBottom = 16,
}: Props) {
  return (
    <Touchable
      onPress={onPress}
      reach={2}
      style={[
        styles.row,
        { backgroundColor, borderColor, borderWidth, borderRadius, width, margin, marginBottom },
        // Not a fixed height, because a large system font needs more space.
        { minHeight: height ?? minHeight ?? 40 },
      ]}
    >
      {drawing ? (
        <ThemedSvgImage svg={cloneElement(drawing, pictureSize)} containerStyle={styles.picture} />
      ) : (
        <Image
          source={image}
          tintColor={FAQ ? ThemePalette.grayIcon : ThemePalette.neutral300}
          style={[styles.picture, pictureSize]}
        />
      )}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {Boolean(subtitle) && <Text style={styles.subtitle}>{subtitle}</Text>}
      </View>
      <Icon name="chevron" color={ThemePalette.grayIcon} style={styles.chevron} />
    </Touchable>
  );
}

const pictureSize = { width: 37, height: 35 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 4 },
  picture: { marginHorizontal: 16 },
  texts: { flex: 1, alignItems: 'flex-start', paddingLeft: 16 },
  title: { fontFamily: ThemePalette.nexaRegular, fontSize: 16, lineHeight: 24, color: '#000000' },
  subtitle: { fontFamily: ThemePalette.nexaRegular, fontSize: 14, lineHeight: 16, color: '#555567' },
  chevron: { marginRight: 7 },
});
