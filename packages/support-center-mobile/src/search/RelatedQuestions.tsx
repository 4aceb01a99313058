import { ChevronRight } from '@frontend/design-system-icons';
import { Container, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import { useTranslation } from '../texts';

interface RelatedQuestionsProps {
  questions: readonly string[];
  onRelatedQuestionPress: (question: string) => void;
}

export function RelatedQuestions({ questions, onRelatedQuestionPress }: RelatedQuestionsProps) {
  const { t } = useTranslation();
  return (
    <Container>
      <Text accessibilityRole="header" spacingBottom={3} tone="neutral" type="caption1">
        {t('INAPP_SUPPORT_CENTER.SEARCH.RELATED_QUESTIONS').toUpperCase()}
      </Text>
      {questions.map((question) => (
        <Touchable
          accessibilityRole="button"
          key={question}
          onPress={() => onRelatedQuestionPress(question)}
          testID="related-question-item"
        >
          <Layout align="center" gap={4} horizontal spacingVertical={4}>
            <View style={{ flex: 1 }}>
              <Text type="body2">{question}</Text>
            </View>
            <ChevronRight size="sm" tone="neutral" />
          </Layout>
        </Touchable>
      ))}
    </Container>
  );
}
