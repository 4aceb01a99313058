/*
 * Lists the available number formats as a radio group in a bottom sheet. A press goes to
 * useNumberFormat, which puts the choice in the store and, for a signed-in customer, saves it to
 * the account. The mark follows the store, so it moves back if saving fails and the choice is
 * undone.
 */
import { BottomSheet, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import {
  AVAILABLE_NUMBER_FORMAT_SETTINGS,
  AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS,
} from '@frontend/monorepo-intl-legacy';
import { hasText, useTranslation } from '../texts';
import { useNumberFormat } from './useNumberFormat';

export function NumberFormatSheet() {
  const { t } = useTranslation();
  const { numberFormat, selectNumberFormat } = useNumberFormat();
  const title = t('PREFERENCES.ITEMS.NUMBER_FORMAT');
  return (
    <BottomSheet isScreensPanel title={title}>
      <Layout accessibilityLabel={title} role="radiogroup">
        {AVAILABLE_NUMBER_FORMAT_SETTINGS.map((setting) => {
          // A label is either a key of the texts or wording to show as it stands; only a key goes
          // through t.
          const label = AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS[setting];
          return (
            <ListItem
              key={setting}
              selected={setting === numberFormat}
              spacingHorizontal={6}
              onPress={() => selectNumberFormat(setting)}
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>
                  {hasText(label) ? t(label) : label}
                </ListItem.LeftPrimaryLabel>
              </ListItem.Left>
            </ListItem>
          );
        })}
      </Layout>
    </BottomSheet>
  );
}
