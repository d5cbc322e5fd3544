import { type ReactElement, type ReactNode, use } from 'react';
import { type TextStyle, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BottomSheet } from '../shared';
import { makePaletteStyles, variables as packageVariables, type Variables } from '../tokens';
import { KairuSvgImage } from './KairuSvgImage';
import { Line } from './Line';
import { Space } from './Space';
import { Text } from './Text';

type Props = {
  /** Controlled by the parent: nothing inside the modal closes it. */
  isVisible?: boolean;
  title?: string;
  titlePosition?: TextStyle['textAlign'];
  /** Shown at the end of the title's line. */
  titleCloseButton?: ReactNode;
  text?: string;
  /** A drawing above the text. */
  Svg?: ReactElement;
  firstButton?: ReactNode;
  secondButton?: ReactNode;
  buttonsSpacing?: number;
  variables?: Variables;
};

export function BottomModal({
  isVisible = false,
  title = 'Title',
  titlePosition = 'left',
  titleCloseButton,
  text = 'Text',
  Svg,
  firstButton,
  secondButton,
  buttonsSpacing = 16,
  variables = packageVariables,
}: Props) {
  const styles = useStyles(variables);
  return (
    <BottomSheet
      isVisible={isVisible}
      label={title}
      slideMs={500}
      color={variables.defaultWhite}
      inset={use(SafeAreaInsetsContext)?.bottom}
      contentStyle={styles.content}
      footerStyle={styles.footer}
      bar={
        <View style={styles.bar}>
          <View style={styles.heading}>
            <Text flex role="heading" textAlign={titlePosition} textStyles={styles.title} label={title} />
            {titleCloseButton}
          </View>
          <Line variables={variables} />
        </View>
      }
      footer={
        <>
          {firstButton}
          {secondButton && (
            <>
              <Space size={buttonsSpacing} />
              {secondButton}
            </>
          )}
        </>
      }
    >
      {Svg && <KairuSvgImage svg={Svg} containerStyle={styles.drawing} />}
      <Text textStyles={styles.text} label={text} />
    </BottomSheet>
  );
}

const useStyles = makePaletteStyles(({ neutral }, { nexaExtraBold, nexaRegular }) => ({
  bar: { paddingTop: 8, paddingHorizontal: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
  title: { fontFamily: nexaExtraBold, fontSize: 20, lineHeight: 32, color: neutral[500] },
  content: { padding: 16 },
  drawing: { alignItems: 'center', marginBottom: 16 },
  text: { fontFamily: nexaRegular, fontSize: 16, lineHeight: 24, color: neutral[500] },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
}));
