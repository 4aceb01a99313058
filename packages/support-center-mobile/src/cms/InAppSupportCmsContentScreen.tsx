/*
 * Shows the content named by the route's `contentKey`, under a header and above the footer that
 * leads to support. The header's back and close actions and Android's back button all end in the
 * same `goBack`. The footer receives a fixed route name as its screen and the content key as its
 * title.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { useAndroidBackButton } from '@frontend/hooks';
import { type SupportContentParams, useSupportNavigation } from '../navigation';
import { InAppSupportCenterRouteName } from '../routes';
import { SupportCenterFooter } from './SupportCenterFooter';
import { SupportContent } from './SupportContent';
import { SupportTitleHeader } from './SupportTitleHeader';

export function InAppSupportCmsContentScreen({
  route: {
    params: { contentKey, isModal, forceSafeArea },
  },
}: {
  route: { params: SupportContentParams };
}) {
  const { goBack } = useSupportNavigation();
  useAndroidBackButton(() => {
    goBack();
    // True marks the press as handled; otherwise Android's default back action would follow
    // `goBack`.
    return true;
  });
  return (
    <Screen
      bottomPadding={false}
      footer={
        <SupportCenterFooter
          options={{
            screenName: InAppSupportCenterRouteName.SUPPORT_CMS_CONTENT_SCREEN,
            articleTitle: contentKey,
            articleUrl: '',
          }}
        />
      }
      header={
        <SupportTitleHeader
          backAction={goBack}
          closeAction={goBack}
          forceSafeArea={forceSafeArea}
          isModal={isModal}
        />
      }
      scrollable
      spacingHorizontal={6}
      testID="InAppSupportCmsContentScreen"
      tone="primary"
    >
      <Screen.ScrollView>
        <SupportContent contentKey={contentKey} />
      </Screen.ScrollView>
    </Screen>
  );
}
