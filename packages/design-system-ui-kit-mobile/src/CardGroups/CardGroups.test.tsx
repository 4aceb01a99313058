/*
 * Drives both card groups through roles, clicks and keys, and compares the full list of `onChange`
 * calls. The mocks never feed a change back, so each step starts from the same selection.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { CheckboxCardGroup, RadioCardGroup } from '.';

it('makes each card one checkbox that toggles its id', () => {
  const onChange = jest.fn();
  render(
    <CheckboxCardGroup onChange={onChange} selected={['a', 'c', 'a']}>
      <CheckboxCardGroup.Item id="a" />
      <CheckboxCardGroup.Item id="b" />
    </CheckboxCardGroup>,
  );
  fireEvent.click(screen.getByRole('checkbox', { checked: true }));
  fireEvent.keyDown(screen.getByRole('checkbox', { checked: false }), { key: ' ' });
  // Unticking removes both copies of `a` and keeps `c`, which has no card. Ticking `b` appends it
  // to the unchanged list, duplicates included.
  expect(onChange.mock.calls).toEqual([[['c']], [['a', 'c', 'a', 'b']]]);
});

it.each(['border', 'radio'] as const)('chooses by press and arrow key, shown by %s', (variant) => {
  const onChange = jest.fn();
  render(
    <RadioCardGroup onChange={onChange} selected="a" variant={variant}>
      <RadioCardGroup.Item id="a" />
      <RadioCardGroup.Item disabled id="b" />
      <RadioCardGroup.Item id="c" />
    </RadioCardGroup>,
  );
  const chosen = screen.getByRole('radio', { checked: true });
  fireEvent.click(chosen);
  act(() => chosen.focus());
  fireEvent.keyDown(chosen, { key: 'ArrowDown' });
  // Pressing the chosen card reports it again, and the arrow key passes over the disabled `b` to
  // `c`.
  expect(onChange.mock.calls).toEqual([['a'], ['c']]);
});
