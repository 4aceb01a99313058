import { AmountKeypad, type AmountKeypadProps, QuickAmountChip } from '@frontend/amount-input';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import type { AmountJumboInputKeyboardProps, QuickAmountButtonsProps } from '@frontend/funding-sdk';
import { useAmountField } from './useAmountField';

/** The app's keypad over a form's field. `onRefused` hears of a key that has no place in it. */
export const getAmountJumboInputKeyboard = ({ onRefused }: Pick<AmountKeypadProps, 'onRefused'>) =>
  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the app loads its kit
  function AmountJumboInputKeyboard({ keyboardOptions, ...props }: AmountJumboInputKeyboardProps) {
    'use no memo';
    return (
      <AmountKeypad
        {...useAmountField(props)}
        keyboardOptions={keyboardOptions}
        onRefused={onRefused}
        variant="fullScreen"
      />
    );
  };

export const QuickAmountButtons = ({ options, onPress }: QuickAmountButtonsProps) => (
  <Layout gap={3} horizontal spacingBottom={3}>
    {options.map((option, index) => (
      <QuickAmountChip key={option.label} index={index} onPress={onPress} option={option} />
    ))}
  </Layout>
);
