import { WarningExclMark } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

interface SearchErrorProps {
  /** "timeout" for a search that took too long. */
  errorType?: string;
  onRefresh: () => void;
}

export function SearchError({ errorType, onRefresh }: SearchErrorProps) {
  const { t } = useTranslation();
  const isTimeout = errorType === 'timeout';
  return (
    <Layout accessibilityRole="alert" align="center" gap={5} spacingVertical={9}>
      <Illustration source={WarningExclMark} width={72} />
      <Layout gap={3}>
        <Text textAlign="center" type="heading6">
          {isTimeout
            ? t('INAPP_SUPPORT_CENTER.SEARCH.TIMEOUT_TITLE')
            : t('INAPP_SUPPORT_CENTER.COMMON.SOMETHING_WENT_WRONG')}
        </Text>
        <Text textAlign="center" tone="neutral" type="body2">
          {isTimeout
            ? t('INAPP_SUPPORT_CENTER.SEARCH.TIMEOUT_DESCRIPTION')
            : t('INAPP_SUPPORT_CENTER.COMMON.PLEASE_TRY_AGAIN')}
        </Text>
      </Layout>
      <Button
        emphasis="medium"
        onPress={() => onRefresh()}
        size="sm"
        text={t('INAPP_SUPPORT_CENTER.SEARCH.REFRESH')}
      />
    </Layout>
  );
}
