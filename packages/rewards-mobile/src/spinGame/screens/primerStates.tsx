import {
  type IllustrationSource,
  Warning,
  WarningExclMark,
} from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Illustration,
  Layout,
  LoadingSpinner,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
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
  id: 'error' | 'notEligible';
  illustration: IllustrationSource;
  hasNavBar?: boolean;
}

function PrimerMessage({ id, illustration, hasNavBar, onClose }: PrimerMessageProps) {
  const { t } = useTranslation();
  return (
    <SkyScreen
      footer={<Button onPress={onClose} size="xl" text={t(`spinGame.primerScreen.${id}.button`)} />}
      onClose={hasNavBar ? onClose : undefined}
    >
      <Layout align="center" flex gap={4} justify="center" spacingHorizontal={6}>
        <Illustration source={illustration} width={192} />
        <Text accessibilityRole="header" textAlign="center" type="heading3">
          {t(`spinGame.primerScreen.${id}.title`)}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t(`spinGame.primerScreen.${id}.body`)}
        </Text>
      </Layout>
    </SkyScreen>
  );
}

export const PrimerScreenError = (props: PrimerStateProps) => (
  <PrimerMessage {...props} id="error" illustration={WarningExclMark} />
);

export const PrimerScreenNotEligible = (props: PrimerStateProps) => (
  <PrimerMessage {...props} hasNavBar id="notEligible" illustration={Warning} />
);
