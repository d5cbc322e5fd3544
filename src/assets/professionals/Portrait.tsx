import { Circle, Rect } from 'react-native-svg';
import { Canvas, type Drawing, type DrawingProps } from '@/assets/kit/Canvas';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { type Profession, people, type Sex } from './people';

type Props = DrawingProps & { profession: Profession; sex: Sex };

/** Shown for professionals without a photo. Fills a square, so that the caller can round its corners. */
export const Portrait = ({ profession, sex, ...given }: Props) => (
  <Canvas size={[180, 180]} given={given}>
    {({ primary100, primary200 }) => (
      <>
        <Rect width={180} height={180} fill={primary100} />
        <Circle cx={90} cy={104} r={70} fill={primary200} opacity={0.5} />
        <At x={10} y={18}>
          <Person {...people[profession][sex]} />
        </At>
      </>
    )}
  </Canvas>
);

const portraitOf =
  (profession: Profession, sex: Sex): Drawing =>
  (props) => <Portrait profession={profession} sex={sex} {...props} />;

const professions = Object.keys(people) as Profession[];

/** The portraits as components, for code that stores one or passes it on. */
export const portraits = Object.fromEntries(
  professions.map((each) => [each, { woman: portraitOf(each, 'woman'), man: portraitOf(each, 'man') }]),
) as Record<Profession, Record<Sex, Drawing>>;
