/**
 * What one area remembers of a world, a clinic, a patient or an attendance: made by `seed` when somebody first
 * asks, and gone with its owner, so that worlds stay apart.
 *
 *     const cardsOf = ownState((patient: Patient) => [firstCard(patient)]);
 *     cardsOf(patient).push(card);
 */
export function ownState<Owner extends object, State extends object>(
  seed: (owner: Owner) => State,
): (owner: Owner) => State {
  const kept = new WeakMap<Owner, State>();
  return (owner) => {
    const state = kept.get(owner) ?? seed(owner);
    kept.set(owner, state);
    return state;
  };
}

let lastId = 90_000_000;

/** An id for a record that an area makes; no two records of any worlds share one. */
export const newId = () => ++lastId;
