/*
 * Offers a switch for recurring deposits that leads to an explaining sheet. A change turns the
 * switch on, reports the click with the name of the current route, and opens the sheet through the
 * kit's navigation. The sheet is a route of its own and shares no state with the switch, which
 * therefore resets itself when its screen is seen again.
 */
import { Repeat } from '@frontend/design-system-icons';
import { InfoSheet, Layout, Switch, Text } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useKitNavigation } from '../routes';
import { useTranslation } from '../texts';

/** Only measures the interest: the switch is on while its sheet is open, and sets nothing up. */
export function RecurringDepositFakeDoor() {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const { name } = useRoute();
  const [isOn, setIsOn] = useState(false);
  // Without this the switch would still be on after the sheet is closed.
  useVisibleEffect(() => setIsOn(false), []);

  // The new value from the switch is ignored: a change can only turn it on.
  function announce() {
    setIsOn(true);
    // Not awaited, so that slow tracking can't hold up the sheet.
    void trackingPlan.elementClicked({
      displayedIn: name,
      elementId: 'funding-recurring-deposit-toggle',
      type: 'Button',
    });
    // Waiting for a frame lets the switch be drawn as on before the sheet comes over it.
    requestAnimationFrame(() => navigation.navigate('_RecurringDepositFakeDoorBottomSheet'));
  }

  return (
    <Layout align="center" gap={4} horizontal justify="between">
      <Text tone="neutral">{t('FUNDING.RECURRING_DEPOSIT_FAKE_DOOR.TOGGLE_LABEL')}</Text>
      <Switch
        accessibilityHint={t('FUNDING.RECURRING_DEPOSIT_FAKE_DOOR.TOGGLE_HINT')}
        accessibilityLabel={t('FUNDING.RECURRING_DEPOSIT_FAKE_DOOR.TOGGLE_A11Y_LABEL')}
        onChange={announce}
        selected={isOn}
        size="lg"
      />
    </Layout>
  );
}

export function RecurringDepositFakeDoorBottomSheet() {
  const { t } = useTranslation();
  return (
    <InfoSheet
      body={t('FUNDING.RECURRING_DEPOSIT_FAKE_DOOR.SHEET.DESCRIPTION')}
      closeText={t('FUNDING.RECURRING_DEPOSIT_FAKE_DOOR.SHEET.CTA')}
      icon={Repeat}
      title={t('FUNDING.RECURRING_DEPOSIT_FAKE_DOOR.SHEET.TITLE')}
    />
  );
}
