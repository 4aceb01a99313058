import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useBackPress } from '@frontend/hooks';
import type { KycFlow, UiNode } from '@frontend/kyc-flows';
import type { ReactNode } from 'react';
import { kycExitFlowPanelEmitter } from '../channels';
import { type PanelProps, useKycNavigation, useOpenPanel } from '../navigation';
import { translateText } from '../schema-components/texts/textKeys';
import { ScreenWrapperWithHeader } from './ScreenWrapperWithHeader';

/** Only what is asked of a customer who already has an account may hold them in a flow. */
export const isFlowClosable = ({ type, status, modality }: KycFlow) =>
  type === 'onboarding' || status !== 'open' || modality !== 'blocking';

interface FlowCollectionProps {
  /** Unless stated, a flow can be closed when it is not blocking. */
  isClosable?: boolean;
  isBlocking: boolean;
  screen: UiNode | undefined;
  /** Of a step that the server describes no screen for. */
  titleTx?: string;
  onBack?: () => void;
  onExit: () => void;
  footer?: ReactNode;
  children: ReactNode;
}

export function FlowCollection({
  isClosable,
  isBlocking,
  screen,
  titleTx,
  onExit,
  ...frame
}: FlowCollectionProps) {
  const navigation = useKycNavigation();
  const openPanel = useOpenPanel();
  const { exitConfirmationDialogProps: exitProps, title } = screen?.props ?? {};
  kycExitFlowPanelEmitter.useEvent(() => navigation.isFocused() && onExit());
  const close = () =>
    exitProps ? openPanel('OnboardingKycExitFlowPanel', { exitProps }) : onExit();
  const onClose = (isClosable ?? !isBlocking) ? close : undefined;
  // The way back does what the header offers, and no more.
  useBackPress(() => {
    (frame.onBack ?? onClose)?.();
    return true;
  });
  return (
    <ScreenWrapperWithHeader
      {...frame}
      isKeyboardAware
      onClose={onClose}
      scrollable
      titleTx={titleTx ?? title?.trim()}
    />
  );
}

export function OnboardingKycExitFlowPanel({ route }: PanelProps<'OnboardingKycExitFlowPanel'>) {
  const { title, description, confirmText, cancelText } = route.params.exitProps;
  return (
    <InfoSheet
      actions={[
        {
          text: translateText(confirmText ?? 'kycFlows.Exit.confirm'),
          onPress: () => kycExitFlowPanelEmitter.emit(),
        },
      ]}
      body={translateText(description ?? 'kycFlows.Exit.description')}
      closeText={translateText(cancelText ?? 'kycFlows.Exit.cancel')}
      title={translateText(title ?? 'kycFlows.Exit.title')}
    />
  );
}
