/*
 * Puts the support title bar above its children and works out from the modal and back settings
 * which buttons and safe area the bar gets.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from '../texts';

interface SupportTitleHeaderProps {
  isModal?: boolean;
  /** Keeps clear of the status bar even in a modal. */
  forceSafeArea?: boolean;
  /**
   * Wins over `backAction`, which then never reaches the bar.
   */
  hideBackAction?: boolean;
  backAction?: () => void;
  /**
   * Passed on in a modal only.
   */
  closeAction?: () => void;
  children?: ReactNode;
}

export function SupportTitleHeader({
  isModal = false,
  forceSafeArea = false,
  hideBackAction = false,
  backAction,
  closeAction,
  children,
}: SupportTitleHeaderProps) {
  const { t } = useTranslation();
  return (
    <>
      <Screen.NavBar
        hasSafeArea={!isModal || forceSafeArea}
        onBack={hideBackAction ? undefined : backAction}
        onClose={isModal ? closeAction : undefined}
        title={t('INAPP_SUPPORT_CENTER.SUPPORT_TITLE')}
      />
      {children}
    </>
  );
}
