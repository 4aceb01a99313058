import { iconByName, QuestionMarkCircle } from '@frontend/design-system-icons';
import {
  Container,
  Layout,
  ListItem,
  QueryState,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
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

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Layout gap={4}>
    <Text accessibilityRole="header" type="label2">
      {title}
    </Text>
    {children}
  </Layout>
);

/** What others ask most, and all subjects that there is something to read of. */
export function HelpTopics() {
  const { t } = useTranslation();
  return (
    <QueryState name="HelpTopics" query={useHelpCentre()}>
      {({ topics, articles }) => {
        const popular = articles.filter((article) => article.is_popular).slice(0, 4);
        const readable = topics.filter(
          ({ slug, content_key }) => content_key || articles.some(({ topic }) => topic === slug),
        );
        return (
          <Layout gap={7}>
            {popular.length > 0 && (
              <Section title={t('INAPP_SUPPORT_CENTER.HELP.POPULAR')}>
                <ArticleList articles={popular} />
              </Section>
            )}
            <Section title={t('INAPP_SUPPORT_CENTER.HELP.TOPICS')}>
              <Container horizontalPaddingSize="md" verticalPaddingSize="none">
                {readable.map((topic) => (
                  <TopicRow key={topic.slug} {...topic} />
                ))}
              </Container>
            </Section>
          </Layout>
        );
      }}
    </QueryState>
  );
}
