import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { makePaletteStyles, variables as packageVariables, type Variables } from '../tokens';
import { Text } from './Text';

type Props = {
  label?: string;
  titlePosition?: TextStyle['textAlign'];
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  variables?: Variables;
};

export function KairuHeader({
  label,
  titlePosition,
  leftComponent,
  rightComponent,
  containerStyles,
  titleStyles,
  variables = packageVariables,
}: Props) {
  const styles = useStyles(variables);
  return (
    <View style={[styles.bar, containerStyles]}>
      {leftComponent}
      <Text
        flex
        role="heading"
        aria-level={1}
        textAlign={titlePosition}
        label={label}
        textStyles={[styles.title, titleStyles]}
      />
      {rightComponent}
    </View>
  );
}

const useStyles = makePaletteStyles(({ neutral }, { defaultWhite, fontDisabled, nexaExtraBold }) => ({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    backgroundColor: defaultWhite,
    borderBottomWidth: 1,
    borderBottomColor: fontDisabled,
  },
  title: { fontFamily: nexaExtraBold, fontSize: 20, lineHeight: 32, color: neutral[500] },
}));
