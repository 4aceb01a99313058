/*
 * Draws the parts of the amount screen that follow the form's values: the rate caption, the keypad
 * and the large input with its currency toggle. They read the values through one watcher, which
 * subscribes to the form control and passes what it finds to a render function. The keypad and
 * input hooks return functions that the caller invokes with its own extras, such as the limit
 * line. Changes go back through the form's setters, so the form remains the single holder of the
 * amount.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { usePriceFormatter } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import type { FundingAssetInfo, FundingSDKMethod } from '../../../core/types';
import {
  commonFormatter,
  isFxSDKMethod,
  normalizeAssetInfoForDisplay,
  normalizeOneFundingAssetName,
} from '../../../core/utils';
import {
  useFundingSDKFormatAmountFn,
  useIsMobile,
  useOneFundingDepComponents,
} from '../../context';
import { CurrencyTogglerComponentBase, FxRateCaption } from '../shared';
import type { AmountFormValues } from './amountRules';
import { useTranslation } from './texts';
import type { AmountForm } from './useAmountForm';

interface Watched extends AmountFormValues {
  /** Of the currency that is typed in. */
  assetInfo: FundingAssetInfo | undefined;
  error: string | undefined;
}

/** Renders anew at each key, so that the screen need not. */
export function AmountWatchingComponent({
  form: { control, assetInfo, secondaryInfo },
  children,
}: {
  form: AmountForm;
  children: (watched: Watched) => ReactNode;
}) {
  'use no memo';
  // The defaults give the render functions a string and a boolean even where the form has no value
  // yet. The directive above opts this component out of the React Compiler, so children is called
  // again on each render.
  const { amount = '', isUsingDisplayCurrency = false, worthOf } = useWatch({ control });
  const { errors } = useFormState({ control });
  const typedIn = isUsingDisplayCurrency ? secondaryInfo : assetInfo;
  return children({
    amount,
    isUsingDisplayCurrency,
    worthOf,
    assetInfo: typedIn && normalizeAssetInfoForDisplay(typedIn),
    error: errors.amount?.message,
  });
}

/** The rate by which an amount in the display currency is converted, where there is room for it. */
export function ExchangeRateCaption({
  form,
  sdkMethod,
}: {
  form: AmountForm;
  sdkMethod: FundingSDKMethod;
}) {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const isScreenShort = useIsScreenShort();
  const { assetInfo, secondaryInfo, rate } = form;
  const formatPrice = usePriceFormatter(secondaryInfo?.asset, { like: rate });
  // A deposit shows the rate nowhere else, so a short screen has it too.
  if (isFxSDKMethod(sdkMethod)) return <FxRateCaption sdkMethod={sdkMethod} />;
  if (!assetInfo || !secondaryInfo || !rate || isScreenShort) return null;
  // The caption is built outside the watcher, so typing doesn't format the price again; the
  // watcher only decides whether it is shown.
  const caption = t('OneFunding.AmountInput.ExchangeRate', {
    asset: normalizeOneFundingAssetName(assetInfo.asset),
    price: formatPrice(rate),
  });
  return (
    <AmountWatchingComponent form={form}>
      {({ isUsingDisplayCurrency }) =>
        isUsingDisplayCurrency && (
          <Text textAlign="center" tone="neutral" type="body3">
            {caption}
          </Text>
        )
      }
    </AmountWatchingComponent>
  );
}

/**
 * The returned function gives null where the kit has no keypad or the device isn't mobile. The
 * keypad writes through the same setter as the input and takes its value from the form, which
 * keeps the two in step.
 */
export function useRenderKeyboard(form: AmountForm) {
  const { AmountJumboInputKeyboard: Keyboard } = useOneFundingDepComponents();
  const isMobile = useIsMobile();
  return (keyboardOptions?: ReactNode) =>
    Keyboard && isMobile ? (
      <AmountWatchingComponent form={form}>
        {({ amount, assetInfo }) => (
          <Keyboard
            assetInfo={assetInfo}
            keyboardOptions={keyboardOptions}
            onChange={form.setAmount}
            value={amount}
          />
        )}
      </AmountWatchingComponent>
    ) : null;
}

/**
 * The place of the limit line depends on the device. On mobile it goes into the input's info slot
 * and the toggle stands alone; elsewhere both share one wrapping row in the toggle slot.
 */
export function useRenderAmountInput(form: AmountForm) {
  const { AmountJumboInput, Layout } = useOneFundingDepComponents();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const isMobile = useIsMobile();

  function renderToggler(values: AmountFormValues) {
    // The toggle shows the currency that is not being typed in, with what the typed amount comes
    // to in it.
    const other = values.isUsingDisplayCurrency ? form.assetInfo : form.secondaryInfo;
    if (!other || !form.secondaryInfo) return null;
    // Where there is no counter amount, the toggle stays and shows 0. toFixed() writes small
    // values out in full, so 0.0000001 doesn't reach the formatter as 1e-7.
    const amount = form.getCounterAmount(values)?.toFixed() ?? 0;
    return (
      <CurrencyTogglerComponentBase
        onPress={form.toggleCurrency}
        text={formatAmountFn(amount, other.asset, commonFormatter, 'formattedAmountWithAsset')}
        textPrefix="≈"
      />
    );
  }

  return (limitInfo?: ReactNode) => (
    <AmountWatchingComponent form={form}>
      {({ assetInfo, error, ...values }) => (
        <AmountJumboInput
          assetInfo={assetInfo}
          error={error}
          info={isMobile ? limitInfo : undefined}
          onChange={form.setAmount}
          toggle={
            isMobile ? (
              renderToggler(values)
            ) : (
              <Layout align="center" alignSelf="stretch" horizontal justify="between" wrap>
                {limitInfo}
                {renderToggler(values)}
              </Layout>
            )
          }
          value={values.amount}
        />
      )}
    </AmountWatchingComponent>
  );
}
