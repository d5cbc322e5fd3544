const shortest = 8;

/** Blanks and colons are in no class. Accented letters count as special. */
const holds = {
  letter: (password: string) => /[a-z]/i.test(password),
  digit: (password: string) => /\d/.test(password),
  special: (password: string) => /[^a-z\d\s:]/i.test(password),
};

export const isLongEnough = (password: string) => password.length >= shortest;

/** The tips for a good password, and whether it follows them. */
export const tipsFollowed = (password: string) =>
  ({
    minLength: isLongEnough(password),
    useAtLestLetter: holds.letter(password),
    useAtLestNumber: holds.digit(password),
    useSpecials: holds.special(password),
  }) as const;

/** How good it is. That advises only. */
export function strengthOf(password: string): 0 | 1 | 2 | 3 {
  if (!isLongEnough(password)) return 0;
  return Object.values(holds).filter((isHeld) => isHeld(password)).length as 0 | 1 | 2 | 3;
}

/** What an account can't do without. */
export const mayBeSent = (password: string, confirmation: string) =>
  isLongEnough(password) && holds.letter(password) && holds.digit(password) && password === confirmation;
