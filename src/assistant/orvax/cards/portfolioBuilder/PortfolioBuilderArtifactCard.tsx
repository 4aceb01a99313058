/*
 * Connects a proposed split of an amount to the chat: it keeps the customer's edits, passes them
 * to the card that draws them, and sends the answer back. Edits live in component state and in a
 * map outside it, so a card that is mounted again goes on where it was. Once there is a decision,
 * the artifact's shares take the place of the edited ones.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { useState } from 'react';
import type { PortfolioBuilderArtifact } from '../../projection/types';
import { useTranslation as useChatTranslation } from '../../texts';
import type { ArtifactCardProps } from '../../transcript/renderers';
import { useToolAnswer } from '../useToolAnswer';
import { PortfolioBuilderCard } from './PortfolioBuilderCard';
import { completeAllocations } from './shares';
import { useTranslation } from './texts';
import type { PortfolioBuilderValue } from './types';
import { useAssetPicker } from './useAssetPicker';

/** What the customer has made of each proposal: the cards go with the chat, and come back with it. */
const values = new Map<string, PortfolioBuilderValue>();
// Registered once, when the module loads. It keeps one account's edits from showing up under the
// next.
onAccountChange(() => values.clear());

/** The split that the agent proposes, until the customer approves or declines it. */
export function PortfolioBuilderArtifactCard({
  artifact,
  artifactItemId,
  isDecisionOnItsWay,
}: ArtifactCardProps<PortfolioBuilderArtifact>) {
  const { t } = useTranslation();
  const chat = useChatTranslation();
  const { answer, isAnswering, isAnswerUnsent } = useToolAnswer(
    'render_portfolio_builder',
    artifactItemId,
  );
  // Lets the card offer a different outcome text and stop its loading state when a decision is on
  // its way but its answer is marked as unsent.
  const isUnsent = isDecisionOnItsWay && isAnswerUnsent;
  const { decision, isPendingResolution } = artifact;
  // Runs on the first render only: stored edits win over the proposal, and later changes to the
  // artifact's allocations do not reset what the customer has made of them.
  const [value, setValue] = useState<PortfolioBuilderValue>(
    () =>
      values.get(artifactItemId) ?? {
        allocations: completeAllocations(artifact.allocations),
        selectedAllocationId: artifact.selectedAllocationId,
        assetsExpanded: artifact.assetsExpanded ?? true,
      },
  );
  // Both writes are needed. The state draws the card again, and the map outlives it when it is
  // unmounted.
  const change = (next: PortfolioBuilderValue) => {
    values.set(artifactItemId, next);
    setValue(next);
  };
  // The selection is dropped with the old assets, as its id may not be among the new ones.
  const changeAssets = useAssetPicker(value.allocations, (allocations) =>
    change({ ...value, allocations, selectedAllocationId: undefined }),
  );
  // The proposal must still be pending and undecided. Otherwise the card is closed and the decline
  // button is gone.
  const isOpen = isPendingResolution && !decision;
  const openText = artifact.swipeText ?? t('ORVAX_CHAT.PORTFOLIO_BUILDER.SWIPE');
  // A refusal is called 'rejected' in the artifact's decision, but the decline button sends the
  // outcome 'declined'. The two words must not be mixed up.
  const outcomeText =
    decision === 'rejected'
      ? t('ORVAX_CHAT.PORTFOLIO_BUILDER.DECLINED')
      : (artifact.swipeCompleteText ?? t('ORVAX_CHAT.PORTFOLIO_BUILDER.SWIPE_COMPLETE'));

  return (
    <>
      <PortfolioBuilderCard
        {...value}
        // What was approved holds, also after a restart, and not what stands in this card.
        allocations={decision ? completeAllocations(artifact.allocations) : value.allocations}
        decision={decision}
        isClosed={!isOpen}
        isSubmitting={isAnswering || (isDecisionOnItsWay && !isUnsent)}
        isUnsent={isUnsent}
        subtitle={artifact.subtitle}
        swipeCompleteText={isUnsent ? chat.t('ORVAX_CHAT.APPROVAL.UNCONFIRMED') : outcomeText}
        swipeProcessingText={
          artifact.swipeProcessingText ?? t('ORVAX_CHAT.PORTFOLIO_BUILDER.SWIPE_PROCESSING')
        }
        swipeText={isOpen ? openText : t('ORVAX_CHAT.PORTFOLIO_BUILDER.CLOSED')}
        title={artifact.title ?? t('ORVAX_CHAT.PORTFOLIO_BUILDER.TITLE')}
        totalAmount={artifact.totalAmount}
        onChange={change}
        onChangeAssets={changeAssets}
        onSubmit={() => answer({ outcome: 'approved', allocations: value.allocations })}
      />
      {isOpen && (
        <Button
          alignSelf="center"
          disabled={isAnswering}
          emphasis="none"
          size="sm"
          spacingTop={3}
          text={t('ORVAX_CHAT.PORTFOLIO_BUILDER.DECLINE')}
          tone="neutral"
          onPress={() => void answer({ outcome: 'declined' })}
        />
      )}
    </>
  );
}
