/*
 * Draws the heading above the holdings, with a button that switches their percentages between
 * today's return and the unrealized one.
 */
import { Convert } from '@frontend/design-system-icons';
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { PreferredPNLDisplayValue } from '../../../base/preferences';
import { ContainerHeader } from '../../../components/ContainerHeader';
import { usePreferredPNLDisplay } from '../performance/usePreferredPNLDisplay';
import { useTranslation } from '../texts';

const { TODAYS_RETURN, UNREALIZED_RETURN } = PreferredPNLDisplayValue;

/** Says over which time the percentages of the rows are; a press switches to the other. */
export function BalancesHeader() {
  const { t } = useTranslation();
  // BalanceRow reads the same preference, so a press here changes the rows as well as this label.
  // The value is also the end of the text key, so each needs its own text under
  // PORTFOLIO.ROW_RETURN.
  const { preferredPNLDisplay: shown, updatePreferredPNLDisplay } = usePreferredPNLDisplay();
  // Anything other than today's return leads back to it, so two presses end where they began.
  const other = shown === TODAYS_RETURN ? UNREALIZED_RETURN : TODAYS_RETURN;
  return (
    <ContainerHeader
      rightCta={
        <Touchable
          accessibilityHint={t('PORTFOLIO.ROW_RETURN.HINT')}
          hitSlop={12}
          onPress={() => updatePreferredPNLDisplay(other)}
        >
          <Layout align="center" gap={2} horizontal>
            <Text tone="brand" type="label2">
              {t(`PORTFOLIO.ROW_RETURN.${shown}`)}
            </Text>
            <Convert size="xs" tone="brand" />
          </Layout>
        </Touchable>
      }
      spacingTop={3}
      text={t('PORTFOLIO.ASSETS')}
    />
  );
}
