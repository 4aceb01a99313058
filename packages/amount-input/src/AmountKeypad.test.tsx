import { OverlayHost, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AmountKeypad, type AmountKeypadProps } from './AmountKeypad';
import { KeyboardOptions } from './KeyboardOptions';
import { QuickAmountChips } from './QuickAmountChips';
import { type AmountInput, useAmount, useAmountInput } from './useAmountInput';

let input: AmountInput;
const onRefused = jest.fn();

function Amount(props: Pick<AmountKeypadProps, 'maxDecimals' | 'variant'>) {
  input = useAmountInput();
  return (
    <>
      <output>{useAmount(input)}</output>
      <AmountKeypad {...props} input={input} onRefused={onRefused} />
    </>
  );
}
const shown = () => screen.getByRole('status').textContent;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/** On a real keyboard, with "<" for Backspace. */
const type = (keys: string) => {
  for (const key of keys) {
    fireEvent.keyDown(document.body, { key: key === '<' ? 'Backspace' : key });
  }
};

describe.each(['numeric', 'fullScreen'] as const)('the %s keypad', (variant) => {
  beforeEach(() => onRefused.mockClear());

  it('writes, deletes and clears', () => {
    jest.useFakeTimers();
    render(<Amount maxDecimals={2} variant={variant} />);
    for (const key of ['1', '0', '5']) press(key);
    press(variant === 'numeric' ? 'Decimal separator' : '.');
    press('2');
    expect(shown()).toBe('105.2');
    press('Delete');
    press('Delete');
    press('Delete');
    expect(shown()).toBe('10');
    act(() => input.set('77'));
    press('3');
    expect(shown()).toBe('773');
    expect(onRefused).not.toHaveBeenCalled();
    jest.useRealTimers();
  });

  it('keeps messages off itself and what stands above it', () => {
    jest.useFakeTimers();
    render(<Amount maxDecimals={2} variant={variant} />);
    render(<OverlayHost />);
    act(() => ToastService.show({ text: 'Copied' }));
    const { top } = getComputedStyle(screen.getByRole('alert'));
    expect(Number.parseFloat(top)).toBeLessThan(window.innerHeight / 2);
    act(() => void jest.runAllTimers());
    jest.useRealTimers();
  });

  it.each([
    ['12,5', 2, '12.5', 0],
    ['$1,250.75', 2, '1250.75', 0],
    ['12.50', 0, '12', 2],
    ['20000.5', 0, '20000', 1],
    ['20000.5<1', 0, '20001', 1],
    ['1e5', 0, '1', 2],
    ['-5', 2, '5', 1],
    ['12..5', 2, '12.5', 1],
    ['1.239', 2, '1.23', 1],
  ])('makes of the typed %s at %i decimals %s', (keys, maxDecimals, amount, refusals) => {
    render(<Amount maxDecimals={maxDecimals} variant={variant} />);
    type(keys);
    expect(shown()).toBe(amount);
    expect(onRefused).toHaveBeenCalledTimes(refusals);
  });

  it('takes a pasted amount whole or not at all', () => {
    render(<Amount maxDecimals={0} variant={variant} />);
    const paste = (text: string) =>
      fireEvent.paste(document.body, { clipboardData: { getData: () => text } });
    paste('¥20,000');
    paste('3000.5');
    expect(shown()).toBe('20000');
    expect(onRefused).toHaveBeenCalledTimes(1);
  });
});

test.each([QuickAmountChips, KeyboardOptions])(
  'quick amounts are read in the order in which they stand',
  (Amounts) => {
    const options = ['Max', '50%', '25%'].map((label) => ({ label, value: label }));
    const onPress = jest.fn();
    const { container } = render(<Amounts onPress={onPress} options={options} />);
    const buttons = screen.getAllByRole('button');
    expect(buttons.map((button) => button.textContent)).toEqual(['25%', '50%', 'Max']);
    expect(container.innerHTML).not.toContain('row-reverse');
    fireEvent.click(screen.getByText('Max'));
    expect(onPress).toHaveBeenCalledWith('Max', 'Max', 0);
  },
);
