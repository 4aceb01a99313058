/*
 * Shows a tool call as one line with an icon, a name and a status, which opens to list the
 * arguments. Which rows are open is kept in `ToolRowsContext` and not here, so it doesn't depend
 * on this row staying mounted. A call without arguments to show can't be pressed and has no
 * chevron.
 */
import { Check, ChevronDownSmall, WarningCircle } from '@frontend/design-system-icons';
import { Layout, LoadingSpinner, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { use } from 'react';
import type { ToolCallItem } from '../projection/types';
import { statusTextForTool } from '../runtime/toolStatus';
import { useTranslation } from '../texts';
import { useAgentWords } from '../useAgentWords';
import { describeToolArgs, getToolNameKey, ToolRowsContext, toWords } from './toolRows';

/**
 * Completed gives a check and the three listed states a spinner. Whatever else comes, including a
 * status added later, gets the warning icon.
 */
function StatusIcon({ status }: Pick<ToolCallItem, 'status'>) {
  if (status === 'completed') return <Check size="xs" tone="positive" />;
  const isUnderWay = ['streaming', 'running', 'awaiting_response'].includes(status);
  return isUnderWay ? (
    <LoadingSpinner size="xs" tone="neutral" />
  ) : (
    <WarningCircle size="xs" tone="neutral" />
  );
}

/** A quiet line for what was done without the customer; pressed, it says with what. */
export function ToolCallRow({ item: { id, toolName, status, args } }: { item: ToolCallItem }) {
  const { t } = useTranslation();
  const say = useAgentWords();
  const { expandedToolCallIds, toggleTool } = use(ToolRowsContext);
  const isExpanded = expandedToolCallIds.has(id);
  const nameKey = getToolNameKey(toolName);
  // A tool without a translated name still gets a readable one, made from its technical name.
  const name = nameKey ? t(nameKey) : toWords(toolName);
  // The labels serve as React keys below, so they must differ within one call.
  const details = describeToolArgs(args);
  return (
    <Layout gap={2}>
      <Touchable
        accessibilityState={{ expanded: isExpanded }}
        disabled={details.length === 0}
        onPress={() => toggleTool(id)}
      >
        <Layout align="center" gap={2} horizontal>
          <StatusIcon status={status} />
          <Text flexShrink={1} tone="neutral" type="body3">
            {/* It waits for the backend: what the customer is asked has a card. */}
            {status === 'awaiting_response' ? name : `${name} · ${say(statusTextForTool(status))}`}
          </Text>
          {details.length > 0 && <ChevronDownSmall size="xs" tone="neutral" />}
        </Layout>
      </Touchable>
      {isExpanded &&
        details.map(({ label, value }) => (
          <Text key={label} spacingStart={6} tone="neutral" type="body3">
            {`${label}: ${value}`}
          </Text>
        ))}
    </Layout>
  );
}
