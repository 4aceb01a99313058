/*
 * Shows the preferences for language, number format, appearance and beta features, plus a group of
 * switches that appears only under feature flags. Current values come from hooks and the store, so
 * a choice made on another screen shows here once the store changes. Language and number format
 * open screens of their own, while appearance is set in place.
 */
import { numberFormatSettingSelector } from '@frontend/app-core';
import { Calculator, Globe, Rocket, ThemeAuto } from '@frontend/design-system-icons';
import { Container, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS,
  isNumberFormatSetting,
} from '@frontend/monorepo-intl-legacy';
import { useSelector } from 'react-redux';
import { useBetaTestingActions, useBetaTestingEnabled } from '../../betaTesting/settings';
import { useRootNavigation } from '../../navigation';
import { AccountListItem } from '../AccountListItem';
import { AccountMenu } from '../AccountMenu';
import { AppearanceControl } from '../AppearanceControl';
import { QuickLanguageSwitchPreferenceListItem } from '../language/QuickLanguageSwitchPreferenceListItem';
import { useSelectLanguage } from '../language/useSelectLanguage';
import { hasText, useTranslation } from '../texts';
import { ForceRtlLayoutPreferenceListItem } from './ForceRtlLayoutPreferenceListItem';

/**
 * Goes from the stored setting to its label, and from there to a translation if the label is a key
 * of the texts. Both steps have a way out: a setting that is not among the known formats is shown
 * as it stands, and so is a label without a text.
 */
function useNumberFormatLabel(): string {
  const { t } = useTranslation();
  const setting = useSelector(numberFormatSettingSelector);
  const label = isNumberFormatSetting(setting)
    ? AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS[setting]
    : setting;
  return hasText(label) ? t(label) : label;
}

/** How the app looks and speaks, for customers and visitors alike. */
export function PreferenceMenus() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { selectedLanguage } = useSelectLanguage();
  const numberFormat = useNumberFormatLabel();
  const hasBetaFeatures = useBetaTestingEnabled();
  const { openBetaTesting } = useBetaTestingActions();
  const canSwitchDirection = useBooleanFlag('enableForceRtlLayoutSwitch');
  // Either flag is enough to show the group, and both rows then appear. The hook call has to stay
  // on the left of the ||: on the right it would be skipped whenever canSwitchDirection is true,
  // and React needs the same hooks in the same order on each render.
  const hasTesterSwitches = useBooleanFlag('quickLanguageSwitcherEnabled') || canSwitchDirection;
  // The beta entry is passed in either case, but its open is false unless beta testing is enabled,
  // so AccountMenu then gets no function to call.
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
      </Container>
      <AccountMenu
        entries={[
          {
            icon: Rocket,
            label: t('PREFERENCES.ITEMS.BETA'),
            open: hasBetaFeatures && openBetaTesting,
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
