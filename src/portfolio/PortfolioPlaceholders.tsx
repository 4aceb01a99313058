import { FundAccount, NotFound } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, InfoContent } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from 'react-i18next';

/** What a customer sees who owns nothing yet. */
export function PortfolioEmpty() {
  const { t } = useTranslation();
  return (
    <InfoContent
      align="center"
      decoration={<Illustration source={FundAccount} width={160} />}
      title={t('PORTFOLIO.EMPTY.TITLE')}
      body={t('PORTFOLIO.EMPTY.BODY')}
      spacing={9}
    />
  );
}

interface PortfolioErrorProps {
  isRetrying: boolean;
  onRetry: () => void;
}

export function PortfolioError({ isRetrying, onRetry }: PortfolioErrorProps) {
  const { t } = useTranslation();
  return (
    <InfoContent
      align="center"
      decoration={<Illustration source={NotFound} width={160} />}
      title={t('PORTFOLIO.ERROR.TITLE')}
      body={t('PORTFOLIO.ERROR.BODY')}
      spacingHorizontal={9}
      spacingTop={10}
    >
      <Button text={t('PORTFOLIO.ERROR.CTA')} size="lg" loading={isRetrying} onPress={onRetry} />
    </InfoContent>
  );
}
