/*
 * Offers the themes as segments and sends the choice to the store. The selected segment is read
 * from the store as well, not kept here, and a missing value counts as 'system'.
 */
import { colorSchemeSelector, type SelectedTheme, setSelectedTheme } from '@frontend/app-core';
import { SegmentedControl } from '@frontend/design-system-ui-kit-mobile';
import { useDispatch, useSelector } from 'react-redux';
import { useTranslation } from './texts';

/**
 * Gives the order of the segments. Each id also ends a text key, as in ACCOUNT.APPEARANCE.dark, so
 * another theme needs a text, too.
 */
const THEMES: SelectedTheme[] = ['system', 'light', 'dark'];

export function AppearanceControl() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  return (
    <SegmentedControl
      accessibilityLabel={t('ACCOUNT.APPEARANCE')}
      emphasis="high"
      items={THEMES.map((id) => ({ id, label: t(`ACCOUNT.APPEARANCE.${id}`) }))}
      size="lg"
      value={useSelector(colorSchemeSelector) ?? 'system'}
      onChange={(id) =>
        dispatch(setSelectedTheme(THEMES.find((theme) => theme === id) ?? 'system'))
      }
    />
  );
}
