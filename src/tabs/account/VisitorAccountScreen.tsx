import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { accountTexts, PreferenceMenus } from '../../customer/account';

import { Footer } from './Footer';
import { HelpMenu } from './HelpMenu';

const { useTranslation } = accountTexts;

/** For somebody who isn't signed in: what can be set without an account, and the ways to one. */
export function VisitorAccountScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      footer={<Footer />}
      header={<Screen.NavBar title={t('ACCOUNT.TITLE')} onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="VisitorAccountScreen"
    >
      <Screen.ScrollView>
        <Layout gap={4} spacingVertical={3}>
          <PreferenceMenus />
          <HelpMenu />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
