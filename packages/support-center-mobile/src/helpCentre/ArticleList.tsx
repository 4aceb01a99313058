import { Container, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useSupportNavigation } from '../navigation';
import { InAppSupportCenterRouteName } from '../routes';
import type { HelpArticle } from './useHelpCentre';

export function ArticleList({ articles }: { articles: readonly HelpArticle[] }) {
  const navigation = useSupportNavigation();
  return (
    <Container horizontalPaddingSize="md" verticalPaddingSize="none">
      {articles.map(({ slug, title }) => (
        <ListItem
          key={slug}
          onPress={() =>
            navigation.navigate(InAppSupportCenterRouteName.SUPPORT_ARTICLE, { articleId: slug })
          }
          showNavigationHint
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel wrap>{title}</ListItem.LeftPrimaryLabel>
          </ListItem.Left>
        </ListItem>
      ))}
    </Container>
  );
}
