/*
 * Shows one help article by its id, with a header, the content and a footer for contacting
 * support. The id serves three ends: it is the content key, the title given to the footer, and the
 * source of the web address. That address goes both to the footer and to the link offered as the
 * content's `elsewhere`.
 */
import { Screen, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { openUrlIfPossible } from '@frontend/linking';
import { useRoute } from '@react-navigation/native';
import { SupportCenterFooter } from '../cms/SupportCenterFooter';
import { SupportContent } from '../cms/SupportContent';
import { SupportTitleHeader } from '../cms/SupportTitleHeader';
import { type SupportArticleParams, useSupportNavigation } from '../navigation';
import { useTranslation } from '../texts';
import { buildSupportArticleUrl } from './supportArticles';

interface SupportArticleProps {
  route: { params: SupportArticleParams };
  /**
   * As a modal the header hides its back action, so closing is the way out; both lead to `goBack`.
   */
  isModal?: boolean;
}

/** An article of the help centre. */
export function SupportArticleScreen({
  route: {
    params: { articleId, hideContactUsButton = false },
  },
  isModal = false,
}: SupportArticleProps) {
  const { t } = useTranslation();
  const { goBack } = useSupportNavigation();
  // Taken from the route rather than fixed, since the same component can be registered under more
  // than one name.
  const screenName = useRoute().name;
  const articleUrl = buildSupportArticleUrl(articleId);
  return (
    <Screen
      footer={
        !hideContactUsButton && (
          <SupportCenterFooter options={{ screenName, articleTitle: articleId, articleUrl }} />
        )
      }
      header={
        <SupportTitleHeader
          backAction={goBack}
          closeAction={goBack}
          forceSafeArea
          hideBackAction={isModal}
          isModal={isModal}
        />
      }
      isModal={isModal}
      scrollable
      spacingHorizontal={6}
      testID="SupportArticle"
    >
      <Screen.ScrollView>
        <SupportContent
          contentKey={articleId}
          elsewhere={
            <TextLink
              onPress={() => void openUrlIfPossible(articleUrl)}
              text={t('INAPP_SUPPORT_CENTER.ARTICLE.ON_THE_WEB')}
            />
          }
        />
      </Screen.ScrollView>
    </Screen>
  );
}

/**
 * `isModal` comes after the spread, so it wins over a false value in the props.
 */
export const SupportArticleModal = (props: SupportArticleProps) => (
  <SupportArticleScreen {...props} isModal />
);
