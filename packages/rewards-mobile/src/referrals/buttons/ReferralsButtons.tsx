/*
 * Draws the invite button, followed by one for copying or skipping. Skipping is chosen first, so
 * the single-button experiment takes away copying but leaves skipping in place.
 */
import { isPay } from '@frontend/design-system-core';
import { Copy, Share } from '@frontend/design-system-icons';
import {
  Button,
  type ButtonProps,
  Layout,
  type LayoutProps,
} from '@frontend/design-system-ui-kit-mobile';
import { useReferralsSingleCtaExperiment } from '../data';
import { useTranslation } from '../texts';

/**
 * Shared by both buttons below, so that they match.
 */
const size = isPay ? 'xl' : 'xxl';

/**
 * The caller's props come last and can replace any default here, the text and size included.
 */
export const InviteButton = (props: Partial<ButtonProps>) => (
  <Button
    emphasis="high"
    iconEnd={Share}
    size={size}
    text={useTranslation().t('referrals.buttons.invite')}
    tone="primary"
    {...props}
  />
);

export const CopyButton = (props: Partial<ButtonProps>) => (
  <Button
    emphasis="medium"
    iconEnd={Copy}
    size={size}
    text={useTranslation().t('referrals.buttons.copy.consumer')}
    tone="neutral"
    {...props}
  />
);

/**
 * Whatever is not listed here goes to the surrounding `Layout`.
 */
export interface ReferralsButtonsProps extends LayoutProps {
  disabled?: boolean;
  onInvitePress?: () => void;
  onCopyPress?: () => void;
  /** Of a customer who didn’t come here by themselves; it takes the place of copying. */
  onSkipPress?: () => void;
}

/**
 * While disabled, the handlers are not used and skipping isn't offered, even if `onSkipPress` is
 * given.
 */
export function ReferralsButtons({
  disabled = false,
  onInvitePress,
  onCopyPress,
  onSkipPress,
  ...layoutProps
}: ReferralsButtonsProps) {
  const { t } = useTranslation();
  const { isEnabled: hasOneButton } = useReferralsSingleCtaExperiment();
  if (disabled) {
    return (
      <Layout {...layoutProps}>
        <InviteButton disabled />
        {!hasOneButton && <CopyButton disabled />}
      </Layout>
    );
  }
  // In the experiment this is `false`, which React draws as nothing.
  const copyButton = !hasOneButton && <CopyButton onPress={onCopyPress} />;
  return (
    <Layout {...layoutProps}>
      <InviteButton onPress={onInvitePress} />
      {onSkipPress ? (
        <Button
          emphasis="low"
          onPress={onSkipPress}
          size="lg"
          text={t('referrals.buttons.skip')}
          tone="neutral"
        />
      ) : (
        copyButton
      )}
    </Layout>
  );
}
