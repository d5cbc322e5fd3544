import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles, useColors } from '@/core/theme';

type Props = { position: number; hasProfessional: boolean };

const places = [4, 3, 2, 1];

/**
 * Shows the first four places of the queue as icons, the first place on the right. A patient further back gets
 * another icon on the left. Once a professional is known, the patient has the first place.
 */
export function PlaceMarks({ position, hasProfessional }: Props) {
  const styles = useStyles();
  const colors = useColors();
  const own = hasProfessional ? 1 : position;
  return (
    <View aria-hidden style={styles.marks}>
      <View style={styles.start}>
        {position > 4 && <Icon name="user" color={colors.primary[300]} size={32} />}
      </View>
      {places.map((place) => (
        <Icon
          key={place}
          name="user"
          size={32}
          color={place === own ? colors.primary[300] : colors.neutral[200]}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  marks: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 2 },
  start: { width: 32, height: 32 },
}));
