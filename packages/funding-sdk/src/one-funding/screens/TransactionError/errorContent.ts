import { CreditCard, Warning } from '@frontend/design-system-icons';
import { isZwebRequestError } from '@frontend/zweb-request';
import { FundingMode, type FundingSDKIcon } from '../../../core/constants';
import type { TranslateExists, TranslateFn } from '../../../core/types';
import {
  getFirstZwebError,
  getZwebTraceId,
  mapZwebErrorToReadableMessage,
  WorldPayError,
} from '../../../core/utils';

const PREFIX = 'OneFunding.FundingTransactionError';

export interface ErrorContent {
  icon?: FundingSDKIcon;
  bodyTitle: string;
  bodyMessage: string;
  /** Nothing is gained by going back to the step that failed. */
  hideBackButton?: boolean;
  /** The card, account or address was removed meanwhile, perhaps on another device. */
  isGone?: boolean;
}

const circled = (vdsIcon: typeof Warning): FundingSDKIcon => ({
  type: 'VDSIcon',
  vdsIcon,
  tone: 'negative',
  circle: true,
});

/** Only the backend's own refusal shows that nothing has happened; a failing server doesn't. */
const getRefusal = (error: unknown) =>
  isZwebRequestError(error) && (error.response?.status ?? 0) < 500
    ? getFirstZwebError(error)
    : undefined;

export function getErrorContent(
  error: unknown,
  { mode, isStart = false }: { mode: FundingMode; isStart?: boolean },
  { t, exists }: { t: TranslateFn; exists: TranslateExists },
): ErrorContent {
  const refusal = getRefusal(error);
  const traceId = getZwebTraceId(error);
  const withReference = (message: string | undefined) =>
    [message, traceId && t(`${PREFIX}.Reference`, { traceId })].filter(Boolean).join('\n\n');

  const isLocked = refusal?.type === 'User Locked';
  const isGone =
    refusal?.field === 'card_id' || /^Unknown .*(address|account)$/.test(refusal?.type ?? '');
  // Of a flow that can't begin, only a list was refused.
  if (!refusal || (isStart && !isLocked)) {
    const isCard = error instanceof WorldPayError;
    const kind = isCard ? 'Card' : isStart ? 'Start' : 'Unknown';
    return {
      icon: circled(isCard ? CreditCard : Warning),
      bodyTitle: t(`${PREFIX}.${kind}.Title`),
      bodyMessage: withReference(t(`${PREFIX}.${kind}.Message`)),
    };
  }
  return {
    icon: circled(Warning),
    bodyTitle: t(isStart ? `${PREFIX}.Start.Title` : `${PREFIX}.Refused.${mode}`),
    bodyMessage: withReference(
      mode === FundingMode.Withdraw
        ? mapZwebErrorToReadableMessage(t, exists, refusal, mode)
        : t(`${PREFIX}.Zweb.Deposit.${isGone ? 'Gone' : 'Generic'}`),
    ),
    hideBackButton: isLocked,
    isGone,
  };
}
