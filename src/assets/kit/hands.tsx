import { G, Path } from 'react-native-svg';
import { useTints } from './Canvas';
import { Phone } from './office';
import { skins } from './Person';
import { At } from './place';

function Sleeve() {
  const { primary300, primary400 } = useTints();
  return (
    <G>
      <Path d="M15 66h22l5 34H10z" fill={primary300} />
      <Path d="M16 67h20" stroke={primary400} strokeWidth={7} strokeLinecap="round" />
    </G>
  );
}

/** A hand that holds a phone, 52 wide and 100 high with its sleeve. */
export function HandWithPhone({ skin }: { skin: keyof typeof skins }) {
  const { face, shade } = skins[skin];
  return (
    <G strokeLinecap="round" fill="none">
      <Path d="M12 34c-6 18 2 32 14 36 14-3 20-14 18-32z" fill={shade} />
      <Path d="M27 58v14" stroke={shade} strokeWidth={16} />
      <Sleeve />
      <At x={10} y={0}>
        <Phone />
      </At>
      <Path d="M9 26h5M8 34h6M8 42h6M10 50h4" stroke={face} strokeWidth={6.5} />
      <Path d="M42 58c5-7 5-14-1-22" stroke={face} strokeWidth={8} />
    </G>
  );
}
