/*
 * Shows the questions about borrowing in compact form, then the disclosure for the borrow asset,
 * on a scrolling screen that closes by going back.
 */
import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useBorrowAsset } from '../../../markets/loans';

import { LoanCentreFaq, LoanCentreProductDisclosure } from './faq';
import { useTranslation } from './texts';

export function BorrowFaqSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The hook inside this markup is called on every render, so its order holds. Putting that
  // element behind a condition would break it.
  return (
    <Screen
      header={<Screen.NavBar onClose={navigation.goBack} title={t('LOAN_CENTRE.ABOUT')} />}
      scrollable
      spacingHorizontal={5}
    >
      <Screen.ScrollView>
        <Layout gap={6} spacingVertical={4}>
          <LoanCentreFaq isCompact />
          <LoanCentreProductDisclosure borrowAsset={useBorrowAsset()} />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
