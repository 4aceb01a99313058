import { FundAccount, NotFound } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

const ILLUSTRATION_WIDTH = 140;

interface MessageProps {
  illustration: ComponentProps<typeof Illustration>['source'];
  title: string;
  body: string;
  children?: ReactNode;
}

const Message = ({ illustration, title, body, children }: MessageProps) => (
  <Layout align="center" gap={3} spacingHorizontal={7} spacingVertical={7}>
    <Illustration source={illustration} width={ILLUSTRATION_WIDTH} />
    <Text type="heading5" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    <Text tone="neutral" textAlign="center">
      {body}
    </Text>
    {children}
  </Layout>
);

/** What a customer sees who owns nothing yet. */
export function PortfolioEmpty() {
  const { t } = useTranslation();
  return (
    <Message
      illustration={FundAccount}
      title={t('PORTFOLIO.EMPTY.TITLE')}
      body={t('PORTFOLIO.EMPTY.BODY')}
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
    <Message
      illustration={NotFound}
      title={t('PORTFOLIO.ERROR.TITLE')}
      body={t('PORTFOLIO.ERROR.BODY')}
    >
      <Button
        text={t('PORTFOLIO.ERROR.CTA')}
        loading={isRetrying}
        onPress={onRetry}
        spacingTop={3}
      />
    </Message>
  );
}
