const shortest = 8;

/** Kinds of characters. Spaces and colons belong to none of them, accented letters count as special characters. */
const holds = {
  letter: (password: string) => /[a-z]/i.test(password),
  digit: (password: string) => /\d/.test(password),
  special: (password: string) => /[^a-z\d\s:]/i.test(password),
};

export const isLongEnough = (password: string) => password.length >= shortest;

/** The tips for a good password, and whether the password follows them. */
export const tipsFollowed = (password: string) =>
  ({
    minLength: isLongEnough(password),
    useAtLestLetter: holds.letter(password),
    useAtLestNumber: holds.digit(password),
    useSpecials: holds.special(password),
  }) as const;

/** The strength of a password. It is only a hint: a weak password can still be accepted. */
export function strengthOf(password: string): 0 | 1 | 2 | 3 {
  if (!isLongEnough(password)) return 0;
  return Object.values(holds).filter((isHeld) => isHeld(password)).length as 0 | 1 | 2 | 3;
}

/** Whether a password meets the minimum for an account and is confirmed correctly. */
export const mayBeSent = (password: string, confirmation: string) =>
  isLongEnough(password) && holds.letter(password) && holds.digit(password) && password === confirmation;
