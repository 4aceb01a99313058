/*
 * Draws the menus for language, currency, number format, appearance and haptics, then the tools
 * for beta features, sockets and updates, and last the testers' switches. Current values come from
 * the store and are shown beside their entries, so a change made in a sheet appears here without
 * being passed back. Entries that depend on a condition stay in the list and get a falsy open
 * instead of a function, while the haptics row and the testers' container are left out altogether.
 */
import { numberFormatSettingSelector, quoteSelector } from '@frontend/app-core';
import {
  Calculator,
  Coins,
  Download,
  Globe,
  Haptic,
  Rocket,
  ThemeAuto,
  Wifi,
} from '@frontend/design-system-icons';
import { Container, canPlayHaptics, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS,
  isNumberFormatSetting,
} from '@frontend/monorepo-intl-legacy';
import { useSelector } from 'react-redux';
import { useBetaTestingActions, useBetaTestingEnabled } from '../../../base/betaTesting';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { useIsOtaUpdatesEligible } from '../../../base/updates';
import { allFiatAssetsSelector, useHapticFeedback } from '../../../markets/markets';

import { AccountListItem } from '../AccountListItem';
import { AccountMenu } from '../AccountMenu';
import { AppearanceControl } from '../AppearanceControl';
import { QuickLanguageSwitchPreferenceListItem } from '../language/QuickLanguageSwitchPreferenceListItem';
import { useSelectLanguage } from '../language/useSelectLanguage';
import { hasText, useTranslation } from '../texts';
import { ForceRtlLayoutPreferenceListItem } from './ForceRtlLayoutPreferenceListItem';

/**
 * Turns the stored setting into the text shown in the menu. A setting that is not one of the known
 * formats has no label, so it is shown as it is stored. Known labels are translated only if they
 * are keys, as in NumberFormatSheet.
 */
function useNumberFormatLabel(): string {
  const { t } = useTranslation();
  const setting = useSelector(numberFormatSettingSelector);
  const label = isNumberFormatSetting(setting)
    ? AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS[setting]
    : setting;
  return hasText(label) ? t(label) : label;
}

/**
 * A component of its own, so its hooks run only where haptics can be played and the row is drawn.
 */
function HapticsListItem() {
  const { t } = useTranslation();
  const { areHapticsEnabled, toggleHapticsEnabled } = useHapticFeedback();
  const label = t('PREFERENCES.ITEMS.HAPTICS');
  return (
    <AccountListItem
      icon={Haptic}
      label={label}
      rightElement={
        <ListItem.Switch
          accessibilityLabel={label}
          selected={areHapticsEnabled}
          onChange={() => toggleHapticsEnabled(!areHapticsEnabled)}
        />
      }
    />
  );
}

/** How the app looks and speaks, for customers and visitors alike. */
export function PreferenceMenus() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Undefined when no languages are available; the language entry then shows an empty label but
  // still opens the screen.
  const { selectedLanguage } = useSelectLanguage();
  const numberFormat = useNumberFormatLabel();
  const currency = useSelector(quoteSelector);
  // The currency sheet lists exactly these assets, so without them it would open empty; open is
  // then false.
  const hasCurrencies = useSelector(allFiatAssetsSelector).length > 0;
  const hasBetaFeatures = useBetaTestingEnabled();
  const { openBetaTesting } = useBetaTestingActions();
  // Gives a function only where the route exists, so it is tested before use. The wrapper below
  // passes undefined as the route's parameters and keeps out whatever the press would hand over.
  const openSocketMessages = useOptionalRoute('WebSocketDebug');
  const canLookForUpdates = useIsOtaUpdatesEligible();
  // Read on a line of its own because a hook to the right of || would be skipped whenever the
  // first flag is on, and React needs the same hooks in the same order on every render.
  const canSwitchDirection = useBooleanFlag('enableForceRtlLayoutSwitch');
  // Either flag is enough to draw the container. Each row inside checks its own flag again, so
  // with one flag on just that row appears, and with both off no empty box is left.
  const hasTesterSwitches = useBooleanFlag('quickLanguageSwitcherEnabled') || canSwitchDirection;
  return (
    <Layout gap={4}>
      <AccountMenu
        entries={[
          {
            icon: Globe,
            label: t('PREFERENCES.ITEMS.LANGUAGE'),
            rightElement: (
              <ListItem.SecondaryLabel>{selectedLanguage?.displayName}</ListItem.SecondaryLabel>
            ),
            open: () => navigation.navigate('Language'),
          },
          {
            icon: Coins,
            label: t('PREFERENCES.ITEMS.DISPLAY_CURRENCY'),
            rightElement: <ListItem.SecondaryLabel>{currency}</ListItem.SecondaryLabel>,
            open: hasCurrencies && (() => navigation.navigate('DisplayCurrencySheet')),
            isStatus: true,
          },
          {
            icon: Calculator,
            label: t('PREFERENCES.ITEMS.NUMBER_FORMAT'),
            rightElement: <ListItem.SecondaryLabel>{numberFormat}</ListItem.SecondaryLabel>,
            open: () => navigation.navigate('NumberFormatSheet'),
          },
        ]}
      />
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        <AccountListItem icon={ThemeAuto} label={t('ACCOUNT.APPEARANCE')} />
        <Layout spacingBottom={5}>
          <AppearanceControl />
        </Layout>
        {canPlayHaptics && <HapticsListItem />}
      </Container>
      <AccountMenu
        entries={[
          {
            icon: Rocket,
            label: t('PREFERENCES.ITEMS.BETA'),
            open: hasBetaFeatures && openBetaTesting,
          },
          {
            icon: Wifi,
            label: t('PREFERENCES.ITEMS.SOCKETS'),
            open: openSocketMessages && (() => openSocketMessages(undefined)),
          },
          {
            icon: Download,
            label: t('PREFERENCES.ITEMS.UPDATES'),
            open: canLookForUpdates && (() => navigation.navigate('OtaUpdates')),
          },
        ]}
      />
      {hasTesterSwitches && (
        <Container horizontalPaddingSize="md" verticalPaddingSize="none">
          <QuickLanguageSwitchPreferenceListItem />
          <ForceRtlLayoutPreferenceListItem />
        </Container>
      )}
    </Layout>
  );
}
