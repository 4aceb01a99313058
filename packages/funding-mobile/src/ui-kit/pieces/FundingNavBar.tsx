import { QuestionMarkCircle } from '@frontend/design-system-icons';
import { IconButton, NavBar, type NavBarProps } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

export const FundingNavBarVariant = {
  Screen: 'Screen',
  /** Inside a modal screen, which stands clear of the status bar already. */
  Modal: 'Modal',
} as const;
export type FundingNavBarVariant = (typeof FundingNavBarVariant)[keyof typeof FundingNavBarVariant];

export interface FundingNavBarProps extends Omit<NavBarProps, 'headerRight'> {
  variant?: FundingNavBarVariant;
  onSupport?: () => void;
}

export function FundingNavBar({ variant, onSupport, ...props }: FundingNavBarProps) {
  const { t } = useTranslation();
  const help = onSupport && (
    <IconButton
      accessibilityLabel={t('FUNDING.HELP')}
      icon={QuestionMarkCircle}
      onPress={() => onSupport()}
      tone="primary"
    />
  );
  return (
    <NavBar hasSafeArea={variant !== FundingNavBarVariant.Modal} {...props} headerRight={help} />
  );
}
