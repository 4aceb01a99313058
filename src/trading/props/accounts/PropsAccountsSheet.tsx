/*
 * Lists the customer's accounts as a radio group and stores the id of the one that is pressed.
 * That stored value is shared with the sheet for buying a challenge, which writes it after a
 * purchase, so both lead to the same choice. A further button leaves for that sheet.
 */
import { Plus } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Layout,
  ListItem,
  QueryState,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import {
  deriveAccountState,
  pickActiveAccount,
  useListAscendoAccounts,
} from '@frontend/props-trading';
import { useStoredValue } from '@frontend/storage';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';

import { AccountStateBadge } from '../PnlBar/AnimatedBadge';
import { useTranslation } from '../texts';
import { chosenPropAccount } from './chosenAccount';

interface AccountRowProps {
  account: PropAccount;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The plan's name goes with the starting balance in whole dollars, and the current equity stands
 * below with cents. The badge shows a state derived from the account on each render, so none is
 * kept here.
 */
function AccountRow({ account, isChosen, onPress }: AccountRowProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter('USD', { decimals: 0 });
  const formatEquity = useAssetFormatter('USD', { decimals: 2, isOwn: true });
  const balance = format(account.starting_balance);
  return (
    <ListItem onPress={onPress} selected={isChosen} verticalPaddingSize="md">
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>
          {t('PROPS.ACCOUNT.PLAN', { plan: account.plan_name, balance })}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{formatEquity(account.equity)}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <AccountStateBadge state={deriveAccountState(account)} />
    </ListItem>
  );
}

/** Switches between the accounts of the customer, also those that have ended. */
export function PropsAccountsSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const query = useListAscendoAccounts();
  // The stored id is null until a choice is made, and nothing here checks that it still belongs to
  // a listed account. Which account counts as shown is left to pickActiveAccount.
  const [chosen, choose] = useStoredValue(chosenPropAccount);
  return (
    <BottomSheet isScreensPanel scrollable title={t('PROPS.ACCOUNT.CHOOSE')}>
      <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING} testID="PropsAccountsSheet">
        <QueryState
          empty={{ body: t('PROPS.ACCOUNT.EMPTY') }}
          name="PropsAccountsSheet"
          query={query}
        >
          {(accounts) => {
            // Rows are compared with this by object identity, so a row is marked only if the
            // result is an element of this same array.
            const shown = pickActiveAccount(accounts, chosen);
            // The copy made by toReversed leaves the query's own array as it is, where reverse
            // would reorder it in place for other readers. Accounts a, b, c appear as c, b, a.
            return (
              <Layout accessibilityRole="radiogroup">
                {accounts.toReversed().map((account) => (
                  <AccountRow
                    account={account}
                    isChosen={account === shown}
                    key={account.account_id}
                    onPress={() => {
                      // The choice is stored before the sheet closes. Pressing the account that is
                      // already marked stores the same id again and closes as well.
                      choose(account.account_id);
                      navigation.goBack();
                    }}
                  />
                ))}
              </Layout>
            );
          }}
        </QueryState>
        <Button
          emphasis="medium"
          iconStart={Plus}
          onPress={() => closeThen(() => navigation.navigate('PropsPlansSheet'))}
          size="xxl"
          text={t('PROPS.ACCOUNT.START_ANOTHER')}
        />
      </Layout>
    </BottomSheet>
  );
}
