/**
 * Keeps state for each owner: a world, a clinic, a patient or an attendance. `seed` creates the state at the
 * first access. The state disappears with its owner, so worlds stay separate.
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

/** A new id, unique across all worlds. */
export const newId = () => ++lastId;
