/*
 * Wraps the kit's text input for amounts of money: it adds the currency sign, allows two decimals
 * and shows an error beneath. Each edit is turned into a number before the parent hears of it.
 */
import {
  FieldError,
  Layout,
  TextInput,
  type TextInputProps,
} from '@frontend/design-system-ui-kit-mobile';
import { useDisplayCurrency } from '@frontend/earn-sdk';
import { useAssetFormatter } from '@frontend/formatting-core';

/**
 * The replaced props have other shapes here: error is the message itself, from which the input's
 * flag is derived, and onBlur is called when editing ends.
 */
interface Props extends Omit<TextInputProps, 'error' | 'onBlur' | 'onChange' | 'onEndEditing'> {
  onChange: (text: string, amount: number) => void;
  onBlur?: () => void;
  error?: string;
}

/** The currency's sign alone, wherever the formatter puts it. */
const toSymbol = (zero: string) => zero.replace(/[\d.,\s]/g, '');

/**
 * The sign is won by formatting zero and removing digits, separators and spaces: both '$0.00' and
 * '0,00 €' leave only the sign. It is then put in front, even where the formatter has it behind.
 */
const useMoneyFormat = () => ({
  maxDecimals: 2,
  prefixText: toSymbol(useAssetFormatter(useDisplayCurrency())(0)),
});

/** An amount in the display currency. */
export function MultiAssetNumberInput({ onChange, onBlur, error, ...field }: Props) {
  return (
    <Layout gap={2}>
      <FieldError text={error}>
        <TextInput
          {...field}
          error={error !== undefined}
          focusOnPress
          format={useMoneyFormat()}
          inputMode="formattedNumber"
          keyboardAppearance="dark"
          keyboardType="numeric"
          onChange={(text) => {
            // An emptied field gives Number('') = 0, so clearing it is reported as an amount of 0.
            const amount = Number(text);
            // Text that isn't a number, such as a lone '-', is not reported, and the parent keeps
            // its last amount.
            if (!Number.isNaN(amount)) onChange(text, amount);
          }}
          onEndEditing={onBlur}
        />
      </FieldError>
    </Layout>
  );
}
