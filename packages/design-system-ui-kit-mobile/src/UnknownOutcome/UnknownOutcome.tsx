import { Clock, QuestionMarkCircle } from '@frontend/design-system-icons';
import { Button } from '../Button';
import { InfoContent } from '../InfoContent';
import { Layout } from '../Layout';
import { useTranslation } from '../texts';

const GROWING = { flexGrow: 1 };

export interface UnknownOutcomeProps {
  /** The backend has the order, and is only slow to end it. */
  wasAccepted?: boolean;
  onOpenHistory: () => void;
  /** Reads the status once more; left out where there is none to read. */
  onCheckAgain?: () => void;
}

/** Fills a screen or a sheet after a money action whose end isn't known. It offers no retry. */
export function UnknownOutcome({ wasAccepted, onOpenHistory, onCheckAgain }: UnknownOutcomeProps) {
  const { t } = useTranslation();
  const kind = wasAccepted ? 'accepted' : 'unknown';
  return (
    <Layout gap={7} spacing={5} style={GROWING} testID="UnknownOutcome">
      <InfoContent
        accessibilityRole="alert"
        align="center"
        body={t(`designSystem.outcome.${kind}Body`)}
        decoration={
          <InfoContent.Icon icon={wasAccepted ? Clock : QuestionMarkCircle} tone="warning" />
        }
        justify="center"
        style={GROWING}
        title={t(`designSystem.outcome.${kind}Title`)}
      />
      <Layout gap={3}>
        <Button
          onPress={() => onOpenHistory()}
          size="xxl"
          text={t('designSystem.outcome.history')}
        />
        {onCheckAgain && (
          <Button
            emphasis="none"
            onPress={() => onCheckAgain()}
            size="xxl"
            text={t('designSystem.outcome.checkAgain')}
          />
        )}
      </Layout>
    </Layout>
  );
}
