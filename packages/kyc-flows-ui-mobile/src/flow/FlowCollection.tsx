import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import type { UiNode } from '@frontend/kyc-flows';
import type { ReactNode } from 'react';
import { kycExitFlowPanelEmitter } from '../channels';
import { type PanelProps, useKycNavigation, useOpenPanel } from '../navigation';
import { translateText } from '../schema-components/texts/textKeys';
import { ScreenWrapperWithHeader } from './ScreenWrapperWithHeader';

interface FlowCollectionProps {
  /** Unless stated, a flow can be closed when it is not blocking. */
  isClosable?: boolean;
  isBlocking: boolean;
  screen: UiNode | undefined;
  onBack?: () => void;
  onExit: () => void;
  footer?: ReactNode;
  children: ReactNode;
}

export function FlowCollection({
  isClosable,
  isBlocking,
  screen,
  onExit,
  ...frame
}: FlowCollectionProps) {
  const navigation = useKycNavigation();
  const openPanel = useOpenPanel();
  const { exitConfirmationDialogProps: exitProps, title } = screen?.props ?? {};
  kycExitFlowPanelEmitter.useEvent(() => navigation.isFocused() && onExit());
  const close = () =>
    exitProps ? openPanel('OnboardingKycExitFlowPanel', { exitProps }) : onExit();
  return (
    <ScreenWrapperWithHeader
      {...frame}
      isKeyboardAware
      onClose={(isClosable ?? !isBlocking) ? close : undefined}
      scrollable
      titleTx={title?.trim()}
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
