/*
 * Shows a message on a titled card, with an optional subtitle and image above one or two actions.
 * `twoButtons` decides which props count: without it a single button uses `titleButton1` and
 * `onPress`, with it the two actions use `onPress1` and `onPress2`. The component keeps no state,
 * so the parent has to change `modalVisible` in its handlers to close the card.
 */
import { Image, type ImageSourcePropType, View } from 'react-native';
import { texts } from '../texts';
import { makePaletteStyles, variables as packageVariables, type Variables } from '../tokens';
import { KairuButton } from './KairuButton';
import { KairuLink } from './KairuLink';
import { Space } from './Space';
import { Text } from './Text';
import { TitledCard } from './TitledCard';

type Props = {
  modalVisible?: boolean;
  modalMessage: string;
  /** Shows a close icon, which calls `onClose`. */
  btnClose?: boolean;
  onClose?: () => void;
  closeButtonColor?: string;
  subtitle?: string;
  /**
   * Second line of the subtitle. It appears only together with `subtitle`, because both are joined
   * into one text with a line break.
   */
  subtitle2?: string;
  image?: ImageSourcePropType;
  /** Shows two actions instead of one button. */
  twoButtons?: boolean;
  /**
   * Defaults to the OK text for one button and to an empty string for two. That default reads
   * `twoButtons`, which therefore has to come earlier in the parameter list.
   */
  titleButton1?: string;
  titleButton2?: string;
  /**
   * Ignored when `twoButtons` is set.
   */
  onPress?: () => void;
  onPress1?: () => void;
  onPress2?: () => void;
  /** Shows the first of two actions as a button, not as a link. */
  mirrorButtons?: boolean;
  /**
   * Applies to the buttons, not to the link that stands for the first action when `mirrorButtons`
   * is off.
   */
  outline?: boolean;
  variables?: Variables;
};

export function KairuSimpleModal({
  modalVisible = false,
  modalMessage,
  btnClose = false,
  onClose,
  closeButtonColor,
  subtitle,
  subtitle2 = '',
  image,
  twoButtons = false,
  titleButton1 = twoButtons ? '' : texts.ok,
  titleButton2 = '',
  onPress,
  onPress1,
  onPress2,
  mirrorButtons = false,
  outline,
  variables = packageVariables,
}: Props) {
  const styles = useStyles(variables);
  const button = (title: string, action?: () => void) => (
    <KairuButton title={title} onPress={action} outline={outline} style={styles.button} />
  );

  return (
    <TitledCard
      isVisible={modalVisible}
      title={modalMessage}
      hasClose={btnClose}
      onClose={onClose}
      closeColor={closeButtonColor}
      variables={variables}
    >
      <View style={styles.body}>
        <Space size={16} />
        {subtitle ? <Text label={`${subtitle}\n${subtitle2}`} textStyles={styles.subtitle} /> : null}
        {image && <Image source={image} />}
        <View style={[styles.actions, twoButtons && styles.twoActions]}>
          {!twoButtons && button(titleButton1, onPress)}
          {twoButtons && mirrorButtons && button(titleButton1, onPress1)}
          {twoButtons && !mirrorButtons && <KairuLink label={titleButton1} onPress={onPress1} />}
          {twoButtons && button(titleButton2, onPress2)}
        </View>
      </View>
    </TitledCard>
  );
}

const useStyles = makePaletteStyles(({ neutral }, { nexaExtraBold }) => ({
  body: { alignItems: 'center' },
  subtitle: {
    marginTop: 20,
    marginBottom: 10,
    marginHorizontal: 12,
    color: neutral[400],
    fontFamily: nexaExtraBold,
    fontSize: 18,
  },
  actions: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    padding: 24,
  },
  twoActions: { justifyContent: 'space-between' },
  // Wide enough for a short title. Long titles and large system fonts make the button wider.
  button: { minWidth: 100, alignSelf: 'center' },
}));
