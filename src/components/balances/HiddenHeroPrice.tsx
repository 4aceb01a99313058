import { Text } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { useTranslation } from './texts';

export const HIDDEN_BALANCE_PLACEHOLDER = '•'.repeat(10);

/** Stands for the total while balances are hidden; its length tells nothing of the amount. */
export const HiddenHeroPrice = memo(function HiddenHeroPrice({ skeleton }: { skeleton?: boolean }) {
  const { t } = useTranslation();
  return (
    <Text
      type="heroNumber"
      accessibilityLabel={t('PORTFOLIO.BALANCE_HIDDEN')}
      numberOfLines={1}
      skeleton={skeleton}
      skeletonWidth={200}
    >
      {/* At the size of a figure, the dots would be louder than what they hide. */}
      <Text tone="neutral" type="heading3">
        {HIDDEN_BALANCE_PLACEHOLDER}
      </Text>
    </Text>
  );
});
