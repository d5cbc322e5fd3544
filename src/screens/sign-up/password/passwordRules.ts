const requiredLength = 8;

/** Kinds of characters. Spaces and colons belong to none of them, accented letters count as special characters. */
const contains = {
  letter: (password: string) => /[a-z]/i.test(password),
  digit: (password: string) => /\d/.test(password),
  special: (password: string) => /[^a-z\d\s:]/i.test(password),
};

export const isLongEnough = (password: string) => password.length >= requiredLength;

/** The tips for a good password, and whether the password follows them. */
export const tipsFollowed = (password: string) =>
  ({
    minLength: isLongEnough(password),
    useAtLestLetter: contains.letter(password),
    useAtLestNumber: contains.digit(password),
    useSpecials: contains.special(password),
  }) as const;

/** The strength of a password. It is only a hint: a weak password can still be accepted. */
export function strengthOf(password: string): 0 | 1 | 2 | 3 {
  if (!isLongEnough(password)) return 0;
  return Object.values(contains).filter((isFound) => isFound(password)).length as 0 | 1 | 2 | 3;
}

/** Whether a password meets the minimum for an account and is confirmed correctly. */
export const isAcceptable = (password: string, confirmation: string) =>
  isLongEnough(password) &&
  contains.letter(password) &&
  contains.digit(password) &&
  password === confirmation;
