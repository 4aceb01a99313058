import { useState } from 'react';

const holdSameElements = <Element>(one: readonly Element[], other: readonly Element[]) =>
  one.length === other.length && one.every((element, index) => element === other[index]);

/** A list that was worked out anew to the same result gives its readers nothing to render. */
export function useStableResults<Element>(list: readonly Element[]): readonly Element[] {
  const [memory] = useState(() => createMemory(list));
  return memory(list);
}

function createMemory<Element>(first: readonly Element[]) {
  let last = first;
  return (next: readonly Element[]) => {
    if (!holdSameElements(last, next)) last = next;
    return last;
  };
}
