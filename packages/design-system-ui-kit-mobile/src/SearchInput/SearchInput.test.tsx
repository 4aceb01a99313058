import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import type { TextInputHandle } from '../TextInput';
import { SearchInput } from '.';

const field = () => screen.getByRole<HTMLInputElement>('searchbox');

it('shows what is typed before a delayed search hands it back, and can be emptied', () => {
  const onChange = jest.fn();
  render(<SearchInput onChange={onChange} value="" />);
  fireEvent.change(field(), { target: { value: 'bit' } });
  expect(field().value).toBe('bit');
  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  expect([field().value, onChange.mock.calls]).toEqual(['', [['bit'], ['']]]);
});

it('takes a new value and the focus from its screen', () => {
  const ref = createRef<TextInputHandle>();
  const { rerender } = render(<SearchInput ref={ref} value="bit" />);
  rerender(<SearchInput ref={ref} value="sol" />);
  act(() => ref.current?.focus());
  expect([field().value, document.activeElement]).toEqual(['sol', field()]);
});
