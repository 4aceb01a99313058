import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export interface SupportArticleParams {
  /** The content service's key, which is also the article's id on the support site. */
  articleId: string;
  hideContactUsButton?: boolean;
}

export interface SupportContentParams {
  contentKey: string;
  isModal?: boolean;
  forceSafeArea?: boolean;
}

export interface SupportWebviewParams {
  url: string;
  title: string;
  /** Runs in the page. Only screens of the app hand one over: no link leads to this route. */
  script?: string;
  onMessage?: (message: string) => void;
}

export interface SupportSearchParams {
  searchTerm: string;
  /** Narrows the search to one subject, whose articles are listed until something is typed. */
  topic?: string;
}

/** The support centre's routes, which the app declares with these parameters. */
export type SupportRoutes = {
  InAppSupportCenterArticle: SupportArticleParams;
  InAppSupportCenterWebviewScreen: SupportWebviewParams;
  InAppSupportChatListScreen: undefined;
  InAppSupportClosedChatScreen: { conversationId: string };
  InAppSupportClosedChatsScreen: undefined;
  InAppSupportCmsContentScreen: SupportContentParams;
  InAppSupportSearchScreen: SupportSearchParams;
};

export const useSupportNavigation = () => useNavigation<NativeStackNavigationProp<SupportRoutes>>();
