type Scale = 'primary' | 'secondary';
type Step = 100 | 200 | 300 | 400 | 500;

/** The ten colours that drawings can use. */
export type Tints = Record<`${Scale}${Step}`, string>;

export function tintsOf({ primary, secondary }: Record<Scale, Record<Step, string>>): Tints {
  return {
    primary100: primary[100],
    primary200: primary[200],
    primary300: primary[300],
    primary400: primary[400],
    primary500: primary[500],
    secondary100: secondary[100],
    secondary200: secondary[200],
    secondary300: secondary[300],
    secondary400: secondary[400],
    secondary500: secondary[500],
  };
}
