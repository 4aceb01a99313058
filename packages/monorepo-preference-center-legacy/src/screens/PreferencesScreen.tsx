import { Layout, ListItem, SegmentedControl } from '@frontend/design-system-ui-kit-mobile';
import {
  COMING_SOON_PREFERENCES,
  type CommunicationPreference,
  type CommunicationPreferencesResult,
  groupPreferencesByCategory,
  IMMUTABLE_PREFERENCES,
  type PreferenceCategory,
  usePreferencesTabs,
} from '@frontend/preference-center-core';
import { getPreferenceRows, getSwitchedPreferences } from '../data/getSwitchedPreferences';
import {
  optimisticallyUpdateMultiplePreferenceItems,
  optimisticallyUpdatePreferenceItem,
} from '../data/preferenceCache';
import { useUpdatePreferences } from '../data/useUpdatePreferences';
import { useTranslation } from '../texts';
import { PreferenceGroup } from './PreferenceGroup';
import { PreferencesPage } from './PreferencesPage';
import { getPreferenceCategoryTitleTranslations, getPreferenceTitle } from './translations';

/** With the width of each row's label. */
const GROUP_PLACEHOLDERS: readonly [PreferenceCategory, readonly number[]][] = [
  ['account_activity', [180, 140, 160]],
  ['offers_and_promotions', [120, 150]],
  ['others', [150, 130]],
  ['price_alerts', [140, 170]],
];

function PreferenceItem({ preference }: { preference: CommunicationPreference }) {
  const { t } = useTranslation();
  const { updatePreferences } = useUpdatePreferences();
  const { key, enabled } = preference;
  const isComing = COMING_SOON_PREFERENCES.includes(key);
  const isFixed = IMMUTABLE_PREFERENCES.includes(key);
  const title = getPreferenceTitle(t, preference);

  function change() {
    const preferences = getSwitchedPreferences(preference);
    const [only, ...others] = preferences;
    if (only && others.length === 0) {
      optimisticallyUpdatePreferenceItem({ preference: { ...preference, ...only } });
    } else optimisticallyUpdateMultiplePreferenceItems({ preferences });
    // A failure has been told by then, and undone.
    updatePreferences({ preferences }).catch(() => undefined);
  }

  return (
    <ListItem verticalPaddingSize="none">
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>{title}</ListItem.LeftPrimaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        {isComing && <ListItem.RightBadge text={t('COMMON.COMING_SOON')} tone="neutral" />}
        {isFixed && (
          <ListItem.SecondaryLabel>{t('advancedSettings.alwaysOn')}</ListItem.SecondaryLabel>
        )}
        {!isComing && !isFixed && (
          <ListItem.Switch accessibilityLabel={title} selected={enabled} onChange={change} />
        )}
      </ListItem.Right>
    </ListItem>
  );
}

function Preferences({ result }: { result: CommunicationPreferencesResult }) {
  const { t } = useTranslation();
  const { tabs, selectedTab, selectTab, preferences } = usePreferencesTabs(result.preferences);
  return (
    <Layout gap={7} spacingVertical={4}>
      {tabs.length > 1 && (
        <SegmentedControl
          accessibilityLabel={t('advancedSettings.title')}
          emphasis="high"
          items={tabs.map((id) => ({ id, label: t(`advancedSettings.channels.${id}`) }))}
          size="lg"
          value={selectedTab}
          onChange={selectTab}
        />
      )}
      {groupPreferencesByCategory(getPreferenceRows(preferences)).map(([category, members]) => (
        <PreferenceGroup
          key={category}
          title={getPreferenceCategoryTitleTranslations(t, { category })}
        >
          {members.map((preference) => (
            <PreferenceItem key={preference.key} preference={preference} />
          ))}
        </PreferenceGroup>
      ))}
    </Layout>
  );
}

const skeleton = (
  <Layout gap={7} spacingVertical={4}>
    {GROUP_PLACEHOLDERS.map(([category, widths]) => (
      <PreferenceGroup key={category} isLoading>
        {widths.map((width) => (
          <ListItem key={width} verticalPaddingSize="none">
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel skeleton skeletonWidth={width} />
            </ListItem.Left>
            <ListItem.Right>
              <ListItem.Switch selected skeleton onChange={() => undefined} />
            </ListItem.Right>
          </ListItem>
        ))}
      </PreferenceGroup>
    ))}
  </Layout>
);

export function PreferencesScreen() {
  const { t } = useTranslation();
  return (
    <PreferencesPage
      skeleton={skeleton}
      testID="PreferencesScreen"
      title={t('advancedSettings.title')}
    >
      {(result) => <Preferences result={result} />}
    </PreferencesPage>
  );
}
