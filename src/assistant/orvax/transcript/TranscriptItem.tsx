import { Card, ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import { type ComponentType, memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { StreamingText } from '../../../components/chat';
import { toSpokenText } from '../../../components/markdown';

import { ReadOut } from '../../../components/ReadOut';
import type { OrvaxArtifact, OrvaxChatItem, TextMessageItem } from '../projection/types';
import { useTranslation } from '../texts';
import { ChatBubble } from './ChatBubble';
import { ChatRow } from './ChatRow';
import { GenericUnsupportedBlock } from './GenericUnsupportedBlock';
import { type ArtifactCardProps, artifactRenderers, itemRenderers } from './renderers';

interface TranscriptItemProps {
  item: OrvaxChatItem;
  /** It has come while the customer was looking. */
  isNew: boolean;
  /** It is still arriving. */
  isStreaming: boolean;
}

/** A part that can't be drawn, by whatever the agent has sent, takes only itself away. */
const Guarded = ({ item, children }: { item: OrvaxChatItem; children: ReactNode }) => (
  <ErrorBoundary name={`Orvax ${item.kind}`} resetKey={item}>
    {children}
  </ErrorBoundary>
);

interface AnswerProps extends Pick<TranscriptItemProps, 'isNew' | 'isStreaming'> {
  text: string;
}

function Answer({ text, isNew, isStreaming }: AnswerProps) {
  const shown = <StreamingText isStreaming={isStreaming} markdown={text} />;
  if (!isNew) return shown;
  return (
    <ReadOut isComplete={!isStreaming} text={toSpokenText(text)}>
      {shown}
    </ReadOut>
  );
}

function TextMessage({
  item,
  isNew,
  isStreaming,
}: TranscriptItemProps & { item: TextMessageItem }) {
  const { t } = useTranslation();
  const isOwn = item.role === 'user';
  if (item.text.trim() === '') return null;
  return (
    <View accessibilityLabel={t(isOwn ? 'ORVAX_CHAT.YOU' : 'ORVAX_CHAT.TITLE')} role="article">
      <ChatRow
        align={isOwn ? 'right' : 'left'}
        animateEntering={isNew}
        animateExiting={false}
        animateLayout={false}
      >
        {isOwn ? (
          <ChatBubble text={item.text} variant="user" />
        ) : (
          <Answer text={item.text} isNew={isNew} isStreaming={isStreaming} />
        )}
      </ChatRow>
    </View>
  );
}

/** What belongs to the item's kind, or says that this version of the app has nothing for it. */
function ItemCard({ item }: { item: Exclude<OrvaxChatItem, TextMessageItem> }) {
  if (item.kind === 'artifact') {
    const Shown = artifactRenderers[item.artifact.type] as
      | ComponentType<ArtifactCardProps<OrvaxArtifact>>
      | undefined;
    return Shown ? (
      <Shown
        artifact={item.artifact}
        artifactItemId={item.id}
        isDecisionOnItsWay={item.isDecisionOnItsWay}
        isPendingResolution={item.isPendingResolution}
        outcome={item.outcome}
      />
    ) : (
      <GenericUnsupportedBlock item={{ serverBlockType: item.artifact.type }} />
    );
  }
  const Shown = itemRenderers[item.kind] as ComponentType<{ item: OrvaxChatItem }> | undefined;
  return Shown ? (
    <Shown item={item} />
  ) : (
    <GenericUnsupportedBlock item={{ serverBlockType: item.kind }} />
  );
}

/** These bring a row for the question and another for the answer. */
const hasOwnRows = ({ kind }: OrvaxChatItem) =>
  kind === 'questionnaire' || kind === 'question_card';

/** Drawn again only when its item changes, and not with every piece of text that arrives. */
export const TranscriptItem = memo(function TranscriptItem(props: TranscriptItemProps) {
  const { item, isNew, isStreaming } = props;
  if (item.kind === 'text_message') {
    return (
      <Guarded item={item}>
        <TextMessage {...props} item={item} />
      </Guarded>
    );
  }
  const isUnread = item.kind === 'unsupported' && item.reason !== 'invalid_payload';
  const isAtWork = isUnread && isStreaming;
  // A call that was cut off has nothing to show.
  if (item.kind === 'unsupported' && !item.args && !isAtWork) return null;
  const shown = (
    <Guarded item={item}>
      {isAtWork ? <Card fullWidth skeleton /> : <ItemCard item={item} />}
    </Guarded>
  );
  if (hasOwnRows(item)) return shown;
  return (
    <ChatRow align="left" animateEntering={isNew}>
      {shown}
    </ChatRow>
  );
});
