/*
 * Describes one programme in up to three lines, for both the settings rows and the choice cards.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';
import type { Program } from './usePrograms';

/** What a programme does, and what it pays. */
export function ProgramText({ program: { key, assets, rate } }: { program: Program }) {
  const { t } = useTranslation();
  // Only the first line is there for each programme. The rate line needs a rate, so that no "up
  // to" stands without a figure.
  return (
    <Layout gap={1}>
      <Text tone="neutral" type="body2">
        {t(`AUTOEARN.PROGRAM.${key}.BODY`)}
      </Text>
      {assets !== '' && (
        <Text tone="neutral" type="body3">
          {t('AUTOEARN.PROGRAM.EARNS_ON', { assets })}
        </Text>
      )}
      {rate && (
        <Text tone="positive" type="label3">
          {t('AUTOEARN.PROGRAM.UP_TO', { rate })}
        </Text>
      )}
    </Layout>
  );
}
