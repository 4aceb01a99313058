/*
 * Lists the sources of one answer, each as a link that opens its page. The route carries only the
 * message's id; the sources are observed in the chat store, so the list follows the message while
 * the sheet is open. Icons and domains come from `useSourceIcons` as maps by address, which is
 * also the key of each row.
 */
import { Foundation } from '@frontend/design-system-core';
import { Globe } from '@frontend/design-system-icons';
import { BottomSheet, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useRouteParams } from '../../../base/navigation';
import { openWebPage } from '../openWebPage';
import { messagesById$ } from '../store/chatStore';
import type { ChatSource } from '../store/types';
import { useTranslation } from '../texts';
import { useSourceIcons } from './useSourceIcons';

/**
 * One shared list, because the effect in `useSourceIcons` depends on the list's identity: a new
 * empty array on each render would run it each time.
 */
const NO_SOURCES: readonly ChatSource[] = [];

function SiteIcon({ favicon }: { favicon: string | undefined }) {
  // Kept per row: one icon that can't be loaded turns into the globe, and the others stay.
  const [hasFailed, setHasFailed] = useState(false);
  if (!favicon || hasFailed) return <Globe size="md" tone="neutral" />;
  return (
    <Image
      accessible={false}
      source={{ uri: favicon }}
      style={styles.icon}
      onError={() => setHasFailed(true)}
    />
  );
}

export function SourcesBottomSheet() {
  const { t } = useTranslation();
  const { messageId } = useRouteParams<'SourcesBottomSheet'>();
  // A message that is gone, or has no sources, gives an empty sheet and no error.
  const sources = useObserved(() => messagesById$[messageId]?.sources.get()) ?? NO_SOURCES;
  // The domain stands in for a missing title; where there is a title, the domain goes below it as
  // a second line.
  const { favicons, domains } = useSourceIcons(sources);
  return (
    <BottomSheet isScreensPanel scrollable title={t('TRADE_CHAT_AI.CHAT.SOURCES.TITLE')}>
      <Layout spacingHorizontal={5}>
        {sources.map(({ url, title }) => (
          <ListItem
            accessibilityRole="link"
            icon={<SiteIcon favicon={favicons.get(url)} />}
            key={url}
            onPress={() => openWebPage(url)}
          >
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel>{title ?? domains.get(url)}</ListItem.LeftPrimaryLabel>
              {title && <ListItem.SecondaryLabel>{domains.get(url)}</ListItem.SecondaryLabel>}
            </ListItem.Left>
          </ListItem>
        ))}
      </Layout>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  icon: { width: 32, height: 32, borderRadius: Foundation.borderRadius[3] },
});
