/*
 * Chooses what a customer sees from a polled list of accounts. One account is picked from the
 * stored choice or the one last shown, and its derived state selects the screen. A loaded list
 * without an account to show leads to the landing screen, and before there is data the query's own
 * state is drawn. Other screens switch accounts by writing chosenPropAccount, without navigating.
 */
import { QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleInterval } from '@frontend/hooks';
import {
  defaultRetry,
  deriveAccountState,
  type PropAccountState,
  pickActiveAccount,
  useListAscendoAccounts,
} from '@frontend/props-trading';
import { useStoredValue } from '@frontend/storage';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { chosenPropAccount } from '../accounts/chosenAccount';
import { useTranslation } from '../texts';
import { PropsChallengeFailedScreen } from './PropsChallengeFailedScreen';
import { PropsChallengePassedScreen } from './PropsChallengePassedScreen';
import {
  PropsChallengeTradingScreen,
  PropsFundedTradingScreen,
} from './PropsChallengeTradingScreen';
import { PropsLandingScreen } from './PropsLandingScreen';
import { type BackNavigation, PropsNavBar } from './PropsNavBar';

/** Soon enough to see a challenge end. */
const REREAD_MS = 5000;

/**
 * The Record type demands a screen for each state, so a new state fails to compile until it has
 * one.
 */
const SCREENS: Record<
  PropAccountState,
  ComponentType<{ navigation: BackNavigation; account: PropAccount }>
> = {
  challenge_failed: PropsChallengeFailedScreen,
  challenge_passed: PropsChallengePassedScreen,
  funded: PropsFundedTradingScreen,
  in_evaluation: PropsChallengeTradingScreen,
};

/**
 * Until another is chosen, it stays with the one that was shown, so that its end is seen. The next
 * visit begins with one that goes on.
 */
function useShownAccount(accounts: readonly PropAccount[] = []) {
  const [chosen, choose] = useStoredValue(chosenPropAccount);
  const [shownId, setShownId] = useState<string>();
  // A stored id counts only if the list holds it. With b chosen and just a listed, the shown id is
  // used; once a refetch brings b, the screen switches.
  const isListed = accounts.some(({ account_id }) => account_id === chosen);
  const account = pickActiveAccount(accounts, isListed ? chosen : shownId);
  // Setting state while rendering is allowed here because the comparison stops it: the next pass
  // finds equal ids.
  if (account && account.account_id !== shownId) setShownId(account.account_id);
  const forgetEnded = useEffectEvent(() => {
    if (!account) return;
    const isOver = deriveAccountState(account) === 'challenge_failed' || account.funded_account_id;
    if (isOver) choose(null);
  });
  // Runs on unmount alone. The effect event reads the latest account, where a plain closure would
  // keep that of the first render.
  useEffect(() => () => forgetEnded(), []);
  return account;
}

/** The customer's prop account in whichever state it is, or the way to a first one. */
export function PropsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const query = useListAscendoAccounts({ options: { retry: defaultRetry } });
  useVisibleInterval(() => void query.refetch(), REREAD_MS);
  const account = useShownAccount(query.data);
  if (account) {
    const Shown = SCREENS[deriveAccountState(account)];
    // Challenge and funded accounts share one component, so without the key its state would carry
    // over from one account to another.
    return <Shown account={account} key={account.account_id} navigation={navigation} />;
  }
  // An empty array is truthy, so a customer without accounts arrives here and not at the loading
  // state.
  if (query.data) return <PropsLandingScreen navigation={navigation} />;
  return (
    <Screen
      header={<PropsNavBar navigation={navigation} title={t('PROPS.ACCOUNT.CHALLENGE')} />}
      spacingHorizontal={5}
      testID="PropsScreen"
    >
      <QueryState name="PropsScreen" query={query} size="screen">
        {() => null}
      </QueryState>
    </Screen>
  );
}
