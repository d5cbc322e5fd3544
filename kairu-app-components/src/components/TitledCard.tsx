import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../drawings/Icon';
import { ModalCard, Touchable } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, type Variables } from '../tokens';
import { Text } from './Text';

type Props = {
  isVisible: boolean;
  title: string;
  hasClose?: boolean;
  /** Called by the close button and by the system's back button. Both need `hasClose`. */
  onClose?: () => void;
  closeColor?: string;
  variables: Variables;
  children: ReactNode;
};

/** A dialog with its title on a coloured band. */
export function TitledCard({
  isVisible,
  title,
  hasClose = true,
  onClose,
  closeColor = '#fff',
  variables,
  children,
}: Props) {
  const styles = useStyles(variables);
  return (
    <ModalCard
      isVisible={isVisible}
      label={title}
      onRequestClose={hasClose ? onClose : undefined}
      style={styles.card}
    >
      <View style={styles.header}>
        <Text role="heading" label={title} textStyles={styles.title} />
        {hasClose && (
          <Touchable aria-label={texts.close} reach={30} onPress={onClose} style={styles.close}>
            <Icon name="close" size={18} color={closeColor} />
          </Touchable>
        )}
      </View>
      {children}
    </ModalCard>
  );
}

const useStyles = makePaletteStyles(({ primary }, { defaultWhite, nexaExtraBold }) => ({
  card: { margin: 20, borderRadius: 8, backgroundColor: defaultWhite },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 18,
    paddingHorizontal: 20,
    backgroundColor: primary[300],
  },
  title: {
    flexShrink: 1,
    color: defaultWhite,
    fontFamily: nexaExtraBold,
    fontSize: 20,
    lineHeight: 26,
    letterSpacing: -0.42,
  },
  close: { width: 18, height: 18, marginLeft: 16 },
}));
