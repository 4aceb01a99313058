/*
 * Shows and switches the shared preference for visible balances. The icon shows the present state,
 * while the label tells screen readers what a press will do, so the two must change together.
 */
import { Eye, EyeOff } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useBalancesVisibility } from '../../base/preferences';
import { useTranslation } from './texts';

export function BalancesVisibilityButton() {
  const { t } = useTranslation();
  const { areBalancesVisible, toggleBalancesVisibility } = useBalancesVisibility();
  return (
    <IconButton
      icon={areBalancesVisible ? Eye : EyeOff}
      accessibilityLabel={t(
        areBalancesVisible ? 'PORTFOLIO.HIDE_BALANCES' : 'PORTFOLIO.SHOW_BALANCES',
      )}
      onPress={toggleBalancesVisibility}
    />
  );
}
