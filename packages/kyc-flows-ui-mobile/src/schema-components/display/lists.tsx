import { isPro, type SpacingProps } from '@frontend/design-system-core';
import { CheckCircle, WarningCircle } from '@frontend/design-system-icons';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { isRecord } from '@frontend/guards';
import { getAnswer } from '@frontend/kyc-flows';
import { useTranslation } from '../../texts';
import { isWebAddress, openLinkInBrowser } from '../actions/links';
import { getGroupPosition, pickSpacing } from '../attributes';
import { SchemaText } from '../texts/SchemaText';
import { sanitizei18nKey } from '../texts/textKeys';
import { translationDelegator } from '../texts/translationDelegator';
import { type LayoutAttributes, SchemaLayout } from './SchemaLayout';

interface FromContext {
  context?: object;
  /** A dotted path inside the flow's context. */
  target?: string;
}

const isContextLink = (entry: unknown): entry is { title: string; url: string } =>
  isRecord(entry) && typeof entry.title === 'string' && isWebAddress(entry.url);

export function SchemaContextViewer({
  context,
  target = '',
  ...layout
}: FromContext & LayoutAttributes) {
  const links = [getAnswer(context, target)].flat().filter(isContextLink);
  if (links.length === 0) return null;
  return (
    <SchemaLayout gap="2" {...layout}>
      {links.map(({ title, url }) => (
        <Text
          key={url}
          accessibilityRole="link"
          onPress={() => openLinkInBrowser(url)}
          textDecorationLine="underline"
          tone={isPro ? 'primary' : 'brand'}
          type={isPro ? 'body2' : 'body1'}
        >
          {title}
        </Text>
      ))}
    </SchemaLayout>
  );
}

export function SchemaVerificationDocumentsList({
  supportedDocuments = [],
  ...props
}: SpacingProps & { supportedDocuments?: readonly string[] }) {
  if (supportedDocuments.length === 0) return null;
  const { exists, getValue } = translationDelegator;
  const names = supportedDocuments.map((type) => {
    const key = sanitizei18nKey(`documents:DocSubtype:${type}`);
    return exists(key) ? getValue(key) : type;
  });
  return (
    <Text {...pickSpacing(props)} tone="neutral" type="body2">
      {names.join(', ')}
    </Text>
  );
}

interface AssessedAnswer {
  question: string;
  answer?: string;
  correct: boolean;
}

const isAssessed = (entry: unknown): entry is AssessedAnswer =>
  isRecord(entry) && typeof entry.question === 'string';

/** How the customer did in a test, from a list in the flow's context. */
export function AssessmentSummary({
  context,
  target = 'assessment',
  ...props
}: FromContext & SpacingProps) {
  const { t } = useTranslation();
  const results = [getAnswer(context, target)].flat().filter(isAssessed);
  if (results.length === 0) return null;
  const correct = results.filter((result) => result.correct).length;
  return (
    <Layout gap={1} {...pickSpacing(props)}>
      <Text spacingBottom={2} type="label1">
        {t('kycFlows.Assessment.score', { correct, total: results.length })}
      </Text>
      {results.map((result, place) => (
        <Card
          key={result.question}
          groupPosition={getGroupPosition(place, results)}
          variant="on-container"
        >
          <Layout gap={3} horizontal>
            {result.correct ? <CheckCircle tone="positive" /> : <WarningCircle tone="negative" />}
            <Layout flex gap={1}>
              <SchemaText i18nKey={result.question} type="label2" />
              <SchemaText i18nKey={result.answer} tone="neutral" type="body2" />
            </Layout>
          </Layout>
        </Card>
      ))}
    </Layout>
  );
}
