/*
 * Shows the card hub: a preview, then either the first card's details and payments or a text about
 * having none. VorlanCardHub reads the card list and hands the card to Facts, while Use leads to
 * the pay app and Payments loads its own rows. The button at the bottom follows the same list,
 * adding money with a card and starting the onboarding without one. The style of the preview comes
 * from device storage, not from the card.
 */
import { quoteSelector } from '@frontend/app-core';
import {
  Button,
  Container,
  InfoContent,
  Layout,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useRereadWhileShown } from '@frontend/hooks';
import { usePaginatedTransactionsV2ListData } from '@frontend/portfolio-sdk';
import { useStoredValue } from '@frontend/storage';
import { type Qard, useGetQardLimits, useGetUserQards } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../base/navigation';
import { DetailItem } from '../../components/DetailItem';
import { TransactionItem, useOpenReceipt } from '../../trading/transactions';
import { useLocalizedFunding } from '../funding';
import { PAY_SCHEME, useOpenBixo } from '../pay';

import { chosenStyle } from './cardStyles';
import { VorlanCardPreview } from './preview/VorlanCardPreview';
import { useTranslation } from './texts';
import { useCardWidth } from './useCardWidth';
import { useVorlanCardEntrypoint } from './useVorlanCardEntrypoint';

/**
 * Sent as the page size, so a page asks for at most five payments.
 */
const ROWS = 5;

/**
 * Each row depends on its own data, so a card without digits or expiration has fewer rows instead
 * of blank ones.
 */
function Facts({ card }: { card: Qard }) {
  const { t } = useTranslation();
  const { data: limits, refetch } = useGetQardLimits();
  // Rereads the limits while the hub is in view, as a payment changes what was spent. With
  // cancelRefetch: false a request already under way is left running instead of being started
  // over.
  useRereadWhileShown(() => refetch({ cancelRefetch: false }));
  const quote = useSelector(quoteSelector);
  // The limits bring their own currency. The quote currency fills in until they have loaded, since
  // the formatter hooks must run on every render and cannot wait for the data.
  const format = useAssetFormatter(limits?.currency ?? quote);
  const formatOwn = useAssetFormatter(limits?.currency ?? quote, { isOwn: true });
  // Month 3 of 2029 is shown as 03/29: the month is padded to two digits and the year is taken
  // modulo 100.
  const { last_four_digits: digits, expiration } = card;
  // The empty object lets the amounts be read before the limits arrive; both are then undefined
  // and the spending row stays out.
  const { daily_spending_spent: spent, daily_spending_limit: limit } = limits ?? {};
  return (
    <Container horizontalPaddingSize="md" verticalPaddingSize="none">
      {digits && <DetailItem label={t('VORLAN_CARD.HUB.NUMBER')} value={`•••• ${digits}`} />}
      {expiration && (
        <DetailItem
          label={t('VORLAN_CARD.HUB.EXPIRES')}
          value={`${String(expiration.month).padStart(2, '0')}/${expiration.year % 100}`}
        />
      )}
      {spent && limit && (
        <DetailItem
          label={t('VORLAN_CARD.HUB.SPENT_TODAY')}
          value={t('VORLAN_CARD.HUB.SPENT_TODAY_VALUE', {
            spent: formatOwn(spent),
            limit: format(limit),
          })}
        />
      )}
    </Container>
  );
}

/** No operation gives the whole number: only the pay app has it. */
function Use() {
  const { t } = useTranslation();
  // Goes through the migration panel first when the pay app is missing or has not been explained
  // yet. The button passes PAY_SCHEME as the link, so a device that cannot open it is sent to the
  // store.
  const openBixo = useOpenBixo();
  return (
    <Layout align="start" gap={3}>
      <Text accessibilityRole="header" type="heading5">
        {t('VORLAN_CARD.HUB.USE.TITLE')}
      </Text>
      <Text tone="neutral" type="body2">
        {t('VORLAN_CARD.HUB.USE.BODY')}
      </Text>
      <Button
        emphasis="medium"
        onPress={() => void openBixo(PAY_SCHEME)}
        size="md"
        text={t('VORLAN_CARD.HUB.USE.CTA')}
      />
    </Layout>
  );
}

function Payments() {
  const { t } = useTranslation();
  const openReceipt = useOpenReceipt();
  const quote = useSelector(quoteSelector);
  // Data is split from the other query fields because QueryState gets it back without its empty
  // entries: flatMap turns [a, undefined, b] into [a, b]. Data that has not loaded stays undefined
  // and is not mistaken for an empty list.
  const { data, ...query } = usePaginatedTransactionsV2ListData({
    params: { quote, types: ['bixo_card'], page_size: ROWS },
  });
  useRereadWhileShown(() => query.refetch({ cancelRefetch: false }));
  return (
    <Layout gap={3}>
      <Text accessibilityRole="header" type="heading5">
        {t('VORLAN_CARD.HUB.PAYMENTS')}
      </Text>
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        <QueryState
          empty={{
            title: t('VORLAN_CARD.HUB.EMPTY.TITLE'),
            body: t('VORLAN_CARD.HUB.EMPTY.BODY'),
          }}
          name="Card payments"
          query={{ ...query, data: data?.flatMap((row) => row ?? []) }}
        >
          {(rows) =>
            rows.map((transaction) => (
              <TransactionItem
                key={`${transaction.refId} ${transaction.time}`}
                openReceipt={openReceipt}
                transaction={transaction}
                type="asset"
              />
            ))
          }
        </QueryState>
      </Container>
    </Layout>
  );
}

/** The customer's card, what it may spend, and what it has paid. */
export function VorlanCardHub() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { startLocalizedFunding } = useLocalizedFunding();
  const cards = useGetUserQards();
  const width = useCardWidth();
  const [selectedStyle] = useStoredValue(chosenStyle);
  // A hidden entrypoint is taken to mean that no card can be ordered, which changes both the text
  // and the button below.
  const canOrder = useVorlanCardEntrypoint() !== 'hidden';
  // Middle part of the text keys: HUB.NO_CARD gives VORLAN_CARD.HUB.NO_CARD.TITLE and its BODY.
  const without = canOrder ? 'HUB.NO_CARD' : 'ONBOARDING.BLOCKED.UNAVAILABLE';
  // A card gives the funding button and no card the order button; when ordering is not possible
  // either, onPress is undefined and the footer disappears. A list that has not loaded also lands
  // in the second branch, which is why the footer checks cards.data before it shows anything.
  const action = cards.data?.cards.length
    ? { text: t('VORLAN_CARD.HUB.ADD_MONEY'), onPress: startLocalizedFunding }
    : {
        text: t('VORLAN_CARD.HUB.NO_CARD.CTA'),
        onPress: canOrder ? () => navigation.navigate('VorlanCardOnboarding') : undefined,
      };
  return (
    <Screen
      footer={
        cards.data &&
        action.onPress && (
          <Button onPress={() => action.onPress?.()} size="xxl" spacing={5} text={action.text} />
        )
      }
      header={<Screen.NavBar onBack={navigation.goBack} title={t('VORLAN_CARD.HUB.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="VorlanCardHub"
    >
      <Screen.ScrollView>
        <QueryState name="Cards" query={{ ...cards, data: cards.data?.cards }} size="screen">
          {([card]) => (
            <Layout gap={7} spacingVertical={5}>
              <Layout align="center">
                <VorlanCardPreview
                  lastDigits={card?.last_four_digits}
                  selectedStyle={selectedStyle}
                  width={width}
                />
              </Layout>
              {card ? (
                <>
                  <Use />
                  <Facts card={card} />
                  <Payments />
                </>
              ) : (
                <InfoContent
                  align="center"
                  body={t(`VORLAN_CARD.${without}.BODY`)}
                  title={t(`VORLAN_CARD.${without}.TITLE`)}
                />
              )}
            </Layout>
          )}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
