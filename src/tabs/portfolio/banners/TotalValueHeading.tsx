/*
 * Puts the title of the total and the share button on the left, and a pill that leads to earning
 * on the right. The pill has to pass two tests: whether it is offered at all, decided here, and
 * whether it fits, decided by useHeaderOverlapDetection. That hook measures both sides through the
 * refs and layout handlers attached to them.
 */
import { Earn } from '@frontend/design-system-icons';
import { Layout, Pill, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useNavigateToEarn, useShowAutoEarnPill } from '../../../money/earn';

import { SharePortfolioButton } from '../sharing/SharePortfolioButton';
import { useTranslation as usePortfolioTranslation } from '../texts';
import { useTranslation } from './texts';
import { useHeaderOverlapDetection } from './useHeaderOverlapDetection';

/** Names the total, and offers auto-earn beside that where there is room. */
export function TotalValueHeading() {
  const { t } = useTranslation();
  const title = usePortfolioTranslation().t('PORTFOLIO.TOTAL_VALUE');
  const navigateToEarn = useNavigateToEarn();
  // Without somewhere to go there is no pill and nothing is measured, which is also why the press
  // can call navigateToEarn unchecked.
  const enabled = useShowAutoEarnPill().showAutoEarnPill && navigateToEarn !== undefined;
  const { headerLeftRef, headerRightRef, onHeaderLeftLayout, onHeaderRightLayout, shouldShowPill } =
    useHeaderOverlapDetection({ enabled });
  // The box on the right stays mounted without its pill, so its ref is still set when the next
  // focus measures again.
  return (
    <Layout align="center" horizontal justify="between">
      <Layout align="center" gap={3} horizontal onLayout={onHeaderLeftLayout} ref={headerLeftRef}>
        <Text accessibilityRole="header" tone="neutral" type="body2">
          {title}
        </Text>
        <SharePortfolioButton />
      </Layout>
      <Layout onLayout={onHeaderRightLayout} ref={headerRightRef}>
        {enabled && shouldShowPill && (
          <Touchable hitSlop={12} onPress={() => navigateToEarn()}>
            <Pill icon={Earn} size="sm" text={t('PORTFOLIO.AUTO_EARN_PILL')} tone="brand" />
          </Touchable>
        )}
      </Layout>
    </Layout>
  );
}
