/*
 * A full-width button that shows a name above a clinic name, with an arrow in a ring at the right.
 * The whole box is one touch target, and the arrow has no handler of its own.
 */
import { View } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Touchable } from '../shared';
import { makePaletteStyles, variables as packageVariables, usePalette, type Variables } from '../tokens';
import { Box } from './Box';
import { Text } from './Text';

type Props = { name: string; clinicName?: string; onPress?: () => void; variables?: Variables };

export function MultiprofileButton({ name, clinicName, onPress, variables = packageVariables }: Props) {
  // `variables` supplies the fonts here, whereas the colours come from the palette, so passing
  // other variables does not recolour the box.
  const styles = useStyles(variables);
  const { primary } = usePalette();
  // The ring is a box with sides of 24: its radius of 17 exceeds half a side, which makes it
  // round.
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <Box borderWidth={1.2} borderColor={primary[300]} backgroundColor={primary[100]}>
        <View style={styles.line}>
          <View style={styles.names}>
            <Text label={name} textStyles={styles.name} />
            <Text label={clinicName} textStyles={styles.clinic} />
          </View>
          <Box
            width={24}
            height={24}
            padding={0}
            borderRadius={17}
            borderWidth={1.2}
            borderColor={primary[300]}
            alignItems="center"
            justifyContent="center"
          >
            <Icon name="arrow-right" size={18} color={primary[300]} />
          </Box>
        </View>
      </Box>
    </Touchable>
  );
}

/**
 * `names` takes the width that the arrow leaves, so a long name cannot push the arrow out.
 */
const useStyles = makePaletteStyles(({ neutral }, { nexaBold, nexaRegular }) => ({
  button: { width: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  names: { flex: 1 },
  name: { fontFamily: nexaBold, fontSize: 18, color: neutral[500] },
  clinic: { fontFamily: nexaRegular, fontSize: 16 },
}));
