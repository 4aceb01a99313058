import {
  Container,
  KeyboardAwareScreen,
  Layout,
  Screen,
  StateMessage,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useDebouncedValue } from '@frontend/hooks';
import { wasGivenUp } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';
import { ArticleList } from '../helpCentre/ArticleList';
import { MIN_SEARCH_LENGTH, searchArticles } from '../helpCentre/searchArticles';
import { type HelpArticle, useHelpCentre } from '../helpCentre/useHelpCentre';
import { type SupportSearchParams, useSupportNavigation } from '../navigation';
import { InAppSupportCenterRouteName } from '../routes';
import { useTranslation } from '../texts';
import { useTrackSupportArticleSearched } from '../tracking';
import { useContactSupport } from '../useContactSupport';
import { RelatedQuestions } from './RelatedQuestions';
import { SearchBar } from './SearchBar';
import { SearchError } from './SearchError';
import { SearchLoadingSkeleton } from './SearchLoadingSkeleton';
import { SummaryHeader } from './SummaryHeader';

const TYPING_PAUSE_MS = 400;

interface AnswerProps {
  articles: readonly HelpArticle[];
  question: string;
  onAsk: (question: string) => void;
}

function Answer({ articles, question, onAsk }: AnswerProps) {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  const { loading, openMessaging } = useContactSupport({
    screenName: InAppSupportCenterRouteName.SUPPORT_SEARCH_SCREEN,
  });
  const { best, others, relatedQuestions } = searchArticles(articles, question);
  if (!best) {
    return (
      <StateMessage
        action={{ text: t('COMMON.CONTACT_SUPPORT'), loading, onPress: () => openMessaging() }}
        body={t('INAPP_SUPPORT_CENTER.SEARCH.NOTHING_BODY')}
        spacingVertical={9}
        title={t('INAPP_SUPPORT_CENTER.SEARCH.NOTHING')}
      />
    );
  }
  return (
    <Layout gap={5}>
      <Container>
        <Layout gap={3}>
          <SummaryHeader />
          <Text type="body1">{best.summary}</Text>
          <TextLink
            onPress={() =>
              navigation.navigate(InAppSupportCenterRouteName.SUPPORT_ARTICLE, {
                articleId: best.slug,
              })
            }
            text={best.title}
          />
        </Layout>
      </Container>
      {others.length > 0 && <ArticleList articles={others} />}
      {relatedQuestions.length > 0 && (
        <RelatedQuestions onRelatedQuestionPress={onAsk} questions={relatedQuestions} />
      )}
    </Layout>
  );
}

/** Answers from the help centre while the customer types. */
export function InAppSupportSearchScreen({
  route: {
    params: { searchTerm, topic: topicSlug },
  },
}: {
  route: { params: SupportSearchParams };
}) {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  const [term, setTerm] = useState(searchTerm);
  const question = useDebouncedValue(term, TYPING_PAUSE_MS).trim();
  const isSearch = question.length >= MIN_SEARCH_LENGTH;
  const { data, error, isFetching, refetch } = useHelpCentre();
  const track = useTrackSupportArticleSearched();
  useEffect(() => {
    if (isSearch) void track(question);
  }, [isSearch, question, track]);

  const topic = data?.topics.find(({ slug }) => slug === topicSlug);
  const articles = data?.articles.filter((article) => !topic || article.topic === topic.slug) ?? [];

  function renderBody() {
    if (isFetching && !data) return <SearchLoadingSkeleton />;
    if (!data) {
      return (
        <SearchError
          errorType={wasGivenUp(error) ? 'timeout' : undefined}
          onRefresh={() => void refetch()}
        />
      );
    }
    if (isSearch) return <Answer articles={articles} onAsk={setTerm} question={question} />;
    return <ArticleList articles={topic ? articles : articles.filter((each) => each.is_popular)} />;
  }

  return (
    <KeyboardAwareScreen
      header={
        <Screen.NavBar
          onBack={navigation.goBack}
          title={topic?.title ?? t('INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.AI_SEARCH_HEADING')}
        >
          <Layout spacingBottom={4} spacingHorizontal={6}>
            <SearchBar autoFocus={!topicSlug} onChange={setTerm} value={term} />
          </Layout>
        </Screen.NavBar>
      }
      scrollable
      spacingHorizontal={6}
      testID="SupportSearch"
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">{renderBody()}</Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
