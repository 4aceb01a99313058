/*
 * Lays out a heading, one row for each entry of `NOTES` and a button that goes back. A row's title
 * and body keys are built from the entry's name, so a new note needs an entry here and both texts
 * in each language.
 */
import { PieChart, Rocket, ShieldTick } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  Button,
  CircleIcon,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import type { UpdateNotesProps } from './updateMap';

/**
 * The order here is the order on screen. `as const` keeps the names as literal types instead of
 * plain strings; PORTFOLIO, for example, leads to UPDATE_NOTES.3_0_0.PORTFOLIO.TITLE.
 */
const NOTES = [
  { name: 'PORTFOLIO', icon: PieChart },
  { name: 'EXPLORE', icon: Rocket },
  { name: 'SECURITY', icon: ShieldTick },
] as const;

/** The notes of version 3.0.0. */
export function UpdateContent({ navigation }: UpdateNotesProps) {
  const { t } = useTranslation();
  return (
    <Layout gap={7} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={3}>
      <Text accessibilityRole="header" textAlign="center" type="heading4">
        {t('UPDATE_NOTES.TITLE', { version: '3.0' })}
      </Text>
      <Layout gap={6}>
        {NOTES.map(({ name, icon }) => (
          <Layout key={name} gap={4} horizontal>
            <CircleIcon emphasis="low" icon={icon} size="md" tone="brand" />
            <Layout flex gap={1}>
              <Text type="label1">{t(`UPDATE_NOTES.3_0_0.${name}.TITLE`)}</Text>
              <Text tone="neutral" type="body2">
                {t(`UPDATE_NOTES.3_0_0.${name}.BODY`)}
              </Text>
            </Layout>
          </Layout>
        ))}
      </Layout>
      <Button size="xxl" text={t('COMMON.GOT_IT')} onPress={navigation.goBack} />
    </Layout>
  );
}
