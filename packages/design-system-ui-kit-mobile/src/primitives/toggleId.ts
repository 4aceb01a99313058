/** The chosen ids after one was tapped: without it if it was chosen, else with it at the end. */
export function toggleId<Id>(ids: readonly Id[] | undefined, id: Id): Id[] {
  const chosen = ids ?? [];
  return chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id];
}
