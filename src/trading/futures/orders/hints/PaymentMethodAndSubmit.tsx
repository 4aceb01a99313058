/*
 * Draws the row that pays for an order and sends it: a dropdown with the selected payment method
 * and, beside it, the submit button. The method is not passed in but read from the shared
 * futuresSelectedPaymentMethod$, while the facts that block a press come from the parent and from
 * the order form. The two controls are blocked separately: isTradingDisabled reaches the dropdown
 * alone.
 */
import { useTap } from '@frontend/app-core';
import { useIsScreenShort } from '@frontend/design-system-core';
import { ChevronForward } from '@frontend/design-system-icons';
import { IconButton, Layout, PressedByEnter } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../../base/navigation';
import { AssetSelectorDropdown, SUBMIT_BUTTON_TEST_ID } from '../amount/NumberInputLayout';
import { futuresSelectedPaymentMethod$ } from '../futuresOrders';
import { useCanSubmit } from '../payment/orderForm';
import { useTranslation } from '../texts';

/** What pays; a press opens the choice. */
export function SelectedPaymentMethod({ disabled }: { disabled: boolean }) {
  const navigation = useRootNavigation();
  // May be undefined, so each read below is optional. A name is handed over for an instant method
  // only; any other is described by its asset and class.
  const method = useTap(futuresSelectedPaymentMethod$);
  return (
    <AssetSelectorDropdown
      asset={method?.asset.asset}
      assetClass={method?.asset.asset_class}
      disabled={disabled}
      name={method?.instant ? method.data?.name : undefined}
      onPress={() => navigation.navigate('FuturesPaymentMethodsSheet')}
      testID="SelectedPaymentMethod"
    />
  );
}

interface PaymentMethodAndSubmitProps {
  onSubmit: () => void;
  isTradingDisabled: boolean;
  isPTLError: boolean;
  isQuoteLoading: boolean;
}

export function PaymentMethodAndSubmit({
  onSubmit,
  isTradingDisabled,
  isPTLError,
  isQuoteLoading,
}: PaymentMethodAndSubmitProps) {
  const { t } = useTranslation();
  // The form's own verdict. The button adds the PTL error and the loading quote to it, so one of
  // the three is enough to block a press.
  const canSubmit = useCanSubmit();
  return (
    <Layout align="center" flex gap={4} horizontal>
      <Layout flex>
        <SelectedPaymentMethod disabled={isTradingDisabled} />
      </Layout>
      <PressedByEnter>
        <IconButton
          accessibilityLabel={t('FUTURES.AMOUNT_INPUT.SUBMIT')}
          disabled={!canSubmit || isPTLError || isQuoteLoading}
          emphasis="high"
          icon={ChevronForward}
          onPress={onSubmit}
          size={useIsScreenShort() ? 'lg' : 'xxl'}
          testID={SUBMIT_BUTTON_TEST_ID}
        />
      </PressedByEnter>
    </Layout>
  );
}
