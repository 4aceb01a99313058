import { Portfolio } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Illustration,
  InfoContent,
  Layout,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from 'react-i18next';
import { TabBarPlaceHolder } from '../components/TabBar';
import { useStartSignInFlow } from '../navigation';
import { SessionEndedNotice } from '../signIn/SessionEndedNotice';
import { GlobalNotifications } from './notices/GlobalNotifications';

export function PortfolioLoggedOutView() {
  const { t } = useTranslation();
  const { startSignInFlow } = useStartSignInFlow();
  return (
    <Screen header={<Screen.NavBar />} testID="PortfolioLoggedOutView">
      <GlobalNotifications spacingBottom={5} spacingHorizontal={5} />
      <SessionEndedNotice spacingHorizontal={5} />
      <Layout flex justify="center" spacingHorizontal={9}>
        <InfoContent
          align="center"
          decoration={<Illustration source={Portfolio} width={160} />}
          title={t('PORTFOLIO.SIGNED_OUT.TITLE')}
          body={t('PORTFOLIO.SIGNED_OUT.BODY')}
        >
          <Button text={t('PORTFOLIO.SIGNED_OUT.CTA')} size="lg" onPress={startSignInFlow} />
        </InfoContent>
      </Layout>
      <TabBarPlaceHolder />
    </Screen>
  );
}
