/*
 * Shows the futures contracts as a screen with a search field above the list. The screen owns the
 * search term: the field in the list's header sets it, and the list filters by it. The navigation
 * bar leads to the introduction and, for futures users, to their history.
 */
import { BackHistory, InfoCircle } from '@frontend/design-system-icons';
import { IconButton, Layout, Screen, SearchInput } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useIsFuturesUser } from '../../../markets/futures';

import { StatusNotice } from '../status/StatusNotice';
import { PerpsSearchList } from './PerpsSearchList';
import { useTranslation } from './texts';

/** All contracts that the customer may trade. */
export function FuturesContractSelect() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Decides only whether the history button shows; the list and the search are there for other
  // customers too.
  const isFuturesUser = useIsFuturesUser();
  // Kept here rather than in the list, because the input is built here and handed down as the
  // list's header. An empty term is the starting state.
  const [term, setTerm] = useState('');
  return (
    <Screen
      header={
        <Screen.NavBar
          headerRight={
            <>
              {isFuturesUser && (
                <IconButton
                  accessibilityLabel={t('FUTURES.CONTRACTS.HISTORY')}
                  icon={BackHistory}
                  onPress={() => navigation.navigate('FuturesHistory')}
                />
              )}
              <IconButton
                accessibilityLabel={t('FUTURES.CONTRACTS.HOW_IT_WORKS')}
                icon={InfoCircle}
                onPress={() => navigation.navigate('FuturesMultiSlidesIntroScreen')}
              />
            </>
          }
          onBack={navigation.goBack}
          title={t('FUTURES.CONTRACTS.TITLE')}
        />
      }
      scrollable
      testID="FuturesContractSelect"
    >
      <PerpsSearchList
        header={
          <Layout gap={3} spacingVertical={3}>
            <StatusNotice isInset />
            <SearchInput
              onChange={setTerm}
              placeholder={t('FUTURES.CONTRACTS.SEARCH')}
              value={term}
            />
          </Layout>
        }
        searchTerm={term}
      />
    </Screen>
  );
}
