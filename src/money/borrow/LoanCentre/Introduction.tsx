/*
 * Presents borrowing to a customer without a loan. Whether more can be borrowed decides both the
 * sentence under the title and the card with the amount, while the benefits, questions and
 * disclosure follow in either case. An experiment supplies part of the title's key, and the
 * current offer supplies the rate.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { Bolt, Percentage, ShieldTick } from '@frontend/design-system-icons';
import { Card, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useBorrowHeadlineExperiment } from '../borrowExperiments';
import { useBorvikOffer } from '../offers/useBorvikOffer';
import { LoanCentreFaq, LoanCentreProductDisclosure } from './faq';
import { useTranslation } from './texts';
import { useLoanAmountFormatter } from './useLoanAmountFormatter';
import type { LoanCentreData } from './useLoanCentreData';

/**
 * Each line is announced as a list item, so it belongs inside the layout that has the list role.
 */
const Benefit = ({ icon, text }: { icon: IconComponent; text: string }) => (
  <Layout align="center" gap={4} horizontal role="listitem">
    <CircleIcon emphasis="low" icon={icon} size="sm" tone="brand" />
    <Text flex={1} type="body2">
      {text}
    </Text>
  </Layout>
);

/** For who may borrow, and owes nothing. */
export function Introduction({ borrowAsset, available = 0, canBorrowMore }: LoanCentreData) {
  const { t } = useTranslation();
  // The verb completes a text key, so each value that the experiment can give needs a title of its
  // own among the texts.
  const { verb } = useBorrowHeadlineExperiment();
  // While no lowest rate is known, the third benefit is left out instead of being shown without a
  // number.
  const { minRate } = useBorvikOffer({ asset: borrowAsset });
  const format = useLoanAmountFormatter(borrowAsset, { isOwn: true });
  const formatRate = usePercentFormatter();
  // The fallback of 0 for the available amount isn't shown to a customer who can't borrow: the
  // card is missing then, and the TOO_LITTLE text takes the place of BODY.
  return (
    <Layout gap={6}>
      <Layout align="center" gap={2} spacingVertical={4}>
        <Text accessibilityRole="header" textAlign="center" type="editorial3">
          {t(`LOAN_CENTRE.INTRO.TITLE.${verb}`)}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t(`LOAN_CENTRE.INTRO.${canBorrowMore ? 'BODY' : 'TOO_LITTLE'}`)}
        </Text>
      </Layout>
      {canBorrowMore && (
        <Card>
          <Layout align="center" gap={1}>
            <Text tone="neutral" type="body2">
              {t('LOAN_CENTRE.INTRO.UP_TO')}
            </Text>
            <Text adjustsFontSizeToFit numberOfLines={1} testID="AvailableToBorrow" type="heading1">
              {format(available)}
            </Text>
          </Layout>
        </Card>
      )}
      <Layout gap={4} role="list">
        <Benefit icon={ShieldTick} text={t('LOAN_CENTRE.INTRO.KEEP')} />
        <Benefit icon={Bolt} text={t('LOAN_CENTRE.INTRO.INSTANT')} />
        {minRate !== undefined && (
          <Benefit
            icon={Percentage}
            text={t('LOAN_CENTRE.INTRO.RATE', { rate: formatRate(minRate) })}
          />
        )}
      </Layout>
      <LoanCentreFaq />
      <LoanCentreProductDisclosure borrowAsset={borrowAsset} />
    </Layout>
  );
}
