const letter = 'A-Za-zÀ-þ';
/** A text that ends here is unfinished: the surname is still to come. */
const lastParticle = '[dD][aeoAEO]\\s*$';
const nameAndSurname = new RegExp(
  `(?<![${letter}\\d_])[${letter}]{2,},?\\s(?!${lastParticle})(?:[${letter}]['’])?[${letter}]{2,}(?![${letter}\\d_])`,
);

/** Requires two adjacent names of at least two letters each: "Ana Sá", "Maria da Silva", "João D'Ávila". */
export const isFullName = (text: string) => nameAndSurname.test(text);
