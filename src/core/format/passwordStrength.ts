const minLength = 8;

/** Letters, digits and everything else, including accented letters. */
const classes = [/[a-z]/i, /\d/, /[^a-z\d]/i];

/** From 0 (an empty password) to 3 (a strong one). This is only advice: weak passwords are accepted, too. */
export function passwordStrength(password: string): 0 | 1 | 2 | 3 {
  if (password === '') return 0;
  if (password.length < minLength) return 1;
  return classes.filter((each) => each.test(password)).length as 1 | 2 | 3;
}
