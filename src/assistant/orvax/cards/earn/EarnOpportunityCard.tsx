/*
 * Presents a recommendation to earn and collects the customer's answer. The artifact card turns
 * the state of the tool call into plain flags and chooses between two layouts with the same props.
 * Both pass these flags on to EarnAnswer, which shows the buttons or the result.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { EarnOpportunityArtifact } from '../../projection/types';
import type { ArtifactCardProps } from '../../transcript/renderers';
import { useToolAnswer } from '../useToolAnswer';
import { EarnAnswer, type EarnAnswerProps } from './EarnAnswer';
import { DetailRow, OrvaxEarnCard, RecommendationHero } from './pieces';
import { StakingOpportunityCard } from './StakingOpportunityCard';
import { useTranslation } from './texts';

/**
 * The asset is left out because each layout supplies its own. StakingOpportunityCard imports this
 * as a type only, so the two modules don't depend on each other in a circle at run time.
 */
export type EarnOpportunityCardProps = Omit<EarnAnswerProps, 'asset'> & {
  artifact: EarnOpportunityArtifact;
};

/**
 * The hero has its own title, and the artifact's title is a separate line below it.
 */
export function EarnOpportunityCard({ artifact, ...answering }: EarnOpportunityCardProps) {
  const { t } = useTranslation();
  return (
    <OrvaxEarnCard>
      <RecommendationHero
        asset={artifact.asset}
        metricValue={artifact.heroDollarAmount}
        subtitle={artifact.heroSubtitle}
        title={artifact.heroTitle}
      />
      {artifact.title && <Text type="label3">{artifact.title}</Text>}
      {artifact.recommendationReason && <Text type="body2">{artifact.recommendationReason}</Text>}
      <DetailRow label={t('ORVAX_CHAT.EARN.STRATEGY')} value={artifact.strategyName} />
      <DetailRow label={t('ORVAX_CHAT.EARN.IDLE_BALANCE')} value={artifact.idleBalanceLabel} />
      <DetailRow label={t('ORVAX_CHAT.EARN.ALLOCATED')} value={artifact.allocatedBalanceLabel} />
      <DetailRow label={t('ORVAX_CHAT.EARN.LOCKUP')} value={artifact.lockupLabel} />
      <EarnAnswer {...answering} asset={artifact.asset} />
    </OrvaxEarnCard>
  );
}

/** A way to earn with what lies idle. */
export function EarnOpportunityArtifactCard({
  artifact,
  artifactItemId,
  isDecisionOnItsWay,
  isPendingResolution,
  outcome,
}: ArtifactCardProps<EarnOpportunityArtifact>) {
  const { answer, isAnswering, isAnswerUnsent } = useToolAnswer(
    'render_earn_opportunity',
    artifactItemId,
  );
  // Any variant that isn't empty selects the staking layout; its exact value doesn't matter here.
  const Shown = artifact.variant ? StakingOpportunityCard : EarnOpportunityCard;
  // A decision on its way counts as answering and as pending. The buttons therefore stay in view
  // but disabled, instead of giving way to a closing line too early. An answer is called unsent
  // only while its decision is still on its way.
  return (
    <Shown
      artifact={artifact}
      isAnswering={isAnswering || isDecisionOnItsWay}
      isPendingResolution={isPendingResolution || isDecisionOnItsWay}
      isUnsent={isDecisionOnItsWay && isAnswerUnsent}
      outcome={outcome}
      onAccept={() => void answer({ outcome: 'acknowledged' })}
      onDecline={() => void answer({ outcome: 'declined' })}
    />
  );
}
