/*
 * Checks that flow-driven components render again for the flows they read, choose between
 * contents, and let go of outside sources on unmount. `show` puts the content in StrictMode, whose
 * repeated renders and effects also exercise subscribing more than once.
 */
import { act, render } from '@testing-library/react';
import { type ReactNode, StrictMode } from 'react';
import { Computed, droplet$, Memo, Show, source$ } from '.';

const show = (content: ReactNode) => {
  const { container, rerender, unmount } = render(<StrictMode>{content}</StrictMode>);
  return {
    text: () => container.textContent,
    // Wrapped again so that the root element keeps its type; otherwise React would remount the
    // tree and lose the state under test.
    rerender: (next: ReactNode) => rerender(<StrictMode>{next}</StrictMode>),
    unmount,
  };
};

it('renders again for its flows, and takes a new derivation unless it is a Memo', () => {
  const count = droplet$(1);
  const content = (label: string) => (
    <>
      <Computed>{() => `${label}${count.get()} `}</Computed>
      <Memo>{() => `${label}${count.get()}`}</Memo>
    </>
  );
  const screen = show(content('a'));
  act(() => count.set(2));
  expect(screen.text()).toBe('a2 a2');
  screen.rerender(content('b'));
  // `Computed` takes the new closure at once, while `Memo` keeps the first one. The next change of
  // `count` therefore gives 'b3' beside 'a3'.
  expect(screen.text()).toBe('b2 a2');
  act(() => count.set(3));
  expect(screen.text()).toBe('b3 a3');
});

it('shows one of two contents by a condition', () => {
  const amount = droplet$(0);
  const screen = show(
    <Show when={() => amount.get()} else={() => 'none'}>
      {(condition) => `amount ${condition}`}
    </Show>,
  );
  expect(screen.text()).toBe('none');
  act(() => amount.set(5));
  expect(screen.text()).toBe('amount 5');
  screen.rerender(<Show when={amount}>some</Show>);
  expect(screen.text()).toBe('some');
  // Zero is falsy, and without an `else` nothing is drawn.
  act(() => amount.set(0));
  expect(screen.text()).toBe('');
});

it('releases what it followed when the screen goes away', () => {
  // A balance, not a total: StrictMode may subscribe, leave and subscribe again, and the count
  // must still come to one.
  let open = 0;
  const outside = source$({
    getCurrentValue: () => 'x',
    activateOnGet: true,
    subscribe: () => {
      open += 1;
      return () => {
        open -= 1;
      };
    },
  });
  const screen = show(<Computed>{() => outside.get()}</Computed>);
  expect(open).toBe(1);
  screen.unmount();
  expect(open).toBe(0);
});
