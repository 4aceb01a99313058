/*
 * Takes the customer through a recommendation: two buttons while an answer is awaited, then a line
 * that says how it ended. An accepted one also offers the way to the asset. The component holds no
 * state of its own, so what it shows follows from the flags and the outcome it is given.
 */
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../../base/navigation';
import { useTranslation as useChatTranslation } from '../../texts';
import { useTranslation } from './texts';

export interface EarnAnswerProps {
  /** Where an accepted recommendation leads to. */
  asset: string | undefined;
  isPendingResolution: boolean;
  isAnswering: boolean;
  /** The answer could not be sent; the chat offers to try again. */
  isUnsent: boolean;
  outcome: string | undefined;
  onAccept: () => void;
  onDecline: () => void;
}

/** Asks what the customer thinks of a recommendation, and then shows it. */
export function EarnAnswer(props: EarnAnswerProps) {
  const { asset, isPendingResolution, isAnswering, isUnsent, outcome } = props;
  const { onAccept, onDecline } = props;
  const { t } = useTranslation();
  const chat = useChatTranslation();
  const navigation = useRootNavigation();
  // Must be checked first. The caller keeps isPendingResolution true while a decision is on its
  // way, so the buttons would otherwise hide this message.
  if (isUnsent) return <Text type="label3">{chat.t('ORVAX_CHAT.APPROVAL.UNCONFIRMED')}</Text>;
  if (isPendingResolution) {
    // Both buttons are disabled while answering, but only the chosen one spins. Any outcome other
    // than "declined", even a missing one, puts the spinner on the accepting button.
    const isDeclining = isAnswering && outcome === 'declined';
    return (
      <Layout gap={3}>
        <Button
          fullWidth
          disabled={isAnswering}
          loading={isAnswering && !isDeclining}
          size="xl"
          text="Sounds good, let's go"
          onPress={onAccept}
        />
        <Button
          disabled={isAnswering}
          emphasis="medium"
          fullWidth
          loading={isDeclining}
          size="xl"
          text="No thanks, I'm good"
          tone="neutral"
          onPress={onDecline}
        />
      </Layout>
    );
  }
  // Whatever is neither accepted nor declined, including no outcome at all, reads as closed.
  if (outcome !== 'acknowledged') {
    return (
      <Text tone="neutral" type="label3">
        {t(outcome === 'declined' ? 'ORVAX_CHAT.EARN.DECLINED' : 'ORVAX_CHAT.EARN.CLOSED')}
      </Text>
    );
  }
  // Reached only with the outcome "acknowledged". Without an asset there is nowhere to lead, so
  // just the text remains.
  return (
    <>
      <Text type="label3">{t('ORVAX_CHAT.EARN.ACCEPTED')}</Text>
      {asset && (
        <Button
          fullWidth
          text={t('ORVAX_CHAT.EARN.OPEN')}
          onPress={() => navigation.navigate('EarnAllocateByAssetDeepLink', { asset })}
        />
      )}
    </>
  );
}
