const letter = 'A-Za-zÀ-þ';
const nameAndSurname = new RegExp(
  `(?<![${letter}\\d_])[${letter}]{2,},?\\s(?:[${letter}]['’])?[${letter}]{2,}(?![${letter}\\d_])`,
);

/** Two names beside each other, each of two letters or more: "Ana Sá", "Maria da Silva", "João D'Ávila". */
export const isFullName = (text: string) => nameAndSurname.test(text);
