/*
 * Checks that `TabView` keeps the scenes it has opened, yet stops their effects while another one
 * is shown. Each test renders two tabs, switches between them by rendering again with another
 * index, and looks at what the first tab shows or where it stands.
 */
import { useObserved, useTimedFlag } from '@frontend/hooks';
import { observable } from '@legendapp/state';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { memo, type ReactElement, use } from 'react';
import { Text } from '../Text';
import { Screen, ScreenScrollableContext, TabView } from './index';

const tabs = { routes: [{ key: 'coins' }, { key: 'shares' }] };

/** Gives a function that shows the tabs in turn. */
function renderTabs(draw: (index: number) => ReactElement) {
  // Starts on tab 0. Later draws go through `rerender`, so the tree and the state of opened tabs
  // live on.
  const { rerender } = render(draw(0));
  return (...order: number[]) => {
    for (const index of order) rerender(draw(index));
  };
}

const price$ = observable(1);
/**
 * Has no props, so under `memo` a new draw of its parent brings it no new number; it depends on
 * its own subscription.
 */
const Price = memo(() => <Text testID="price">{useObserved(price$)}</Text>);

function Copy() {
  const [isCopied, showCopied] = useTimedFlag(2000);
  return <Text onPress={showCopied}>{isCopied ? 'Copied' : 'Copy'}</Text>;
}

/**
 * Stands outside the tabs, as a header does, and hands out the reader itself, so a test can ask
 * for the offset after the switch is done.
 */
const Offset = ({ report }: { report: (read?: () => number) => void }) => {
  report(use(ScreenScrollableContext)?.scrollOffset?.get);
  return null;
};

test('a tab goes on following what changes, whatever was shown meanwhile', () => {
  const show = renderTabs((index) => (
    <TabView
      navigationState={{ index, ...tabs }}
      renderScene={({ route }) => (route.key === 'coins' ? <Price /> : null)}
    />
  ));
  const shown = () => Number(screen.getByTestId('price').textContent);
  // Each round changes the price once while hidden and once while shown: 2 then 3, later 4 then 5.
  // The second round proves that following resumes after more than one hiding.
  for (const next of [2, 4]) {
    show(1);
    act(() => price$.set(next));
    show(0);
    expect(shown()).toBe(next);
    act(() => price$.set(next + 1));
    expect(shown()).toBe(next + 1);
  }
});

test('what a tab says for a moment is gone when the tab is back', () => {
  const show = renderTabs((index) => (
    <TabView navigationState={{ index, ...tabs }} renderScene={() => <Copy />} />
  ));
  fireEvent.click(screen.getByText('Copy'));
  // Nothing waits for the timer here, so the hiding itself must have ended the flag.
  show(1, 0);
  expect(screen.queryByText('Copied')).toBeNull();
});

test('the header follows the place of the tab that is shown', () => {
  const report = jest.fn<void, [(() => number)?]>();
  const show = renderTabs((index) => (
    <Screen scrollable>
      <Offset report={report} />
      <TabView
        navigationState={{ index, ...tabs }}
        renderScene={({ route }) => <Screen.ScrollView testID={route.key} />}
      />
    </Screen>
  ));
  const list = screen.getByTestId('coins');
  // Setting `scrollTop` is not enough: the offset is updated by the scroll event.
  list.scrollTop = 300;
  fireEvent.scroll(list);
  const places = [0, 1, 0, 1].map((index) => {
    show(index);
    return report.mock.lastCall?.[0]?.();
  });
  // `coins` returns to its 300 both times, while `shares` was never scrolled and stays at 0.
  expect(places).toEqual([300, 0, 300, 0]);
});
