/*
 * Answers common questions about borrowing in an accordion, links to a support article, and
 * separately gives the risk notice for the borrowed coin. The texts are looked up by keys put
 * together from short names, so those names must match the keys in the text table.
 */
import { Accordion, Layout, Text, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { useOriginationFeeText } from '../useOriginationFeeText';
import { useTranslation } from './texts';

export const BORROW_SUPPORT_ARTICLE_SLUG = 'borrow-fixed-term-loans';

/**
 * The order here is the order on screen. A new name needs both a QUESTION and an ANSWER text.
 */
const QUESTIONS = ['SECURITY', 'COST', 'EARLY', 'FALL'] as const;

/** Compact, it has no heading of its own. */
export function LoanCentreFaq({ isCompact }: { isCompact?: boolean }) {
  const { t } = useTranslation();
  // Handed to each answer, though just the one on COST has a place for it.
  const fee = useOriginationFeeText();
  return (
    <Layout gap={3}>
      {!isCompact && (
        <Text accessibilityRole="header" type="heading6">
          {t('LOAN_CENTRE.FAQ.TITLE')}
        </Text>
      )}
      <Accordion singleOpen>
        {QUESTIONS.map((name) => (
          <Accordion.Item id={name} key={name} title={t(`LOAN_CENTRE.FAQ.${name}.QUESTION`)}>
            <Text tone="neutral" type="body2">
              {t(`LOAN_CENTRE.FAQ.${name}.ANSWER`, { fee })}
            </Text>
          </Accordion.Item>
        ))}
      </Accordion>
      <TextLink
        onPress={() => void openSupportService.openArticle(BORROW_SUPPORT_ARTICLE_SLUG)}
        text={t('LOAN_CENTRE.FAQ.MORE')}
      />
    </Layout>
  );
}

/**
 * EURC has its own notice; any other asset gets the one for USDG.
 */
export function LoanCentreProductDisclosure({ borrowAsset }: { borrowAsset: string }) {
  const { t } = useTranslation();
  return (
    <Text tone="neutral" type="body3">
      {t(`LOAN_CENTRE.DISCLOSURE.${borrowAsset === 'EURC' ? 'EURC' : 'USDG'}`)}
    </Text>
  );
}
