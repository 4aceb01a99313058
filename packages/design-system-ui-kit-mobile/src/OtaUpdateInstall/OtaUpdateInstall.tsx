import { Vorlan } from '@frontend/design-system-icons';
import { Layout } from '../Layout';
import { LoadingSpinner } from '../LoadingSpinner';
import { Screen } from '../Screen';
import { Text } from '../Text';

/** Stands in for the app while an update of its scripts is downloaded and applied. */
export const OtaUpdateInstall = ({ statusUpdatingCopy }: { statusUpdatingCopy: string }) => (
  <Screen>
    <Layout flex align="center" justify="center" spacingHorizontal={9}>
      <Vorlan size="3xl" tone="brand" />
      <Layout align="center" spacingTop={5}>
        <LoadingSpinner size="sm" tone="primary" />
        <Text aria-live="polite" spacingTop={3} textAlign="center" type="body2">
          {statusUpdatingCopy}
        </Text>
      </Layout>
    </Layout>
  </Screen>
);
