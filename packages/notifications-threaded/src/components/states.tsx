import { Sparkle, Warning } from '@frontend/design-system-icons';
import {
  CircleIcon,
  type CircleIconProps,
  Layout,
  type LayoutProps,
  LoadingSpinner,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { useNotificationColors } from '../useNotificationColors';

interface Words {
  title: string;
  subtitle: string;
}

type StateBlockProps = Words & Pick<CircleIconProps, 'icon' | 'tone'> & LayoutProps;

export const StateBlock = ({
  icon,
  tone,
  title,
  subtitle,
  children,
  ...layout
}: StateBlockProps) => (
  <Layout align="center" grow gap={5} justify="center" spacing={9} {...layout}>
    <CircleIcon emphasis="low" icon={icon} size="lg" tone={tone} />
    <Layout gap={2}>
      <Text textAlign="center" type="heading6">
        {title}
      </Text>
      <Text textAlign="center" tone="neutral" type="body2">
        {subtitle}
      </Text>
    </Layout>
    {children}
  </Layout>
);

const labelOf = ({ title, subtitle }: Words) => `${title}. ${subtitle}`;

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
    <StateBlock
      {...words}
      accessibilityLabel={labelOf(words)}
      accessibilityRole="text"
      icon={Sparkle}
      tone="neutral"
    />
  );
}

export function ErrorState({ onRetry, ...props }: Partial<Words> & { onRetry?: () => void }) {
  const { t } = useTranslation();
  const words = useWords('ERROR', props);
  const block = (
    <StateBlock
      {...words}
      accessibilityLabel={labelOf(words)}
      accessibilityRole="alert"
      icon={Warning}
      tone="negative"
    />
  );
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
