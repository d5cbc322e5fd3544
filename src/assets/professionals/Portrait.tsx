import { Circle, Rect } from 'react-native-svg';
import { Canvas, type Drawing, type DrawingProps } from '@/assets/kit/Canvas';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { type Profession, people, type Sex } from './people';

type Props = DrawingProps & { profession: Profession; sex: Sex };

/** Who is shown while a professional has no photo. Fills its square, to be shown round or with rounded corners. */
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

/** As components, for what is told which one to draw. */
export const portraits = Object.fromEntries(
  professions.map((each) => [each, { woman: portraitOf(each, 'woman'), man: portraitOf(each, 'man') }]),
) as Record<Profession, Record<Sex, Drawing>>;
