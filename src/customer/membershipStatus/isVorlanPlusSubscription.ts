/** Whether a transaction is a payment of the paid membership. */
export const isVorlanPlusSubscription = ({
  type,
  spendSubtype,
}: {
  type: string;
  spendSubtype?: string;
}) =>
  type === 'subscription' &&
  (spendSubtype === 'vorlan_plus_annual' || spendSubtype === 'vorlan_plus_monthly');
