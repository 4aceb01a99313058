import { Text } from '@frontend/design-system-ui-kit-mobile';
import { EU_WEB_HOST, openUrlIfPossible } from '@frontend/linking';
import { Trans } from './texts';

/** For the review of customers in the European Economic Area. */
export const EEADisclaimer = () => (
  <Text textAlign="center" tone="neutral" type="body4">
    <Trans
      components={{
        Link1: (
          <Text
            accessibilityRole="link"
            onPress={() => void openUrlIfPossible(`${EU_WEB_HOST}/priips-kids`)}
            tone="brand"
            type="body4"
          />
        ),
      }}
      i18nKey="FUTURES.REVIEW.EEA_DISCLAIMER"
    />
  </Text>
);
