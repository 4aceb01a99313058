/*
 * Sums up the running loans on one card: the borrowed amount with its rate, a bar for their
 * health, and a row for each further figure that is known. The loan data arrives ready as props,
 * and one formatter for the borrow asset serves all the amounts. The labels of the bar and the
 * rows can be pressed, and open a sheet on the figure they name.
 */
import { useIsNarrow, useTextColor } from '@frontend/design-system-core';
import {
  Badge,
  Card,
  Divider,
  Layout,
  ProgressBar,
  TableRow,
  Text,
  TextTooltip,
} from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';

import { HeroFigure } from '../../../components/HeroFigure';
import type { MarginHealth } from '../loanHealth';
import type { LoanInfoSheetVariant } from '../params';
import { FIGURES } from './infoSheets';
import { useTranslation } from './texts';
import { useLoanAmountFormatter } from './useLoanAmountFormatter';
import type { LoanCentreData } from './useLoanCentreData';

/**
 * The badge and the bar both take their tone from here, so they match for each status. The const
 * assertion keeps the tones as exact names.
 */
const TONES = { healthy: 'positive', warning: 'warning', danger: 'negative' } as const;

/**
 * The bar takes a fraction from 0 to 1, so the level is clamped: 1.4 fills it and -0.2 leaves it
 * empty. The status comes in separately and isn't worked out from the level, so clamping has no
 * effect on it. Each status needs a text of its own, since it is part of the key.
 */
function HealthBar({ status, level }: { status: MarginHealth; level: number }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const tone = TONES[status];
  const color = useTextColor({ tone });
  return (
    <Layout gap={3}>
      <Layout align="center" horizontal justify="between">
        <TextTooltip onPress={() => navigation.navigate('LoanHealthSheet')}>
          {t('LOAN_CENTRE.HEALTH.TITLE')}
        </TextTooltip>
        <Badge text={t(`LOAN_CENTRE.HEALTH.STATUS.${status}`)} tone={tone} />
      </Layout>
      <ProgressBar
        accessibilityLabel={t('LOAN_CENTRE.HEALTH.TITLE')}
        color={color}
        value={Math.min(1, Math.max(0, level))}
      />
    </Layout>
  );
}

/**
 * The variant is used twice: FIGURES turns it into part of the label's key, and the sheet receives
 * it unchanged. The row and its sheet therefore stay on the same subject.
 */
function Figure({ variant, value }: { variant: LoanInfoSheetVariant; value: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <TableRow>
      <TableRow.LeftCell>
        <TextTooltip
          onPress={() => navigation.navigate('LoanInfoSheet', { variant })}
          tone="neutral"
        >
          {t(`LOAN_CENTRE.TOOLTIP.${FIGURES[variant]}.TITLE`)}
        </TextTooltip>
      </TableRow.LeftCell>
      <TableRow.RightCell>
        <TableRow.PrimaryText>{value}</TableRow.PrimaryText>
      </TableRow.RightCell>
    </TableRow>
  );
}

/** What the customer owes, how well it is secured, and what is left to borrow. */
export function HeroCard({ health, borrowAsset, available, limit }: LoanCentreData) {
  const { t } = useTranslation();
  const figureType = useIsNarrow() ? 'heading2' : 'heading1';
  const format = useLoanAmountFormatter(borrowAsset, { isOwn: true });
  const formatRate = usePercentFormatter();
  // The rate may be missing, and then both its line and the interest row are left out. The tests
  // compare with undefined, so a rate of 0, or an available amount of 0, is still shown.
  const { borrowedAmount, apr, status, marginLevel } = health;
  // The interest row shows one day's simple interest, with the rate as a yearly fraction: 3,650
  // borrowed at 0.1 comes to 365 a year and so to 1 a day.
  return (
    <Card paddingSize="none">
      <Layout gap={5} spacingHorizontal={5} spacingTop={5}>
        <Layout gap={1}>
          <Text tone="neutral" type="body2">
            {t('LOAN_CENTRE.HERO.BORROWED')}
          </Text>
          <HeroFigure
            format={format}
            testID="BorrowedAmount"
            type={figureType}
            value={borrowedAmount}
          />
          {apr !== undefined && (
            <Text tone="neutral" type="body2">
              {t('LOAN_CENTRE.HERO.RATE', { rate: formatRate(apr) })}
            </Text>
          )}
        </Layout>
        <HealthBar level={marginLevel} status={status} />
        <Divider />
      </Layout>
      <Layout spacingBottom={2} spacingHorizontal={5}>
        {available !== undefined && <Figure value={format(available)} variant="available" />}
        {limit !== undefined && <Figure value={format(limit)} variant="limit" />}
        {apr !== undefined && (
          <Figure value={format((borrowedAmount * apr) / 365)} variant="interest" />
        )}
      </Layout>
    </Card>
  );
}
