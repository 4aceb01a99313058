/*
 * Checks list rows by the DOM they render to, reading computed styles, roles and attributes
 * instead of props, so the tests hold whatever way the parts pass their state along.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ListItem } from './index';

const change = '+3.12%';
const styleOf = (element: Element | null | undefined) => getComputedStyle(element as Element);

it('dims the labels of a disabled row whatever their tone, and ignores presses', () => {
  const onPress = jest.fn();
  const row = (disabled: boolean) => (
    <ListItem disabled={disabled} onPress={onPress}>
      <ListItem.Left>
        <ListItem.SecondaryLabel tone="positive">{change}</ListItem.SecondaryLabel>
      </ListItem.Left>
    </ListItem>
  );
  const { rerender } = render(row(false));
  // Returns the label's colour with the running count of calls. Both renders share one mock, so a
  // second count of 1 means that the disabled row added none.
  const press = () => {
    fireEvent.click(screen.getByRole('button'));
    return [styleOf(screen.getByText(change)).color, onPress.mock.calls.length];
  };
  expect(press()).toEqual(['rgb(8, 115, 77)', 1]);
  rerender(row(true));
  expect(press()).toEqual(['rgb(108, 112, 130)', 1]);
});

// `flex` outranks `expanded`, which outranks the block's own default: a left block with `expanded:
// true` and `flex: false` stays narrow.
it.each([
  ['Left', {}, true],
  ['Left', { expanded: false }, false],
  ['Left', { expanded: true, flex: false }, false],
  ['Right', {}, false],
  ['Right', { expanded: true }, true],
  ['Right', { flex: true }, true],
] as const)('ListItem.%s with %j takes the free width: %s', (name, props, takesIt) => {
  const Block = ListItem[name];
  render(
    <Block {...props}>
      <ListItem.RightPrimaryLabel>{change}</ListItem.RightPrimaryLabel>
    </Block>,
  );
  // The label's parent element is the block itself, and computed styles are strings, hence the
  // comparison with '1'.
  expect(styleOf(screen.getByText(change).parentElement).flexGrow === '1').toBe(takesIt);
});

it('offers the rows of a single choice as such', () => {
  render(<ListItem accessibilityLabel="English" selected onPress={() => undefined} />);
  const row = screen.getByRole('radio', { name: 'English' });
  expect(row.getAttribute('aria-checked')).toBe('true');
});

it('keeps the name and test id of a row that cannot be pressed', () => {
  render(<ListItem accessibilityLabel="Fee" testID="fee" />);
  expect(screen.getByTestId('fee').getAttribute('aria-label')).toBe('Fee');
});
