import { WarningCircle } from '@frontend/design-system-icons';
import { Layout } from '../Layout';
import { Notification } from '../Notification';

/** What went wrong with a whole step. It is read out as it appears. */
export const ErrorNotice = ({ text }: { text: string | undefined }) =>
  text ? (
    <Layout accessibilityRole="alert">
      <Notification icon={WarningCircle} text={text} tone="negative" />
    </Layout>
  ) : null;
