/*
 * Holds what the primer shows in place of its content: a spinner while loading, or a message with
 * an illustration and a button. Both messages go through PrimerMessage, which builds its text keys
 * from the id.
 */
import {
  type IllustrationSource,
  Warning,
  WarningExclMark,
} from '@frontend/design-system-mobile-illustrations';
import { Button, Layout, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { PictureMessage } from '../../components';
import { SkyScreen } from '../SkyScreen';
import { useTranslation } from '../texts';

interface PrimerStateProps {
  onClose: () => void;
}

export const PrimerScreenLoading = ({ onClose }: PrimerStateProps) => (
  <SkyScreen onClose={onClose}>
    <Layout align="center" flex justify="center">
      <LoadingSpinner tone="brand" />
    </Layout>
  </SkyScreen>
);

interface PrimerMessageProps extends PrimerStateProps {
  /**
   * Part of three text keys: title, body and button. A new id needs all three.
   */
  id: 'error' | 'notEligible';
  illustration: IllustrationSource;
  hasNavBar?: boolean;
}

function PrimerMessage({ id, illustration, hasNavBar, onClose }: PrimerMessageProps) {
  const { t } = useTranslation();
  // The footer button calls onClose in both messages. SkyScreen is given it only with hasNavBar,
  // which the error message leaves out.
  return (
    <SkyScreen
      footer={<Button onPress={onClose} size="xl" text={t(`spinGame.primerScreen.${id}.button`)} />}
      onClose={hasNavBar ? onClose : undefined}
    >
      <PictureMessage
        illustration={illustration}
        title={t(`spinGame.primerScreen.${id}.title`)}
        body={t(`spinGame.primerScreen.${id}.body`)}
      />
    </SkyScreen>
  );
}

export const PrimerScreenError = (props: PrimerStateProps) => (
  <PrimerMessage {...props} id="error" illustration={WarningExclMark} />
);

export const PrimerScreenNotEligible = (props: PrimerStateProps) => (
  <PrimerMessage {...props} hasNavBar id="notEligible" illustration={Warning} />
);
