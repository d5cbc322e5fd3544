const letter = 'A-Za-zÀ-þ';
/** A text that ends with "da", "de" or "do" is unfinished: the surname is still missing. */
const lastParticle = '[dD][aeoAEO]\\s*$';
const nameAndSurname = new RegExp(
  `(?<![${letter}\\d_])[${letter}]{2,},?\\s(?!${lastParticle})(?:[${letter}]['’])?[${letter}]{2,}(?![${letter}\\d_])`,
);

/** Whether a text contains two adjacent names of at least two letters each: "Ana Sá", "Maria da Silva", "João D'Ávila". */
export const isFullName = (text: string) => nameAndSurname.test(text);
