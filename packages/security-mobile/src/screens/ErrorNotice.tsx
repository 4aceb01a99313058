import { WarningCircle } from '@frontend/design-system-icons';
import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';

/** What went wrong with a whole step. It is read out as it appears. */
export const ErrorNotice = ({ text }: { text: string | undefined }) =>
  text ? (
    <Layout accessibilityRole="alert">
      <Notification icon={WarningCircle} text={text} tone="negative" />
    </Layout>
  ) : null;
