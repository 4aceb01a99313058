/*
 * Fills the portfolio screen for a customer who is signed out: notifications first, then an
 * illustrated message, and a footer whose button starts the sign-in flow. The notice about an
 * ended session stands in the footer, right above that button.
 */
import { Portfolio } from '@frontend/design-system-mobile-illustrations';
import { Button, Layout, Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { TabBarPlaceHolder } from '../components/TabBar';
import { useStartSignInFlow } from '../navigation';
import { SessionEndedNotice } from '../signIn/SessionEndedNotice';
import { GlobalNotifications } from './notices/GlobalNotifications';
import { useTranslation } from './texts';

export function PortfolioLoggedOutView() {
  const { t } = useTranslation();
  const { startSignInFlow } = useStartSignInFlow();
  // `flexGrow: 1` stretches short content to the height of the scroll view, which gives the inner
  // layout spare room to centre the message in. Content that is taller still scrolls.
  return (
    <Screen
      footer={
        <Layout spacingHorizontal={5} spacingTop={5}>
          <SessionEndedNotice spacingBottom={5} />
          <Button text={t('PORTFOLIO.SIGNED_OUT.CTA')} size="xxl" onPress={startSignInFlow} />
          <TabBarPlaceHolder />
        </Layout>
      }
      header={<Screen.NavBar />}
      scrollable
      testID="PortfolioLoggedOutView"
    >
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <GlobalNotifications spacingBottom={5} spacingHorizontal={5} />
        <Layout flex justify="center">
          <StateMessage
            size="screen"
            illustration={Portfolio}
            title={t('PORTFOLIO.SIGNED_OUT.TITLE')}
            body={t('PORTFOLIO.SIGNED_OUT.BODY')}
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
