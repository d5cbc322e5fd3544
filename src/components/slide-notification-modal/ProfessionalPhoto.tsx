import { useState } from 'react';
import { Image, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';

export function ProfessionalPhoto({ source }: { source?: string }) {
  const styles = useStyles();
  const [failed, setFailed] = useState<string>();

  if (source && failed !== source) {
    return <Image source={{ uri: source }} onError={() => setFailed(source)} style={styles.photo} />;
  }
  return (
    <View style={styles.disc}>
      <Svg width={20} height={20} viewBox="0 0 20 20">
        <Circle cx={10} cy={5.5} r={4.5} fill={ThemePalette.neutral200} />
        <Path d="M1 20a9 8.5 0 0 1 18 0z" fill={ThemePalette.neutral200} />
      </Svg>
    </View>
  );
}

const round = { width: 50, height: 50, marginRight: 21, borderRadius: 25 };

const useStyles = makeStyles((colors) => ({
  photo: {
    ...round,
    borderWidth: 2,
    borderColor: colors.primary[300],
    backgroundColor: ThemePalette.defaultWhite,
  },
  disc: {
    ...round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemePalette.neutral100,
  },
}));
