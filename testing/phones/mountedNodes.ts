import { Text, View } from 'react-native';

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
  stateNode: unknown;
  memoizedProps: unknown;
}

function* below(fiber: Fiber): Generator<Fiber> {
  for (let { child } = fiber; child; child = child.sibling) {
    yield child;
    yield* below(child);
  }
}

/** What is mounted in an element: React keeps two trees, and only the root knows which one shows. */
function mountedIn(element: { _reactInternals: Fiber }): Fiber[] {
  let root = element._reactInternals;
  while (root.return) root = root.return;
  const { current } = root.stateNode as { current: Fiber };
  const own = [...below(current)].find(({ stateNode }) => stateNode === element);
  return own ? [...below(own)] : [];
}

const node = (nodeName: string): PropertyDescriptorMap & ThisType<{ _reactInternals: Fiber }> => ({
  nodeName: { value: nodeName },
  childNodes: {
    get() {
      return mountedIn(this).flatMap(({ stateNode }) =>
        stateNode instanceof Text ? stateNode : [],
      );
    },
  },
  textContent: {
    get() {
      const texts = mountedIn(this).map(({ memoizedProps }) => memoizedProps);
      return texts.filter((text) => typeof text === 'string').join('');
    },
  },
});

/** Phones tell of each mounted element what stands in it, and the platform's stand-ins don't. */
Object.defineProperties(View.prototype, node('RN:View'));
Object.defineProperties(Text.prototype, node('RN:Paragraph'));
