/*
 * Confirms an Ivy deposit and takes the customer to their bank within the same submission. The
 * request creates the deposit, opens the bank's page, and afterwards reads the deposit's status,
 * which counts for more than how the page was left. Known endings keep the customer on this screen
 * with a notice. One request id, made on confirming, ties the creation, the status reads and the
 * unsettled transfer together.
 */
import { closePageWindow, openProviderPage } from '@frontend/linking';
import type {
  DirectFundingDepositRequest,
  FundingStatusEntry,
} from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import {
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import {
  type Confirmation,
  createConfirmationScreen,
  createDeposit,
  findDeposit,
  toDepositSuccess,
  toDepositVerdict,
  toReading,
  useFundingSubmit,
  useUnsettledTransfer,
} from '../Confirmation';
import { OtherMethodNotice } from '../shared';
import { useTranslation } from './texts';
import { useThemeAndLanguage } from './useThemeAndLanguage';

type Order = DirectFundingDepositRequest & { request_id: string };

/**
 * Serves as the type and as the runtime check at once, and each name is also the end of a text
 * key.
 */
const ENDINGS = ['blocked', 'left', 'refused'] as const;
type Ending = (typeof ENDINGS)[number];

const isEnding = (error: unknown): error is Ending => ENDINGS.some((each) => each === error);

/** Gives why the customer may not have approved; nothing where the page has their answer. */
const visitBank = (url: string): Promise<Ending | undefined> =>
  openProviderPage(url).then(
    (answer) => (answer ? undefined : 'left'),
    () => 'blocked',
  );

export function useIvyDisclaimerText() {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  return <Notification text={t('OneFunding.Ivy.ConfirmDisclaimer')} tone="neutral" />;
}

function useIvyConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const disclaimer = useIvyDisclaimerText();
  const look = useThemeAndLanguage(true);
  const { asset, name: method } = useFundingSelectedSDKMethod() ?? {};
  const [amount] = useFundingSDKState('inputAmount');
  // Undefined until asset, method and amount are all there; an empty amount counts as missing. The
  // button and handleConfirm both depend on it.
  const terms = asset && method && amount ? { asset, method, amount, payload: look } : undefined;
  const { submit, ...submission } = useFundingSubmit<Order, FundingStatusEntry>({
    ...useUnsettledTransfer('unsettledDeposit'),
    // The id is chosen on this side, so the deposit can be looked up even if the answer to its
    // creation is lost.
    referenceOf: (order) => order.request_id,
    readStatus: async (id) => toReading(await findDeposit(id), toDepositVerdict),
    toSuccess: toDepositSuccess,
    async request(order, secondFactor) {
      const visit = await createDeposit({ ...order, ...secondFactor })
        .then(async (made) => {
          // The answer may leave out where to approve it, which its status tells too.
          const url = made?.url ?? (await findDeposit(order.request_id))?.payment_url;
          // Without an address the window would stay open with nothing to show. The ending is then
          // undefined, and the status alone decides.
          if (!url) closePageWindow();
          return { ending: url ? await visitBank(url) : undefined };
        })
        .catch((error: unknown) => ({ error }));
      // Without the customer's approval nothing moves, also when the answer was lost.
      if ('error' in visit) return { status: 'failed', error: visit.error };
      // A failed read must not look like a refusal, so it becomes undefined and goes through
      // toDepositVerdict like a deposit that wasn't found.
      const entry = await findDeposit(order.request_id).catch(() => undefined);
      const verdict = toDepositVerdict(entry);
      // Checked before the visit's ending: a deposit that has failed reads as 'refused' even if
      // the customer also closed the page.
      if (verdict.status === 'failed') return { status: 'failed', error: 'refused' };
      // Needs a deposit that was really read and is still pending. With 'left' and a pending entry
      // the result is failed with 'left'; with 'left' and a succeeded entry the success stands;
      // with no entry the verdict is returned as it is.
      const isAbandoned = entry && verdict.status === 'pending' && visit.ending;
      return isAbandoned ? { status: 'failed', error: visit.ending } : verdict;
    },
    staysOn: isEnding,
    leadsOutside: true,
  });

  const { state } = submission;
  return {
    groupingMode: 'DepositConfirmationOverviewOneFunding',
    submission,
    canSubmit: terms !== undefined,
    // Each submission gets a new id. Reusing one would make findDeposit answer for the earlier
    // attempt.
    handleConfirm: () => terms && void submit({ ...terms, request_id: randomUUID() }),
    extraContent: disclaimer,
    notice:
      state.status === 'failed' &&
      isEnding(state.error) &&
      (state.error === 'refused' ? (
        <OtherMethodNotice text={t('OneFunding.Ivy.refused')} />
      ) : (
        <Notification text={t(`OneFunding.Ivy.${state.error}`)} tone="warning" />
      )),
  };
}

export const useFiatDepositIvyConfirmationScreen = createConfirmationScreen(useIvyConfirmation);
