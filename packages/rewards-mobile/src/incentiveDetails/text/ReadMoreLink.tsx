/*
 * Draws the button that opens or closes a longer text. It holds no state, so the caller has to
 * switch the variant after a press; "more" belongs to a closed text and points down.
 */
import { ChevronDownSmall, ChevronTopSmall } from '@frontend/design-system-icons';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { useTranslation } from '../texts';

export const ReadMoreLink = memo(function ReadMoreLink({
  variant,
  onPress,
}: {
  variant: 'more' | 'less';
  onPress: () => void;
}) {
  const { t } = useTranslation();
  const isMore = variant === 'more';
  return (
    <Button
      alignSelf="start"
      emphasis="none"
      flush="start"
      iconEnd={isMore ? ChevronDownSmall : ChevronTopSmall}
      onPress={onPress}
      size="md"
      text={t(isMore ? 'rewardsHub.readMore' : 'rewardsHub.readLess')}
    />
  );
});
