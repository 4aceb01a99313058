/*
 * Lists the scheduled buys of a bundle as cards, with a button below for setting up another.
 * Without any, or while they load, a single card takes their place and invites to a first one.
 * That card and the button start the same new order, of the type "time" and with the bundle
 * already chosen, whereas the card of an existing plan opens its details.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { Repeat } from '@frontend/design-system-icons';
import { Button, CircleIcon } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../base/navigation';
import { useOrderCreation } from '../../assetView';
import { useOrderDescription } from '../../trade';

import { useTranslation } from '../texts';
import { OrderTabCard } from './OrderTabCard';

/**
 * Made once at module level, as the plan cards and the inviting card show the same image.
 */
const IMAGE = <CircleIcon emphasis="low" icon={Repeat} tone="brand" />;

function PlanCard({ action }: { action: SanitizedScheduledAction }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The amount becomes the title, and the wording of the interval goes to the badge or the
  // description.
  const { amount, when } = useOrderDescription(action);
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { status, nextOccurrence } = action;
  // An active plan without a next date falls back to its interval.
  const next = nextOccurrence
    ? t('BUNDLES.ORDERS.NEXT', { date: formatDate({ unixTimestamp: nextOccurrence }) })
    : when;
  // Any status other than "active" reads as paused, even if a next date is set. The badge compares
  // its text with this result to avoid saying the interval twice: an active plan with a date shows
  // "Next buy on …" and the interval as badge, one without a date shows the interval alone.
  const description = status === 'active' ? next : t('BUNDLES.ORDERS.PAUSED');
  return (
    <OrderTabCard
      badgeText={description === when ? undefined : when}
      description={description}
      imageElement={IMAGE}
      onPress={() => navigation.navigate('ActionDetails', { action })}
      title={amount}
    />
  );
}

/** The regular buys of a bundle, and the way to another. */
export function RecurringBuyCard({
  actions,
  isLoading,
  asset,
}: {
  actions: readonly SanitizedScheduledAction[];
  isLoading: boolean;
  asset: ReferenceBundle;
}) {
  const { t } = useTranslation();
  // The loaded bundle goes along as data, beside the code and class that identify it.
  const bundle = { asset: asset.asset, asset_class: 'bundle', data: asset };
  // The empty default gives onPress a function when the hook returns no createNewOrder.
  const { createNewOrder = () => {} } = useOrderCreation('time', bundle);
  // While loading, the texts of the inviting card serve under the skeletons, and isLoading keeps
  // it from being pressed.
  if (isLoading || actions.length === 0) {
    return (
      <OrderTabCard
        description={t('BUNDLES.ORDERS.NONE.BODY')}
        imageElement={IMAGE}
        isLoading={isLoading}
        onPress={createNewOrder}
        title={t('BUNDLES.ORDERS.NONE.TITLE')}
      />
    );
  }
  return (
    <>
      {actions.map((action) => (
        <PlanCard key={action.id} action={action} />
      ))}
      <Button
        emphasis="medium"
        iconStart={Repeat}
        onPress={createNewOrder}
        size="lg"
        text={t('BUNDLES.ORDERS.ANOTHER')}
      />
    </>
  );
}
