/*
 * Shows a switch for each visible beta feature and stores the choices only when the save button is
 * pressed. The editor hook supplies the features, their current state as a draft and the saving,
 * while the sheet holds just the switches that were touched. Closing it without saving drops
 * those.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useRootNavigation } from '../../navigation';
import { useTranslation } from './texts';
import { type BetaTestingSelections, useBetaTestingEditor } from './useBetaTestingEditor';

export function BetaTestingBottomSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { features, draftSelections, saveSelections } = useBetaTestingEditor();
  // Holds touched switches only, so an untouched one still follows the draft if a flag finishes
  // loading while the sheet is open.
  const [changes, setChanges] = useState<BetaTestingSelections>({});
  // Changes come last and win: a draft of `aiHomeChanges: false` with a change to true shows as
  // true.
  const selections = { ...draftSelections, ...changes };

  // Passes on untouched features too; `saveSelections` skips whatever equals the current state.
  function save() {
    saveSelections(selections);
    navigation.goBack();
  }

  return (
    <BottomSheet isScreensPanel title={t('BETA_TESTING.TITLE')}>
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={3}>
        <Text tone="neutral">{t('BETA_TESTING.BODY')}</Text>
        <Layout gap={5}>
          {features.map(({ key }) => (
            <ListItem key={key} verticalPaddingSize="none">
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel wrap>
                  {t(`BETA_TESTING.FEATURE.${key}`)}
                </ListItem.LeftPrimaryLabel>
                <ListItem.SecondaryLabel wrap>
                  {t(`BETA_TESTING.FEATURE.${key}.DESCRIPTION`)}
                </ListItem.SecondaryLabel>
              </ListItem.Left>
              <ListItem.Right>
                <ListItem.Switch
                  accessibilityLabel={t(`BETA_TESTING.FEATURE.${key}`)}
                  selected={selections[key] ?? false}
                  onChange={() => setChanges({ ...changes, [key]: !selections[key] })}
                />
              </ListItem.Right>
            </ListItem>
          ))}
        </Layout>
        <Button size="xxl" text={t('BETA_TESTING.SAVE')} onPress={save} />
      </Layout>
    </BottomSheet>
  );
}
