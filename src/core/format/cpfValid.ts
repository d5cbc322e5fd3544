import { digitsOf } from './digitsOf';

const checkDigit = (digits: number[]) => {
  const sum = digits.reduce((total, digit, index) => total + digit * (digits.length + 1 - index), 0);
  return ((sum * 10) % 11) % 10;
};

/** Whether a text, with or without punctuation, is a CPF. Only the check digits are tested. */
export function cpfValid(text?: string): boolean {
  if (!text || /[a-z]/i.test(text)) return false;
  const number = digitsOf(text);
  // Eleven equal digits have valid check digits, but are never issued.
  if (/^(\d)\1{10}$/.test(number)) return false;
  const digits = [...number].map(Number);
  return checkDigit(digits.slice(0, 9)) === digits[9] && checkDigit(digits.slice(0, 10)) === digits[10];
}
