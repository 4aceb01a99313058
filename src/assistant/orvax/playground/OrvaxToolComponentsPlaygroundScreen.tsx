/*
 * Draws the cards of the assistant's tools without an agent or a backend, from sample calls; a
 * tool without a sample gets a placeholder. ToolSample turns a tool from the registry into a
 * made-up call, sends it through the projection to a transcript item, and hands that to
 * TranscriptItem. Two controls hold the screen's state: one picks the state of the portfolio
 * builder, the other the answer that the sample calls carry. What a card submits ends in a toast.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import {
  Layout,
  Screen,
  SegmentedControl,
  Text,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { isFiat } from '@frontend/formatting-core';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import { type OrvaxChatUi, OrvaxChatUiProvider } from '../projection/chatUi';
import { frontendToolProjectors, projectFrontendToolCall } from '../projection/toolCalls';
import type { OrvaxToolCallPart } from '../runtime/types';
import { orvaxToolRegistry } from '../tools/registry';
import type { FrontendToolDescriptor, JsonObject } from '../tools/types';
import { TranscriptItem } from '../transcript/TranscriptItem';
import { PortfolioBuilderPlaygroundPreview } from './PortfolioBuilderPlaygroundPreview';
import { SAMPLES } from './samples';
import { BUILDER_STATES, type BuilderStateId } from './states';
import { TodoBlock } from './TodoBlock';

/**
 * The result that a sample call carries. With `open` there is none, so createPart leaves the call
 * awaiting a response; the other three complete it, `declined` too, and differ in their outcome.
 */
const ANSWERS = {
  open: undefined,
  accepted: { outcome: 'acknowledged' },
  approved: { outcome: 'approved' },
  declined: { outcome: 'declined' },
};
type AnswerId = keyof typeof ANSWERS;

const toSegments = <Id extends string>(ids: readonly Id[]) => ids.map((id) => ({ id, label: id }));

/** Tells what the agent would hear. */
const chatUi: OrvaxChatUi = {
  // Nothing is stored here: the toast shows the key and the result, and the sample call keeps the
  // status that the Answer control gives it.
  submitToolResult: async (mapKey, _domainId, result) => {
    ToastService.show({ title: mapKey, text: JSON.stringify(result) });
    return true;
  },
  selectSuggestion: (text) => ToastService.show({ text }),
  retry: () => ToastService.show({ text: 'Retry' }),
  activeQuestionId: undefined,
  activeQuestionSelectionText: undefined,
};

/**
 * The name serves as id and call id as well, which works while the list holds one call per tool.
 * The status follows from the result: without one it is awaiting_response, with one it is
 * completed.
 */
const createPart = (
  { name, toolClass }: FrontendToolDescriptor,
  args: JsonObject,
  resultJson: JsonObject | undefined,
): OrvaxToolCallPart => ({
  id: name,
  kind: 'tool_call',
  createdAt: 0,
  toolCallId: name,
  toolName: name,
  toolClass,
  parseState: 'ready',
  args,
  argsText: '',
  parentMessageId: 'playground',
  status: resultJson ? 'completed' : 'awaiting_response',
  resultJson,
});

function ToolSample({ tool, answerId }: { tool: FrontendToolDescriptor; answerId: AnswerId }) {
  const theme = useTheme();
  // The entries are searched by plain text, since a registry name need not be a key of SAMPLES.
  // Without a match `args` is undefined and the placeholder is drawn.
  const args = Object.entries(SAMPLES).find(([name]) => name === tool.name)?.[1];
  if (!args) {
    return (
      <TodoBlock
        note={tool.description}
        surface={readColor('BG', theme, 'card-bg-on-main')}
        surfaceBorder={readColor('divider', theme, 'DEFAULT')}
        title={tool.name}
      />
    );
  }
  const part = createPart(tool, args, ANSWERS[answerId]);
  // The message holds this one call, so a projector that looks through messageParts finds no
  // neighbours.
  const context = { messageParts: [part], isFiatAsset: isFiat };
  const item = projectFrontendToolCall(part, frontendToolProjectors, 'playground', context);
  return <TranscriptItem isNew={false} isStreaming={false} item={item} />;
}

/** Each card of the assistant without a conversation, for those who work on them. */
export function OrvaxToolComponentsPlaygroundScreen() {
  const navigation = useRootNavigation();
  const [builderState, setBuilderState] = useState<BuilderStateId>('proposed');
  const [answerId, setAnswerId] = useState<AnswerId>('open');
  // The portfolio builder is left out because it has its own preview above, with its own states.
  const tools = orvaxToolRegistry
    .list()
    .filter(({ name, toolClass }) => toolClass === 'render' && name !== 'render_portfolio_builder');
  return (
    <Screen header={<Screen.NavBar title="Orvax cards" onBack={navigation.goBack} />} scrollable>
      <OrvaxChatUiProvider value={chatUi}>
        <Screen.ScrollView contentContainerStyle={styles.content}>
          <SegmentedControl
            accessibilityLabel="Portfolio builder"
            items={toSegments(BUILDER_STATES)}
            size="sm"
            value={builderState}
            onChange={setBuilderState}
          />
          <PortfolioBuilderPlaygroundPreview stateId={builderState} />
          <SegmentedControl
            accessibilityLabel="Answer"
            items={toSegments(Object.keys(ANSWERS) as AnswerId[])}
            size="sm"
            value={answerId}
            onChange={setAnswerId}
          />
          {tools.map((tool) => (
            <Layout gap={2} key={tool.name}>
              <Text tone="neutral" type="caption1">
                {tool.name}
              </Text>
              <ToolSample answerId={answerId} tool={tool} />
            </Layout>
          ))}
        </Screen.ScrollView>
      </OrvaxChatUiProvider>
    </Screen>
  );
}

const { spacing } = Foundation;

const styles = StyleSheet.create({ content: { gap: spacing[5], padding: spacing[5] } });
