const shortest = 8;

/** Letters, digits, and all the rest, to which accented letters belong. */
const classes = [/[a-z]/i, /\d/, /[^a-z\d]/i];

/** 0 for nothing typed, 3 for a strong password. It advises only: a weak one is sent as well. */
export function passwordStrength(password: string): 0 | 1 | 2 | 3 {
  if (password === '') return 0;
  if (password.length < shortest) return 1;
  return classes.filter((each) => each.test(password)).length as 1 | 2 | 3;
}
