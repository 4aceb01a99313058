/*
 * Renders the messages that take the place of the holdings, one for an empty portfolio and one for
 * a failed load. Both go through the same centred layout, which adds the illustration and marks
 * the title as a header for screen readers. The failure also passes a retry button as a child.
 */
import { isScreenShort } from '@frontend/design-system-core';
import {
  FundAccount,
  type IllustrationSource,
  NotFound,
} from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Illustration,
  InfoContent,
  type InfoContentProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';

/**
 * Worked out once, when the module loads: 104 on a short screen, 160 on others.
 */
const ILLUSTRATION_WIDTH = isScreenShort ? 104 : 160;

/**
 * Remaining props are spread first, so the alignment, decoration, title and horizontal spacing set
 * by the component win over a caller's.
 */
interface PortfolioMessageProps extends InfoContentProps {
  illustration: IllustrationSource;
  title: string;
}

/** Stands where the holdings would, and says why there are none. */
export const PortfolioMessage = ({ illustration, title, ...props }: PortfolioMessageProps) => (
  <InfoContent
    {...props}
    align="center"
    decoration={<Illustration source={illustration} width={ILLUSTRATION_WIDTH} />}
    title={
      <Text accessibilityRole="header" spacingTop={5} textAlign="center" type="editorial4">
        {title}
      </Text>
    }
    spacingHorizontal={7}
  />
);

/** What a customer sees who owns nothing yet. */
export function PortfolioEmpty() {
  const { t } = useTranslation();
  return (
    <PortfolioMessage
      illustration={FundAccount}
      title={t('PORTFOLIO.EMPTY.TITLE')}
      body={t('PORTFOLIO.EMPTY.BODY')}
      spacingVertical={isScreenShort ? 3 : 9}
    />
  );
}

interface PortfolioErrorProps {
  /**
   * The portfolio screen passes `isFetching`, so the button also shows loading during a fetch that
   * it did not start.
   */
  isRetrying: boolean;
  onRetry: () => void;
}

export function PortfolioError({ isRetrying, onRetry }: PortfolioErrorProps) {
  const { t } = useTranslation();
  return (
    <PortfolioMessage
      illustration={NotFound}
      title={t('PORTFOLIO.ERROR.TITLE')}
      body={t('PORTFOLIO.ERROR.BODY')}
      spacingTop={10}
    >
      <Button text={t('PORTFOLIO.ERROR.CTA')} size="lg" loading={isRetrying} onPress={onRetry} />
    </PortfolioMessage>
  );
}
