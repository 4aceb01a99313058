/*
 * Renders the button that shows or hides the balances by flipping a stored preference.
 */
import { Eye, EyeOff } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useDispatch, useSelector } from 'react-redux';
import { balancesVisibilitySelector, setBalancesVisible } from '../../preferences/preferencesSlice';
import { useTranslation } from '../texts';

export function BalancesVisibilityButton() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Picks both icon and label: while balances are visible, the eye is open and the label offers to
  // hide them.
  const isVisible = useSelector(balancesVisibilitySelector);
  return (
    <IconButton
      icon={isVisible ? Eye : EyeOff}
      accessibilityLabel={t(isVisible ? 'PORTFOLIO.HIDE_BALANCES' : 'PORTFOLIO.SHOW_BALANCES')}
      onPress={() => dispatch(setBalancesVisible(!isVisible))}
    />
  );
}
