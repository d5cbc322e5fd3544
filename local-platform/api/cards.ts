/*
 * Keeps each patient's saved payment cards: listing, adding, choosing the default and deleting.
 * The routes change the array from `cardsOf` in place, and the exported functions let other code
 * show a card's brand or learn why it cannot pay. A new card passes format, check digit and expiry
 * checks before anything is stored.
 */
import { fieldsOf } from '../http';
import { newId, ownState } from '../ownState';
import type { Patient } from '../world';
import { brasiliaNow } from '../world/moment';
import { forPatients, ok, refuse } from './answers';

type Card = {
  id: number;
  tipo: 'CREDIT' | 'DEBIT';
  bandeira: string;
  /**
   * Only the last four digits are kept, never the full number.
   */
  finalCartao: string;
  /**
   * Adding a card and marking a default both clear the flag on the others, so at most one card has
   * it.
   */
  flagDefault: boolean;
};

/** Cards with these last digits are declined when they are used to pay. */
const declinedEnd = '0002';

/**
 * The brand is also the file name, so a new brand needs a picture: VISA gives
 * `/card-brands/VISA.svg`.
 */
export const pictureOf = ({ bandeira }: Pick<Card, 'bandeira'>, origin: string) =>
  `${origin}/card-brands/${bandeira}.svg`;

/** The patient's saved cards. Everybody starts with these three. */
export const cardsOf = ownState((_: Patient): Card[] => [
  { id: newId(), tipo: 'CREDIT', bandeira: 'VISA', finalCartao: '4242', flagDefault: true },
  { id: newId(), tipo: 'CREDIT', bandeira: 'MASTERCARD', finalCartao: declinedEnd, flagDefault: false },
  { id: newId(), tipo: 'DEBIT', bandeira: 'VISA', finalCartao: '1881', flagDefault: false },
]);

/** Why a card cannot be used to pay. Undefined for a valid card. */
export function refusalOf(patient: Patient, cardId: unknown): string | undefined {
  const card = cardsOf(patient).find(({ id }) => String(id) === String(cardId));
  if (!card) return 'Cartão não encontrado.';
  // Such a card can be saved and listed normally. The refusal appears only when it is used to pay.
  if (card.finalCartao === declinedEnd) return 'O banco recusou este cartão. Escolha outro.';
}

/** The Luhn check: the last digit of a card number follows from the others. */
function hasValidCheckDigit(number: string): boolean {
  // Reversed, the check digit is at place 0 and counts once, and every second digit after it is
  // doubled. For "18" the sum is 8 + 2 = 10, so it is valid.
  const sum = [...number].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 1 : 2);
    // Subtracting 9 equals adding the two digits of the product: 7 doubled is 14, which counts as
    // 5.
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

function hasExpired(validity: string): boolean {
  const [year, month] = brasiliaNow();
  // Expects MM/YY. Any other text leaves the month at 0, which the next line treats as expired.
  const [, ownMonth = 0, ownYear = 0] = /^(\d\d)\/(\d\d)$/.exec(validity)?.map(Number) ?? [];
  // Year and month become one count of months, so dates compare across years: 02/31 is 2031 × 12 +
  // 2 = 24374. An equal count has not expired.
  return ownMonth < 1 || ownMonth > 12 || (2000 + ownYear) * 12 + ownMonth < year * 12 + month;
}

export const routes = forPatients({
  'GET P/financeiro/cartoes/listar': ({ patient, query, origin }) => {
    // Without `tipo` the list has both credit and debit cards.
    const kind = query.get('tipo');
    const cards = cardsOf(patient).filter(({ tipo }) => !kind || tipo === kind);
    return ok(cards.map((card) => ({ ...card, urlBandeira: pictureOf(card, origin) })));
  },

  'POST P/financeiro/cartoes/salvar': ({ patient, body, headers, origin }, platform) => {
    if (!platform.recaptcha.accepts(headers.captcha)) return refuse(400, 'Confirme que você não é um robô.');
    const card = fieldsOf(body);
    const number = String(card.numeroCartao ?? '');
    if (!/^\d{15,16}$/.test(number)) return refuse(400, 'O número do cartão não é válido.');
    if (!card.nomeCartao || !/^\d{3,4}$/.test(String(card.codigoSegurancaCartao))) {
      return refuse(400, 'Confira o nome e o código de segurança.');
    }
    if (!hasValidCheckDigit(number)) return refuse(422, 'Este cartão não existe. Confira o número.');
    if (hasExpired(String(card.validadeCartao))) return refuse(400, 'Este cartão está vencido.');
    const cards = cardsOf(patient);
    // A first card becomes the default even if the patient did not ask for it.
    const isDefault = card.flagCartaoDefault === true || cards.length === 0;
    // Has to run before the new card is added, so that the card keeps its own flag.
    if (isDefault) for (const other of cards) other.flagDefault = false;
    const added: Card = {
      id: newId(),
      tipo: card.tipo === 'DEBIT' ? 'DEBIT' : 'CREDIT',
      bandeira: number.startsWith('4') ? 'VISA' : 'MASTERCARD',
      finalCartao: number.slice(-4),
      flagDefault: isDefault,
    };
    cards.push(added);
    return ok({ idCartao: added.id, urlBandeira: pictureOf(added, origin) });
  },

  'POST P/financeiro/cartoes/marcar-default/:id': ({ patient, params }) => {
    const cards = cardsOf(patient);
    const chosen = cards.find(({ id }) => String(id) === params.id);
    if (!chosen) return refuse(404, 'Cartão não encontrado.');
    // Sets the flag on every card, which moves the default in a single pass.
    for (const card of cards) card.flagDefault = card === chosen;
    return ok(null);
  },

  'POST P/financeiro/cartoes/excluir/:id': ({ patient, params }) => {
    const cards = cardsOf(patient);
    const index = cards.findIndex(({ id }) => String(id) === params.id);
    if (index < 0) return refuse(404, 'Cartão não encontrado.');
    cards.splice(index, 1);
    return ok(null);
  },
});
