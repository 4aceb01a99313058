import { iconByName, QuestionMarkCircle } from '@frontend/design-system-icons';
import {
  Container,
  Layout,
  ListItem,
  QueryState,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useSupportNavigation } from '../navigation';
import { InAppSupportCenterRouteName } from '../routes';
import { useTranslation } from '../texts';
import { ArticleList } from './ArticleList';
import { type HelpTopic, useHelpCentre } from './useHelpCentre';

function TopicRow({ slug, title, icon = '', content_key: contentKey }: HelpTopic) {
  const navigation = useSupportNavigation();
  const open = () =>
    contentKey
      ? navigation.navigate(InAppSupportCenterRouteName.SUPPORT_CMS_CONTENT_SCREEN, { contentKey })
      : navigation.navigate(InAppSupportCenterRouteName.SUPPORT_SEARCH_SCREEN, {
          searchTerm: '',
          topic: slug,
        });
  return (
    <ListItem
      icon={<ListItem.CircleIcon icon={iconByName(icon) ?? QuestionMarkCircle} />}
      onPress={open}
      showNavigationHint
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>{title}</ListItem.LeftPrimaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

/** What others ask most, and all subjects. */
export function HelpTopics() {
  const { t } = useTranslation();
  return (
    <QueryState name="HelpTopics" query={useHelpCentre()}>
      {({ topics, articles }) => (
        <Layout gap={7}>
          <Layout gap={4}>
            <Text accessibilityRole="header" type="label2">
              {t('INAPP_SUPPORT_CENTER.HELP.POPULAR')}
            </Text>
            <ArticleList articles={articles.filter((article) => article.is_popular).slice(0, 4)} />
          </Layout>
          <Layout gap={4}>
            <Text accessibilityRole="header" type="label2">
              {t('INAPP_SUPPORT_CENTER.HELP.TOPICS')}
            </Text>
            <Container horizontalPaddingSize="md" verticalPaddingSize="none">
              {topics.map((topic) => (
                <TopicRow key={topic.slug} {...topic} />
              ))}
            </Container>
          </Layout>
        </Layout>
      )}
    </QueryState>
  );
}
