/*
 * Lays out the apply and reset buttons shared by the filter panels, leaving what they do to the
 * caller.
 */
import { Button, ButtonGroup } from '@frontend/design-system-ui-kit-mobile';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from './texts';

interface FilterPanelFooterProps {
  onApplyPress: () => void;
  onResetPress: () => void;
  customResetText?: string;
  /**
   * Panels without a meaningful count leave this out; it then counts as 0 and the apply button
   * shows no number. With 3, the text is built from the count.
   */
  selectedFiltersCount?: number;
  /**
   * Adds the device's bottom inset as padding, for a footer whose container does not already do
   * so.
   */
  includeBottomSafePadding?: boolean;
}

export function FilterPanelFooter({
  onApplyPress,
  onResetPress,
  customResetText,
  selectedFiltersCount: count = 0,
  includeBottomSafePadding,
}: FilterPanelFooterProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const applyText =
    count > 0
      ? t('TRANSACTIONS.FILTERS.APPLY_WITH_COUNT', { count })
      : t('TRANSACTIONS.FILTERS.APPLY');
  // Only a missing text falls back to the default.
  const resetText = customResetText ?? t('TRANSACTIONS.FILTERS.RESET');
  return (
    <ButtonGroup
      alignment="inline"
      buttons={[
        <Button
          key="apply"
          emphasis="high"
          fullWidth
          onPress={onApplyPress}
          size="xl"
          text={applyText}
        />,
        <Button
          key="reset"
          emphasis="medium"
          fullWidth
          onPress={onResetPress}
          size="xl"
          text={resetText}
        />,
      ]}
      spacingHorizontal={0}
      spacingVertical={0}
      style={includeBottomSafePadding && { paddingBottom: bottom }}
    />
  );
}
