/*
 * Shares the frame of the sign-up steps: the footer's padding, the button that goes on, and a bar
 * whose control depends on the depth of the navigation stack.
 */
import { isPro } from '@frontend/design-system-core';
import { Button, Layout, type LayoutProps, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useSignUpNavigation } from '../navigation';
import { useTranslation } from '../texts';

/**
 * The bottom padding is 0 with isPro and 5 without; the top and the sides keep 5.
 */
export const FooterLayout = ({ children, gap = 5 }: Pick<LayoutProps, 'children' | 'gap'>) => (
  <Layout gap={gap} spacingBottom={isPro ? 0 : 5} spacingHorizontal={5} spacingTop={5}>
    {children}
  </Layout>
);

interface FooterCTAProps {
  onNext: () => void;
  isNextDisabled?: boolean;
  isLoading?: boolean;
}

export function FooterCTA({ onNext, isNextDisabled, isLoading }: FooterCTAProps) {
  const { t } = useTranslation();
  return (
    <Button
      disabled={isNextDisabled}
      emphasis="high"
      loading={isLoading}
      onPress={onNext}
      size="xxl"
      text={t('ONBOARDING.EMAIL.NEXT')}
      tone="primary"
    />
  );
}

/** An arrow on a later step, a cross on the first. */
export function Navbar() {
  const navigation = useSignUpNavigation();
  const goBack = () => navigation.goBack();
  // At index 0 this navigator has no earlier step, so goBack is passed up to the parent navigator.
  return navigation.getState().index > 0 ? (
    <Screen.NavBar onBack={goBack} />
  ) : (
    <Screen.NavBar onClose={goBack} />
  );
}
