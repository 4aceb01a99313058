/*
 * Fills the amount step while its figures load or after they failed to. The loading state imitates
 * the layout with skeleton bars, and the error state offers a retry that is left entirely to the
 * caller. Neither holds any state of its own.
 */
import { Button, Layout, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';

/**
 * Shared by both states, and by the block around the tall bar, which thereby takes up the height
 * that is left over.
 */
const GROWING = { flexGrow: 1 };

const Bar = ({ width, height }: { width: number | `${number}%`; height: number }) => (
  <Skeleton style={{ width, height, borderRadius: 12 }} />
);

export function BorrowDefineLoadingState() {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityLabel={t('BORROW_FLOW.AMOUNT.LABEL')}
      accessibilityRole="progressbar"
      align="center"
      gap={5}
      spacingVertical={5}
      style={GROWING}
    >
      <Bar height={20} width={220} />
      <Bar height={48} width={200} />
      <Bar height={24} width={240} />
      <Layout justify="center" style={GROWING}>
        <Bar height={320} width={120} />
      </Layout>
      <Bar height={18} width={100} />
      <Bar height={48} width="100%" />
      <Bar height={56} width="100%" />
    </Layout>
  );
}

export function BorrowDefineErrorState({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityRole="alert"
      align="center"
      gap={5}
      justify="center"
      spacing={7}
      style={GROWING}
    >
      <Text textAlign="center">{t('BORROW_FLOW.AMOUNT.FETCH_ERROR')}</Text>
      <Button onPress={onRetry} size="lg" text={t('COMMON.RETRY')} />
    </Layout>
  );
}
