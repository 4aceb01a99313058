/*
 * Checks the code entry at two levels: the rule for the next code on its own, as a table of held
 * code, new field text and expected code, and the rendered component, driven through its one real
 * field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { CodeInput, type CodeInputHandle } from '.';
import { nextCode } from './nextCode';

const field = () => screen.getByLabelText<HTMLInputElement>('Code');
const enter = (value: string) => fireEvent.change(field(), { target: { value } });

// '12654321' begins with the held '12' and adds six digits, a whole code, so these replace it;
// '123456' adds just four and is kept as it stands.
it.each([
  ['takes a digit', '12', '123', '123'],
  ['ignores a letter', '12', '12a', '12'],
  ['deletes', '12', '1', '1'],
  ['takes a pasted code without its spaces', '', ' 123 456\n', '123456'],
  ['lets a pasted code replace the typed digits', '12', '12654321', '654321'],
  ['takes a filled-in code that begins as the typed one', '12', '123456', '123456'],
  ['ignores a digit too many', '123456', '1234567', '123456'],
])('%s', (_, code, text, expected) => {
  expect(nextCode(code, text, 6)).toBe(expected);
});

it('reports a full code once, and then gives up the focus', () => {
  const onFilled = jest.fn();
  render(<CodeInput autoFocus blurOnFilled numberOfDigits={4} onFilled={onFilled} />);
  enter('123');
  expect(document.activeElement).toBe(field());
  enter('1234');
  // Cut back to 1234, which equals the held code, so nothing is reported again.
  enter('12345');
  expect(onFilled.mock.calls).toEqual([['1234']]);
  expect(document.activeElement).not.toBe(field());
});

it('begins anew with the first digit after a code that was refused', () => {
  const { rerender } = render(<CodeInput />);
  enter('111111');
  rerender(<CodeInput error="That code isn’t right" />);
  // The held code is full and refused, so the added 2 starts a new one.
  enter('1111112');
  expect(field().value).toBe('2');
});

it('takes a code from its owner without submitting it, and can hide it', () => {
  const ref = createRef<CodeInputHandle>();
  const onFilled = jest.fn();
  const { container } = render(
    <CodeInput numberOfDigits={4} onFilled={onFilled} ref={ref} secureTextEntry />,
  );
  act(() => ref.current?.setValue('1234'));
  // An input's value isn't part of textContent, so this tells the real digits from the drawn
  // bullets.
  expect([field().value, container.textContent]).toEqual(['1234', '••••']);
  expect(onFilled).not.toHaveBeenCalled();
});
