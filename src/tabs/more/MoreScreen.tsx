/*
 * Draws the More tab from content that editors manage. The query's answer goes through
 * `QueryState`, which gets a skeleton and a text for the empty case, and each section of the
 * content becomes a `MoreSection`.
 */
import { Layout, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { TabBarPlaceHolder } from '../../components/TabBar';
import { SessionEndedNotice } from '../../customer/signIn';
import { TabNavBar } from '../header';

import { MoreSection } from './MoreSection';
import { MoreViewSkeleton } from './MoreViewSkeleton';
import { useTranslation } from './texts';
import { useGetMoreScreen } from './useGetMoreScreen';

/** Further products, shortcuts and the maker's other apps. */
export function MoreScreen() {
  const { t } = useTranslation();
  // Until `isSuccess` holds, the data is handed on as undefined, even if there is some. A success
  // without `content_items` becomes an empty list, which keeps "nothing there" apart from "no
  // answer".
  const { data, isSuccess, ...query } = useGetMoreScreen();
  return (
    <Screen header={<TabNavBar screen="More" />} scrollable testID="MoreScreen">
      <QueryState
        empty={{ title: t('MORE.EMPTY.TITLE'), body: t('MORE.EMPTY.BODY') }}
        name="More"
        query={{ ...query, data: isSuccess ? (data?.content_items ?? []) : undefined }}
        size="screen"
        skeleton={<MoreViewSkeleton />}
      >
        {(sections) => (
          <Screen.ScrollView>
            <Layout gap={8} spacingVertical={5}>
              <SessionEndedNotice spacingHorizontal={5} />
              {sections.map((section) => (
                <MoreSection key={section._key} section={section} />
              ))}
            </Layout>
            <TabBarPlaceHolder />
          </Screen.ScrollView>
        )}
      </QueryState>
    </Screen>
  );
}
