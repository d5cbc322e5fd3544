/*
 * Draws a person in layers from back to front: back hair, neck, clothes, stethoscope and arm, then
 * the head with its face, front hair, glasses and headset. This order decides what covers what, so
 * moving an element changes the picture. The names in the props select entries from tables: skin
 * and hair colours here, hairstyles and clothes from their own files. Glasses, headset and sleeve
 * take their colours from the Canvas around the person.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { useTints } from './Canvas';
import { type Clothes, clothing, Stethoscope, sleeves } from './clothes';
import { type Hair, hairstyles } from './hair';

/** Skin and hair keep natural colours. Only clothes and surroundings take the colours of the brand. */
export const skins = {
  light: { face: '#F8CFB0', shade: '#EBB592', blush: '#F08F7D' },
  tan: { face: '#DFA47C', shade: '#CB8B62', blush: '#CF6A52' },
  brown: { face: '#B07146', shade: '#985B34', blush: '#97452A' },
  deep: { face: '#84533A', shade: '#6C412B', blush: '#A3503B' },
};

/**
 * Eyebrows and beard take the same colour as the hair.
 */
const hairColours = { black: '#2A2230', brown: '#4E3024', chestnut: '#8F4E2C', grey: '#B9B7C6' };

export type PersonProps = {
  skin: keyof typeof skins;
  hair: Hair;
  hairColour?: keyof typeof hairColours;
  /**
   * Selects the garment and also the colour of the sleeve on a raised arm.
   */
  wears: Clothes;
  hasBeard?: boolean;
  hasGlasses?: boolean;
  hasStethoscope?: boolean;
  hasHeadset?: boolean;
  /**
   * The fingers reach to about x = 172, past the width of 160, so the drawing needs some room on
   * the right.
   */
  isWaving?: boolean;
};

/**
 * Enlarges the head around the point 80, 85, which stays in place: 80 × 1.2 − 16 = 80 and 85 × 1.2
 * − 17 = 85. The chin moves from y = 93 to 94.6. The back hair is in a separate group and needs
 * the same transform, or it would no longer fit the face.
 */
const headTransform = 'translate(-16 -17) scale(1.2)';

/** Head and shoulders, 160 wide and 170 high. The lower edge cuts the body off. */
export function Person({
  skin,
  hair,
  hairColour = 'black',
  wears,
  hasBeard,
  hasGlasses,
  hasStethoscope,
  hasHeadset,
  isWaving,
}: PersonProps) {
  // `shade` also colours the neck, the ears and the nose, which sets them off from the face.
  const { face, shade, blush } = skins[skin];
  const colour = hairColours[hairColour];
  // `coversEars` is undefined for styles that don't set it, and the ears are then drawn. The
  // capital letters are needed because JSX takes lower-case names for built-in tags.
  const { Back, Front, coversEars } = hairstyles[hair];
  const Clothing = clothing[wears];
  return (
    <G>
      <G transform={headTransform}>
        <Back colour={colour} />
      </G>
      <Path d="M68 88h24v20l4 6-16 26-16-26 4-6z" fill={shade} />
      <Clothing />
      {hasStethoscope && <Stethoscope />}
      {isWaving && <Wave wears={wears} colour={face} />}
      <G transform={headTransform}>
        {!coversEars && (
          <>
            <Circle cx={56.5} cy={65} r={5.5} fill={shade} />
            <Circle cx={103.5} cy={65} r={5.5} fill={shade} />
          </>
        )}
        <Path d="M56 56c0-18 10-27 24-27s24 9 24 27c0 23-10 37-24 37S56 79 56 56z" fill={face} />
        <Circle cx={66} cy={75} r={5} fill={blush} opacity={0.3} />
        <Circle cx={94} cy={75} r={5} fill={blush} opacity={0.3} />
        <Ellipse cx={70.5} cy={65} rx={2.4} ry={3} fill="#2A1D24" />
        <Ellipse cx={89.5} cy={65} rx={2.4} ry={3} fill="#2A1D24" />
        <G fill="none" strokeLinecap="round" strokeWidth={1.8}>
          <Path d="M66 57.5q4.5-3 8.5-.8M94 57.5q-4.5-3-8.5-.8" stroke={colour} />
          <Path d="M80 67q2.6 4.5-1 5.2" stroke={shade} />
        </G>
        {hasBeard && (
          <Path
            d="M55 60c0 24 11 37 25 37s25-13 25-37c-2 5-3 12-8 14.5-5 2.5-11-.5-17-.5s-12 3-17 .5c-5-2.5-6-9.5-8-14.5z"
            fill={colour}
          />
        )}
        <Path d="M73.5 79q6.5 1.8 13 0-1 6-6.5 6t-6.5-6z" fill="#fff" />
        <Front colour={colour} />
        {hasGlasses && <Glasses />}
        {hasHeadset && <Headset />}
      </G>
    </G>
  );
}

function Glasses() {
  // The lenses share their centres with the eyes, so they must move together. With a radius of 8
  // their inner edges lie at 78.5 and 81.5, which the bridge joins.
  const { primary500 } = useTints();
  return (
    <G fill="none" stroke={primary500} strokeWidth={2}>
      <Circle cx={70.5} cy={65} r={8} />
      <Circle cx={89.5} cy={65} r={8} />
      <Path d="M78.5 64q1.5-1.5 3 0M62.5 64l-6-2M97.5 64l6-2" />
    </G>
  );
}

/** Drawn above the hair, so that it is visible on dark hair too. */
function Headset() {
  const { primary200, primary300, secondary300 } = useTints();
  return (
    <G fill="none" strokeLinecap="round">
      <Path d="M54 60C48 8 112 8 106 60" stroke={primary200} strokeWidth={5} />
      <Path d="M106 72c0 10-4 15-10 16" stroke={primary300} strokeWidth={3} />
      <Path d="M54.5 60v12M105.5 60v12" stroke={primary300} strokeWidth={10} />
      <Circle cx={95} cy={88.5} r={3.4} fill={secondary300} />
    </G>
  );
}

/** A raised hand on the right side. The sleeve has the colour of the clothes. */
function Wave({ wears, colour }: { wears: Clothes; colour: string }) {
  // `sleeves` gives the name of a tint, not a colour: a jumper leads to `secondary300`, which is
  // then looked up here. The palm is a line of almost no length whose round ends form a disc 23
  // wide.
  const tints = useTints();
  return (
    <G fill="none" strokeLinecap="round">
      <Path d="M132 164q20-8 20-36" stroke={tints[sleeves[wears]]} strokeWidth={24} />
      <Path d="M152 122v-14" stroke={colour} strokeWidth={14} />
      <Path d="M152 103h.1" stroke={colour} strokeWidth={23} />
      <Path
        d="M144 98l-4-13M150 96l-1-17M157 97l3-15M162 101l7-10M143 107l-9-5"
        stroke={colour}
        strokeWidth={6.5}
      />
    </G>
  );
}
