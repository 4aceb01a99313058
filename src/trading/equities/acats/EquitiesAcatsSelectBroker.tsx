/*
 * Opens the transfer by asking which broker the stocks come from. Without a stock account it shows
 * a way to apply for one; otherwise it lists the brokers, with a search field and an entry for
 * typing one in. A choice is written to equitiesAcatsState$, and then leads to the account form,
 * or to manual entry if the broker's number isn't known.
 */
import { Edit } from '@frontend/design-system-icons';
import {
  KeyboardAwareScreen,
  Layout,
  ListItem,
  matchesSearchTerm,
  Notification,
  QueryState,
  Screen,
  SearchInput,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { equitiesAcatsState$, useHasAcatsTransfers } from '@frontend/equities-acats';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { useIsEquitiesEnabled } from '../../../markets/markets';
import { type Broker, BrokerageIcon, useAcatsBrokerList } from '../../transactions';

import { useTranslation as useIntroTranslation } from '../intros/texts';
import { useEquitiesOnboarding } from '../useEquitiesOnboarding';
import { useLacksStockAccount } from '../useLacksStockAccount';
import { StepHeader } from './StepHeader';
import { TransferInPromoNotification } from './TransferInPromoNotification';
import { useTranslation } from './texts';

/** A link leads here without asking whether there is an account to move stocks into. */
function NoStockAccount() {
  const { t } = useTranslation();
  const { t: tIntro } = useIntroTranslation();
  const { startOnboarding } = useEquitiesOnboarding();
  const isOffered = useIsEquitiesEnabled().enabled;
  // The button appears only while startOnboarding is there; without it the message stands alone.
  // The body tells apart a customer who could apply from one to whom stocks aren't offered.
  return (
    <StateMessage
      action={
        startOnboarding && {
          text: t('EQUITIES.ACATS.NO_ACCOUNT.APPLY'),
          // Wrapped so that the press event isn't handed to startOnboarding as an argument.
          onPress: () => startOnboarding(),
        }
      }
      body={isOffered ? t('EQUITIES.ACATS.NO_ACCOUNT.BODY') : tIntro('STOCKS_INTRO.UNAVAILABLE')}
      size="screen"
      title={t('EQUITIES.ACATS.NO_ACCOUNT.TITLE')}
    />
  );
}

function Brokers() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EquitiesAcatsStack'>();
  const [term, setTerm] = useState('');
  // Puts the name in as a starting value for the manual form, or an empty one when the customer
  // chose to type it all. The number is cleared along with it, so that one from an earlier pick,
  // such as '0512', can't end up beside another broker's name.
  const enterBroker = (name: string) => {
    equitiesAcatsState$.set((form) => ({ ...form, brokerName: name, brokerNumber: '' }));
    navigation.navigate('EquitiesAcatsEnterBroker');
  };
  function pick({ name, number, account_number_example }: Broker) {
    // Without its number, nobody could be asked for the stocks.
    if (!number?.value) return enterBroker(name.value);
    // The number is known to be filled here, because the line above has returned otherwise. The
    // example number is replaced on each pick, with an empty string if the broker has none, so the
    // account form doesn't show the example of a broker picked before.
    equitiesAcatsState$.set((form) => ({
      ...form,
      accountNumberValidationPlaceholder: account_number_example?.value ?? '',
      brokerName: name.value,
      brokerNumber: number.value ?? '',
      isBrokerNumberManuallyEntered: false,
    }));
    navigation.navigate('EquitiesAcatsAccount');
  }
  // The entry for typing a broker stands outside QueryState, so it stays within reach while the
  // list loads, fails or has no match.
  return (
    <Layout gap={2}>
      <SearchInput
        onChange={setTerm}
        placeholder={t('EQUITIES.ACATS.BROKER.SEARCH')}
        value={term}
      />
      <QueryState name="Brokers" query={useAcatsBrokerList()}>
        {(brokers) => {
          // Filtering, the row's key and its label all read name.value without a check, so records
          // without a name have to be gone by the time the list gets here. The test with a
          // nameless broker holds this in place.
          const found = brokers.filter(({ name }) => matchesSearchTerm(name.value, term));
          if (found.length === 0) return <StateMessage body={t('EQUITIES.ACATS.BROKER.EMPTY')} />;
          return found.map((broker) => (
            <ListItem
              key={broker.name.value}
              icon={
                <BrokerageIcon
                  logoUrl={broker.logo?.value?.url}
                  name={broker.name.value}
                  size={40}
                />
              }
              onPress={() => pick(broker)}
              showNavigationHint
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>{broker.name.value}</ListItem.LeftPrimaryLabel>
              </ListItem.Left>
            </ListItem>
          ));
        }}
      </QueryState>
      <ListItem
        icon={<ListItem.CircleIcon icon={Edit} />}
        onPress={() => enterBroker('')}
        showNavigationHint
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{t('EQUITIES.ACATS.BROKER.MANUAL')}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel wrap>
            {t('EQUITIES.ACATS.BROKER.MANUAL_BODY')}
          </ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Layout>
  );
}

export function EquitiesAcatsSelectBroker() {
  const { t } = useTranslation();
  const lacksAccount = useLacksStockAccount();
  // A transfer already under way only brings up a warning; the brokers below it can still be
  // picked.
  const { hasAcatsTransfers } = useHasAcatsTransfers();
  // By default, the first tap outside a field with the keyboard open only closes the keyboard. The
  // 'handled' setting lets a tap on a broker count at once after a search.
  return (
    <KeyboardAwareScreen
      header={<StepHeader step={1} />}
      scrollable
      spacingHorizontal={5}
      testID="EquitiesAcatsSelectBroker"
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">
        {lacksAccount ? (
          <NoStockAccount />
        ) : (
          <Layout gap={5} spacingVertical={4}>
            <Text accessibilityRole="header" type="editorial4">
              {t('EQUITIES.ACATS.BROKER.TITLE')}
            </Text>
            {hasAcatsTransfers && (
              <Notification text={t('EQUITIES.ACATS.REVIEW.ERROR_running')} tone="warning" />
            )}
            <TransferInPromoNotification />
            <Brokers />
          </Layout>
        )}
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
