/*
 * Full-size messages for a list that is empty, has failed or is loading. The empty and error
 * states resolve their words through `useWords` and draw them with the same `Message`, so the
 * spoken label matches the visible text. The error state becomes a button when it is given a way
 * to retry.
 */
import { Sparkle, Warning } from '@frontend/design-system-icons';
import {
  Layout,
  LoadingSpinner,
  StateMessage,
  type StateMessageProps,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { useNotificationColors } from '../useNotificationColors';

interface Words {
  title: string;
  subtitle: string;
}

const labelOf = ({ title, subtitle }: Words) => `${title}. ${subtitle}`;

/**
 * The words come after the spread, so they win over a title, body or label passed along in
 * `props`.
 */
const Message = ({ words, ...props }: StateMessageProps & { words: Words }) => (
  <StateMessage
    {...props}
    accessibilityLabel={labelOf(words)}
    body={words.subtitle}
    grow
    spacingVertical={9}
    title={words.title}
  />
);

/**
 * Falls back with `??`, so a caller may replace just one of the two texts, and an empty string
 * counts as a replacement.
 */
function useWords(state: 'EMPTY' | 'ERROR', { title, subtitle }: Partial<Words>): Words {
  const { t } = useTranslation();
  return {
    title: title ?? t(`NOTIFICATIONS_THREADED.${state}.TITLE`),
    subtitle: subtitle ?? t(`NOTIFICATIONS_THREADED.${state}.SUBTITLE`),
  };
}

export function EmptyState(props: Partial<Words>) {
  const words = useWords('EMPTY', props);
  return (
    <Message accessibilityRole="text" mark={{ icon: Sparkle, tone: 'neutral' }} words={words} />
  );
}

export function ErrorState({ onRetry, ...props }: Partial<Words> & { onRetry?: () => void }) {
  const { t } = useTranslation();
  const words = useWords('ERROR', props);
  const block = (
    <Message accessibilityRole="alert" mark={{ icon: Warning, tone: 'negative' }} words={words} />
  );
  // Without a retry there is nothing to press, so the plain alert is returned.
  if (!onRetry) return block;
  return (
    <Touchable
      accessibilityHint={t('NOTIFICATIONS_THREADED.A11Y.RETRY_HINT')}
      accessibilityLabel={`${labelOf(words)}.`}
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onRetry()}
    >
      {block}
    </Touchable>
  );
}

export function LoadingState({ size = 'large' }: { size?: 'large' | 'small' }) {
  const { t } = useTranslation();
  const { loadingIndicator } = useNotificationColors();
  return (
    <Layout
      accessibilityLabel={t('NOTIFICATIONS_THREADED.A11Y.LOADING')}
      accessibilityRole="progressbar"
      align="center"
      grow
      justify="center"
      spacing={7}
    >
      <LoadingSpinner aria-hidden color={loadingIndicator} size={size === 'large' ? 'lg' : 'sm'} />
    </Layout>
  );
}
