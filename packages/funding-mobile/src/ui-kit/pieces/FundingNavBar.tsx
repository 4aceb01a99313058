/*
 * Wraps the design system's `NavBar` and puts a help button on its right if the screen offers
 * support. On a narrow screen that already has a title, a back and a close button, help gives way
 * to the title.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import { QuestionMarkCircle } from '@frontend/design-system-icons';
import { IconButton, NavBar, type NavBarProps } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/**
 * Compared with `<`: at a width of 360 the help button stays, at 359 it can go.
 */
const ROOM_FOR_THREE_BUTTONS = 360;

export const FundingNavBarVariant = {
  Screen: 'Screen',
  /** Inside a modal screen, which stands clear of the status bar already. */
  Modal: 'Modal',
} as const;
export type FundingNavBarVariant = (typeof FundingNavBarVariant)[keyof typeof FundingNavBarVariant];

/**
 * `headerRight` is left out because the bar fills that place itself.
 */
export interface FundingNavBarProps extends Omit<NavBarProps, 'headerRight'> {
  variant?: FundingNavBarVariant;
  onSupport?: () => void;
}

export function FundingNavBar({ variant, onSupport, ...props }: FundingNavBarProps) {
  const { t } = useTranslation();
  // Between three buttons, a narrow screen leaves no room for a title.
  const isCrowded =
    useAppDimensions().width < ROOM_FOR_THREE_BUTTONS &&
    props.title &&
    props.onBack &&
    props.onClose;
  const help = onSupport && !isCrowded && (
    <IconButton
      accessibilityLabel={t('FUNDING.HELP')}
      icon={QuestionMarkCircle}
      onPress={() => onSupport()}
      tone="primary"
    />
  );
  // An absent variant counts as a screen. The caller's props may override the safe area, but not
  // `headerRight`, which comes after them.
  return (
    <NavBar hasSafeArea={variant !== FundingNavBarVariant.Modal} {...props} headerRight={help} />
  );
}
