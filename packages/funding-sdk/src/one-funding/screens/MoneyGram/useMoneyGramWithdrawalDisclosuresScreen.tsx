/*
 * Shows the terms of the transfer for the quote accepted in the review, and passes the same quote
 * id on when the customer agrees. It can be left forwards only while that quote still stands.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { BulletListItem } from './listItems';
import { useTranslation } from './texts';
import { useAcceptedMoneyGramQuote, useReviewAnew } from './useMoneyGramQuote';

const PREFIX = 'OneFunding.MoneyGram.Disclosures';
const DISCLOSURES = ['Cancel', 'Unclaimed', 'Errors', 'Sharing'] as const;

export function useMoneyGramWithdrawalDisclosuresScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const { quote, hasLapsed, acceptedQuoteId, total, collected } = useAcceptedMoneyGramQuote();
  // While quote A is being renewed there is no quote, so the button is disabled but the screen
  // stays. Once B arrives, or the request fails, the accepted quote has lapsed and the flow is
  // sent EXPIRED.
  useReviewAnew(hasLapsed);
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t(`${PREFIX}.Title`),
    bodyMiddleContent: (
      <Layout gap={5}>
        {total && collected && (
          <Text type="body2">{t(`${PREFIX}.Intro`, { total, amount: collected })}</Text>
        )}
        {DISCLOSURES.map((disclosure) => (
          <BulletListItem key={disclosure}>{t(`${PREFIX}.${disclosure}`)}</BulletListItem>
        ))}
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        disabled={!quote}
        onPress={() => send({ type: 'NEXT', routeParams: { acceptedQuoteId } })}
        text={t(`${PREFIX}.Agree`)}
      />
    ),
  };
}
