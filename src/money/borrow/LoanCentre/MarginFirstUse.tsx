/*
 * Shows a card on loan health until the customer confirms it, and keeps that answer in storage, so
 * the card stays away after later mounts too.
 */
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useTranslation } from './texts';

/**
 * The answer is stored under this name. Under another name the earlier answers wouldn't be found,
 * and the card would return.
 */
export const MARGIN_FTUE_COMPLETED_KEY = 'MARGIN_FTUE_COMPLETED';

const completed = defineStoredValue(MARGIN_FTUE_COMPLETED_KEY, {
  default: false,
  owner: 'customer',
});

/** Explains loan health to who has their first loan, until they have read it. */
export function MarginFirstUse() {
  const { t } = useTranslation();
  const [isCompleted, setIsCompleted] = useStoredValue(completed);
  if (isCompleted) return null;
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('LOAN_CENTRE.HEALTH.GOT_IT'),
          emphasis: 'medium',
          // The stored value drives the render, so setting it also takes the card away.
          onPress: () => setIsCompleted(true),
        },
      ]}
      direction="stacked"
      text={t('LOAN_CENTRE.HEALTH.BODY')}
      title={t('LOAN_CENTRE.HEALTH.TITLE')}
    />
  );
}
