/*
 * Checks what a screen tells its content through contexts, and where a scroll view puts the styles
 * meant for its content. The first part renders a probe inside `Screen` and reads its answers back
 * as JSON; the second compares computed styles of two nested elements.
 */
import { render, screen } from '@testing-library/react';
import { use } from 'react';
import { Text } from '../Text';
import { Screen, ScreenScrollableContext, useIsInModalScreen } from './index';

const Facts = () => {
  const isScrollable = use(ScreenScrollableContext) !== undefined;
  return <Text>{JSON.stringify({ isScrollable, isInModal: useIsInModalScreen() })}</Text>;
};

// The last case passes no `isModal`: a neutral tone alone makes `useIsInModalScreen` true.
it.each([
  [{}, { isScrollable: false, isInModal: false }],
  [
    { scrollable: true, isModal: true },
    { isScrollable: true, isInModal: true },
  ],
  [{ tone: 'neutral' as const }, { isScrollable: false, isInModal: true }],
])('a screen with %j tells its content %j', (props, expected) => {
  render(
    <Screen {...props}>
      <Facts />
    </Screen>,
  );
  expect(JSON.parse(screen.getByText(/isInModal/).textContent ?? '')).toEqual(expected);
});

it('gives the padding of scrolled content to the view inside, and lets it fill the screen', () => {
  render(
    <Screen.ScrollView contentContainerStyle={{ flexGrow: 1, padding: 12 }} testID="scroll">
      <Text>Content</Text>
    </Screen.ScrollView>,
  );
  // The text's parent is the view that holds the content, and the parent of that one is the scroll
  // view's content container.
  const inner = screen.getByText('Content').parentElement;
  const outer = inner?.parentElement;
  const look = (element: Element | null | undefined) => {
    const { flexGrow, paddingTop } = getComputedStyle(element as Element);
    return { flexGrow, paddingTop };
  };
  // Both must grow, or the inner view could not fill the screen. The padding of 12 may appear only
  // once, or the content would be inset twice.
  expect([look(outer), look(inner)]).toEqual([
    { flexGrow: '1', paddingTop: '0px' },
    { flexGrow: '1', paddingTop: '12px' },
  ]);
});
