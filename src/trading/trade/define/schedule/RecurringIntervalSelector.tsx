/*
 * Shows an order's interval as a button and opens the panel that changes it. The hook holds the
 * navigation, so the panel can also be opened without this button. The answer comes back through
 * the callback in the route params, not through any state here.
 */
import { ChevronDownSmall } from '@frontend/design-system-icons';
import { Button, type ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import { useRootNestedStackNavigation } from '../../../../base/navigation';
import { useTranslation } from '../texts';
import {
  intervalTextKey,
  type RecurringIntervalPanelParams,
  RecurringIntervalVariants,
} from './params';

export interface IntervalChoice extends Partial<Omit<RecurringIntervalPanelParams, 'onSubmit'>> {
  onIntervalChanged: RecurringIntervalPanelParams['onSubmit'];
}

export function useOpenIntervalPanel() {
  const navigation = useRootNestedStackNavigation();
  // Renames the callback to the `onSubmit` that the panel calls. The default variant also applies
  // where a caller passes `undefined`.
  return ({
    onIntervalChanged,
    variant = RecurringIntervalVariants.crypto,
    ...choice
  }: IntervalChoice) =>
    navigation.navigate('Trade', {
      screen: 'RecurringIntervalPanel',
      params: { ...choice, variant, onSubmit: onIntervalChanged },
    });
}

export function RecurringIntervalSelector({
  disabled,
  size = 'md',
  ...choice
}: IntervalChoice & Pick<ButtonProps, 'disabled' | 'size'>) {
  const { t } = useTranslation();
  const openPanel = useOpenIntervalPanel();
  // Without an interval this reads as the one-time text, although the panel would then open with a
  // week selected.
  const recurringIntervalText = t(intervalTextKey(choice.recurringInterval));
  return (
    <Button
      accessibilityHint={t('ACCESSIBILITY.TRADE_DEFINE_VIEW.RECURRING_INTERVAL_SELECTOR_HINT')}
      accessibilityLabel={t('ACCESSIBILITY.TRADE_DEFINE_VIEW.RECURRING_INTERVAL_SELECTOR_LABEL', {
        recurringIntervalText,
      })}
      disabled={disabled}
      emphasis="medium"
      iconEnd={ChevronDownSmall}
      onPress={() => openPanel(choice)}
      size={size}
      text={recurringIntervalText}
      tone="neutral"
    />
  );
}
