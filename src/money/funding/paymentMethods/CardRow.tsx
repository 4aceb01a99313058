/*
 * Draws a saved card as a row with its masked number, limit and expiry, and beside it a control
 * that removes it. Removal goes through the app's lock, then a question, then the request, and
 * ends in a toast that tells the outcome. The row copes with cards whose details are partly
 * missing.
 */
import type { AccountMethod } from '@frontend/cts-core';
import { useIsNarrow } from '@frontend/design-system-core';
import { Trash } from '@frontend/design-system-icons';
import {
  Badge,
  IconButton,
  Layout,
  ListItem,
  showAlert,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useUnlessLocked } from '../../../customer/security';
import { maskNumber, Row, usePaymentMethodName } from '../../../trading/trade';

import { useTranslation } from './texts';
import { useDeleteCard } from './useDeleteCard';

/**
 * The base of two keys: '_LIMITED' is added for a card that has a limit.
 */
const LABEL = 'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_CARD_LABEL';

/**
 * Keeps the last two digits: 2031 gives '31', and month 5 gives '05'.
 */
const twoDigits = (number: number) => String(number % 100).padStart(2, '0');

function DeleteControl({ card }: { card: AccountMethod<'creditCard'> }) {
  const { t } = useTranslation();
  const name = usePaymentMethodName(card) ?? '';
  const unlessLocked = useUnlessLocked();
  // The outcome is part of the text's key, so each outcome needs its text. 'UNKNOWN' has a shared
  // one instead, since the card may or may not be gone; its tone is negative, as for all but
  // 'DONE'.
  const { deleteCard, isDeleting, isLoading } = useDeleteCard(card.account_id, (outcome) =>
    ToastService.show({
      tone: outcome === 'DONE' ? 'positive' : 'negative',
      text:
        outcome === 'UNKNOWN'
          ? t('COMMON.OUTCOME_UNKNOWN')
          : t(`FUNDING.METHODS.REMOVE.${outcome}`, { name }),
    }),
  );
  // Nothing is deleted by the press itself: the request starts from the destructive button alone.
  const ask = () =>
    showAlert({
      title: t('FUNDING.METHODS.REMOVE.TITLE', { name }),
      body: t('FUNDING.METHODS.REMOVE.BODY'),
      buttons: [
        { text: t('COMMON.CANCEL'), style: 'cancel' },
        {
          text: t('FUNDING.METHODS.REMOVE.CONFIRM'),
          style: 'destructive',
          onPress: deleteCard,
        },
      ],
    });
  return (
    <IconButton
      accessibilityLabel={t('FUNDING.METHODS.REMOVE.LABEL', { name })}
      disabled={isLoading}
      emphasis="none"
      icon={Trash}
      loading={isDeleting}
      onPress={unlessLocked(ask)}
      size="sm"
      tone="neutral"
    />
  );
}

export function CardRow({ card }: { card: AccountMethod<'creditCard'> }) {
  const { t } = useTranslation();
  const { card_type, last_four_digits, expiration, expired, max, asset } = card;
  // Round limits go without cents, which would cost the card's number its place.
  const isRound = Number.isInteger(Number(max));
  // A max of '500' is shown without decimals and '500.50' with the usual ones. A missing max
  // becomes NaN, which isn't an integer, and so takes the usual format too.
  const limit = useFormattedAsset(max, asset, isRound ? { decimals: 0 } : undefined);
  // Stays empty when no expiry is known, which drops both the expiry line and the composed label.
  const expiry = expiration && {
    month: twoDigits(expiration.month),
    year: twoDigits(expiration.year),
  };
  // Compared with undefined, so that a limit of zero is still shown.
  const hasLimit = max !== undefined;
  const fullName = usePaymentMethodName(card);
  // Its words would leave a narrow screen no room for the card's number.
  const isNarrow = useIsNarrow();
  // An expired card shows its badge in place of limit and expiry, yet can still be removed.
  return (
    <Layout align="center" gap={4} horizontal>
      <Layout flex>
        <Row
          // Where a part of it isn't told, the row is read as it is written.
          accessibilityLabel={
            card_type && last_four_digits && expiry
              ? t(hasLimit ? `${LABEL}_LIMITED` : LABEL, {
                  cardType: card_type,
                  lastFourDigits: last_four_digits,
                  limit: `${max} ${asset}`,
                  ...expiry,
                })
              : undefined
          }
          detail={maskNumber(last_four_digits)}
          method={card}
          name={card_type ?? fullName}
        >
          {expired ? (
            <Badge text={t('FUNDING.METHODS.CARD.EXPIRED')} tone="negative" />
          ) : (
            <>
              {hasLimit && (
                <ListItem.RightPrimaryLabel>
                  {isNarrow ? limit : t('FUNDING.METHODS.CARD.LIMIT', { limit })}
                </ListItem.RightPrimaryLabel>
              )}
              {expiry && (
                <ListItem.SecondaryLabel>
                  {t('FUNDING.METHODS.CARD.EXPIRY', expiry)}
                </ListItem.SecondaryLabel>
              )}
            </>
          )}
        </Row>
      </Layout>
      <DeleteControl card={card} />
    </Layout>
  );
}
