/*
 * Builds the props of two screens that ask for no input: the message that an address has been
 * verified, and an explanation of the travel rule. The first sends NEXT from its button and
 * invalidates the portfolio operations when it unmounts, so that happens whichever way the
 * customer leaves. The second sends no event itself and just leads back.
 */
import { Check } from '@frontend/design-system-icons';
import { useUnmount } from '@frontend/hooks';
import { portfolioKeys } from '@frontend/money-action';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useFundingSDKState, useOneFundingDepComponents } from '../../context';
import {
  Body,
  InfoMessage,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useTranslation } from './texts';

const VERIFIED_ICON = { type: 'VDSIcon', vdsIcon: Check, tone: 'positive', circle: true } as const;

export function useTravelRuleAddressOwnershipVerifiedScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { onClose } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const queryClient = useQueryClient();
  // With no mode in the state the screen speaks of a withdrawal: Text_withdraw over a Continue
  // button. In deposit mode it shows Text_deposit and Done instead.
  const [mode = FundingMode.Withdraw] = useFundingSDKState('mode');
  // A held deposit has been released, or a test deposit has come.
  useUnmount(() => void invalidateOperations(queryClient, portfolioKeys()));
  return {
    hasInputs: false,
    variant: 'centered-info',
    onClose,
    bodyMiddleContent: (
      <InfoMessage
        icon={VERIFIED_ICON}
        text={t(`OneFunding.TravelRule.Verified.Text_${mode}`)}
        title={t('OneFunding.TravelRule.Verified.Title')}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButton
        onPress={() => send({ type: 'NEXT' })}
        text={t(
          `OneFunding.TravelRule.Common.${mode === FundingMode.Deposit ? 'Done' : 'Continue'}`,
        )}
      />
    ),
  };
}

/**
 * The bottom button and the back control share onBack, so the two can't come to lead to different
 * places.
 */
export function useTravelRuleRegulationsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  return {
    hasInputs: false,
    title: t('OneFunding.TravelRule.Regulations.Title'),
    onBack,
    bodyMiddleContent: (
      <Text tone="neutral" type="body2">
        {t('OneFunding.TravelRule.Regulations.Text')}
      </Text>
    ),
    bodyBottomContent: <Body.BottomButton onPress={onBack} text={t('COMMON.GOT_IT')} />,
  };
}
