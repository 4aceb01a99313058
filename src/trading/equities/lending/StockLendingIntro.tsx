/*
 * Explains stock lending in three points and enrols the customer on confirmation. It is reached as
 * a route of its own, and the overview also draws it in place of itself while lending is disabled.
 * The switch, its progress and its failure text come from useSetStockLending.
 */
import { Dollar, Trade, Warning } from '@frontend/design-system-icons';
import { Stocks } from '@frontend/design-system-mobile-illustrations';
import { ErrorNotice, Text } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useRootNavigation } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import { Trans, useTranslation } from './texts';
import { useSetStockLending } from './useSetStockLending';

/**
 * The keys are parts of translation keys: 'SELL' reads STOCK_LENDING.INTRO.POINT_SELL_TITLE and
 * POINT_SELL_BODY, so a new point needs both texts.
 */
const POINTS = [
  { icon: Dollar, key: 'REWARD' },
  { icon: Trade, key: 'SELL' },
  { icon: Warning, key: 'RISK' },
] as const;

const openTerms = () => void openInAppBrowser('equities');

/** The terms, and with them the enrolment. */
export function StockLendingIntro() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { set, isSetting, failure } = useSetStockLending();
  async function start() {
    // From the overview, it gives way to that again.
    if (await set(true)) navigation.popTo('StockLendingOverview');
  }
  return (
    <IntroScreen
      body={t('STOCK_LENDING.INTRO.BODY')}
      confirmText={t('STOCK_LENDING.INTRO.CONFIRM')}
      illustration={Stocks}
      isConfirming={isSetting}
      onConfirm={() => void start()}
      points={POINTS.map(({ icon, key }) => ({
        icon,
        heading: t(`STOCK_LENDING.INTRO.POINT_${key}_TITLE`),
        body: t(`STOCK_LENDING.INTRO.POINT_${key}_BODY`),
      }))}
      testID="StockLendingIntro"
      title={t('STOCK_LENDING.INTRO.TITLE')}
    >
      <Text tone="neutral" type="body3">
        <Trans
          components={{
            Link: (
              <Text
                accessibilityRole="link"
                onPress={openTerms}
                textDecorationLine="underline"
                type="body3"
              />
            ),
          }}
          i18nKey="STOCK_LENDING.INTRO.TERMS"
        />
      </Text>
      <ErrorNotice text={failure} />
    </IntroScreen>
  );
}
