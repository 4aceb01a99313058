/*
 * Builds the two screens that end a request for an address approval: one says that the approval is
 * pending, the other that an e-mail with a link has been sent. Both hand a title and a description
 * to useApprovalResultScreenProps, which adds the mail icon, the layout and the closing button.
 * They only inform: neither asks for a status or sends the request.
 */
import { Mail } from '@frontend/design-system-icons';
import type { ReactNode } from 'react';
import type { FundingSDKIcon } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { truncateEmail } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { useAccountSettings } from '../../data/queryGate/useIsFundingQueriesEnabled';
import {
  Body,
  InfoContentLayout,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { Trans, useTranslation } from './texts';

const APPROVAL_ICON: FundingSDKIcon = { type: 'VDSIcon', vdsIcon: Mail, size: 'xl', circle: true };

/**
 * The description is a node and not a string, because one of the screens has markup inside its
 * text. The title is plain and gets its heading style here.
 */
export function useApprovalResultScreenProps({
  title,
  description,
}: {
  title: string;
  description: ReactNode;
}): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKIcon, Text } = useOneFundingDepComponents();
  const { onClose } = useOneFundingScreenCommonCallbacks();
  // The button below sends CLOSE to the flow, while the screen's own onClose comes from the common
  // callbacks.
  const send = useOneFundingSend();
  return {
    hasInputs: false,
    variant: 'centered-info',
    onClose,
    bodyMiddleContent: (
      <InfoContentLayout>
        <SDKIcon icon={APPROVAL_ICON} size="xxl" />
        <Text textAlign="center" type="heading5">
          {title}
        </Text>
        {description}
      </InfoContentLayout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        emphasis="high"
        onPress={() => send({ type: 'CLOSE' })}
        size="lg"
        text={t('Common.General.Close')}
        tone="primary"
      />
    ),
  };
}

export function useWithdrawalAddressPendingApprovalScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  return useApprovalResultScreenProps({
    title: t('OneFunding.ApprovalRequest.PendingApprovalTitle'),
    description: (
      <Text textAlign="center" tone="neutral" type="body2">
        {t('OneFunding.ApprovalRequest.PendingApprovalDescription')}
      </Text>
    ),
  });
}

export function useApprovalRequestEmailConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  // Shortened for display; the full address doesn't reach the text.
  const emailAddress = truncateEmail(useAccountSettings().data?.email ?? '');
  // Written without children, since Trans fills it with the translated text. One element can serve
  // for two tags, as both paragraphs look the same. The names in components have to match the tags
  // in the translation.
  const paragraph = <Text textAlign="center" tone="neutral" type="body2" />;
  return useApprovalResultScreenProps({
    title: t('OneFunding.FundingInputForm.EmailConfirmation.ConfirmAddressViaEmail'),
    description: (
      <Trans
        components={{
          A: paragraph,
          B: paragraph,
          EmailWrapper: <Text tone="primary" type="body2" />,
        }}
        i18nKey="OneFunding.FundingInputForm.EmailConfirmation.WeHaveSentAnEmailWithLinkExpiringInOneHour"
        values={{ emailAddress }}
      />
    ),
  });
}
