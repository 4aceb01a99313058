interface Derivation {
  id: number;
  /** The list that it was made from; only its id, or each list would keep all earlier ones. */
  from: number | undefined;
  shared: number;
}

type List = readonly unknown[] & { [DERIVATION]?: Derivation };

const DERIVATION = Symbol('derivation');

let listCount = 0;

/** Notes how many entries at its start a new list has in common with the one it was made from. */
export function noteSharedStart<Made extends readonly unknown[]>(
  made: Made,
  from: List,
  shared: number,
): Made {
  listCount += 1;
  const value: Derivation = { id: listCount, from: from[DERIVATION]?.id, shared };
  return Object.defineProperty(made, DERIVATION, { value });
}

/** Compares the lists only where it wasn't noted: a long conversation changes at its end. */
export function countSharedStart(list: List, from: List): number {
  const known = list[DERIVATION];
  if (known?.from !== undefined && known.from === from[DERIVATION]?.id) return known.shared;
  const length = Math.min(list.length, from.length);
  let shared = 0;
  while (shared < length && list[shared] === from[shared]) shared += 1;
  return shared;
}
