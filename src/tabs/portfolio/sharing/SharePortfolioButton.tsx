/*
 * Draws the button that opens the share sheet, and arms the screenshot listener for the same
 * sheet. One condition governs both ways in, and shareSource tells them apart.
 */
import { Share } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { useCanSharePortfolio } from './useCanSharePortfolio';
import { useScreenshotShare } from './useScreenshotShare';

/** Offers the share sheet, also to whoever takes a screenshot. There has to be something to show. */
export function SharePortfolioButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Undefined means not known yet, and is treated like no.
  const canShare = useCanSharePortfolio() === true;
  // Runs before the early return to keep the hook order constant; enabled switches it off instead.
  useScreenshotShare({
    enabled: canShare,
    shareSheetRoute: 'SharePortfolioSheet',
    shareSheetRouteParams: { shareSource: 'Screenshot' },
  });
  if (!canShare) return null;
  return (
    <IconButton
      accessibilityLabel={t('SHARE.PORTFOLIO')}
      icon={Share}
      onPress={() => navigation.navigate('SharePortfolioSheet', { shareSource: 'Portfolio' })}
      size="sm"
      tone="neutral"
    />
  );
}
