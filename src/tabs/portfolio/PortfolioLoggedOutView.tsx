/*
 * Draws the portfolio tab for someone who is not signed in: a welcome with a picture, and below it
 * the ways to sign in or create an account. The buttons sit in the footer of the screen, outside
 * the scrolled content, so they stay in reach however many notifications push the welcome down.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { Portfolio } from '@frontend/design-system-mobile-illustrations';
import { Button, InfoContent, Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useStartSignInFlow } from '../../base/navigation';
import { GlobalNotifications } from '../../components/GlobalNotifications';
import { InfoContentVideo } from '../../components/InfoContentVideo';
import { VisitorTabBarPlaceHolder } from '../../components/TabBar';
import { CreateAccountButton, SessionEndedNotice } from '../../customer/signIn';
import { HeaderLeftUserAvatar } from '../header';
import { useTranslation } from './texts';

export function PortfolioLoggedOutView() {
  const { t } = useTranslation();
  // A short screen gets a picture of 150 instead of 200, which leaves more room for the text.
  const pictureSize = useIsScreenShort() ? 150 : 200;
  // The same hook starts the flow and tells that it is starting, so the button shows its loading
  // state until the flow is under way.
  const { startSignInFlow, isLoading: isStartingSignIn } = useStartSignInFlow();
  // With flexGrow the content is at least as tall as the scroll view, which lets the welcome be
  // centred in what the notifications leave free; longer content still scrolls.
  return (
    <Screen
      footer={
        <Layout spacingHorizontal={5} spacingTop={5}>
          <SessionEndedNotice spacingBottom={5} />
          <Button
            text={t('PORTFOLIO.SIGNED_OUT.CTA')}
            size="xxl"
            loading={isStartingSignIn}
            onPress={startSignInFlow}
          />
          <Layout spacingTop={3}>
            <CreateAccountButton />
          </Layout>
          <VisitorTabBarPlaceHolder />
        </Layout>
      }
      header={<Screen.NavBar headerLeft={<HeaderLeftUserAvatar />} />}
      scrollable
      testID="PortfolioLoggedOutView"
    >
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <GlobalNotifications spacingBottom={5} spacingHorizontal={5} />
        <Layout flex justify="center" spacingHorizontal={9}>
          <InfoContent
            align="center"
            body={t('NEXT_BEST_ACTIONS.WELCOME.BODY')}
            decoration={<InfoContentVideo size={pictureSize} source={Portfolio} />}
            title={t('NEXT_BEST_ACTIONS.WELCOME.HEADING')}
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
