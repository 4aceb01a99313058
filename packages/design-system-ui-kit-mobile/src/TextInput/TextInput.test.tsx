/*
 * Renders the fields into a DOM and drives them as a customer would, by change, blur and click,
 * then reads back what the input element holds. Each test labels its field "Amount", which is how
 * the shared helpers find it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, useState } from 'react';
import { Button } from '../Button';
import { PasswordInput } from './PasswordInput';
import { TextInput, type TextInputProps } from './TextInput';
import type { TextInputHandle } from './useFieldHandle';

const field = () => screen.getByLabelText<HTMLInputElement>('Amount');
const type = (value: string) => fireEvent.change(field(), { target: { value } });

/** As forms do: it keeps the number, not the text, and ignores what is none. */
function AmountField(props: TextInputProps) {
  const [amount, setAmount] = useState(1234.5);
  const change = (text: string) => {
    // An empty text parses to NaN, so the amount keeps its old number, while "7." and "7.0" both
    // give 7 and leave `value` unchanged.
    const next = Number.parseFloat(text);
    if (!Number.isNaN(next)) setAmount(next);
  };
  return (
    <>
      <TextInput
        {...props}
        label="Amount"
        inputMode="formattedNumber"
        format={{ decimalSeparator: '.', thousandSeparator: ',' }}
        value={String(amount)}
        onChange={change}
      />
      <Button text="Max" onPress={() => setAmount(100)} />
    </>
  );
}

it('keeps what is being typed while its caller only keeps the number', () => {
  render(<AmountField />);
  expect(field().value).toBe('1,234.5');
  type('');
  expect(field().value).toBe('');
  type('7');
  type('7.');
  expect(field().value).toBe('7.');
  type('7.0');
  expect(field().value).toBe('7.0');
  // The amount is still 7 here. The click makes it 100, which differs from the empty draft, so the
  // draft is dropped and the new value shows.
  type('');
  fireEvent.click(screen.getByText('Max'));
  expect(field().value).toBe('100');
});

it('shows the truth again once an ignored text is left', () => {
  const onEndEditing = jest.fn();
  render(<AmountField onEndEditing={onEndEditing} />);
  type('');
  // Leaving the field discards the empty draft, and the number that the caller never gave up is
  // formatted again.
  fireEvent.blur(field());
  expect(field().value).toBe('1,234.5');
  expect(onEndEditing).toHaveBeenCalledTimes(1);
});

it('lets code set the text directly', () => {
  const ref = createRef<TextInputHandle>();
  const onChange = jest.fn();
  render(<TextInput ref={ref} label="Amount" onChange={onChange} />);
  act(() => ref.current?.setNativeProps({ text: '12' }));
  expect(field().value).toBe('12');
  type('123');
  // Only the typed text is reported: setting it through the handle changes the field without
  // calling `onChange`.
  expect(onChange.mock.calls).toEqual([['123']]);
});

it('shows a password only on request', () => {
  render(<PasswordInput label="Amount" />);
  expect(field().type).toBe('password');
  fireEvent.click(screen.getByRole('button', { name: 'Show password' }));
  expect(field().type).toBe('text');
  fireEvent.click(screen.getByRole('button', { name: 'Hide password' }));
  expect(field().type).toBe('password');
});
