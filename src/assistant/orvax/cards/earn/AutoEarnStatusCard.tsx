/*
 * Shows whether automatic earning is on, with the eligible assets and up to two buttons. The
 * artifact card connects the plain card to the chat: one button sends a suggestion to the agent,
 * the other answers the tool call that rendered the card. Either button disappears when its
 * callback is left out.
 */
import { Badge, Button } from '@frontend/design-system-ui-kit-mobile';
import { useOrvaxChatUi } from '../../projection/chatUi';
import type { AutoEarnStatusArtifact } from '../../projection/types';
import type { OrvaxActionOutcome } from '../../tools/actionOutcomes';
import type { ArtifactCardProps } from '../../transcript/renderers';
import { useToolAnswer } from '../useToolAnswer';
import { AutoEarnHeroIdentity, DetailRow, OrvaxEarnCard, RecommendationHero } from './pieces';
import { useTranslation } from './texts';

interface AutoEarnStatusCardProps {
  artifact: AutoEarnStatusArtifact;
  onPressCta?: () => void;
  /** Left out once the customer has answered. */
  onSubmitOutcome?: (outcome: 'acknowledged' | OrvaxActionOutcome) => unknown;
}

/**
 * Knows nothing of the chat, and gets both actions as callbacks. An artifact without assets simply
 * has no rows.
 */
export function AutoEarnStatusCard({
  artifact,
  onPressCta,
  onSubmitOutcome,
}: AutoEarnStatusCardProps) {
  const { t } = useTranslation();
  const { title, status, summary, eligibleAssets = [], ctaLabel } = artifact;
  // Only "enabled" gives the positive tone.
  const isOn = status === 'enabled';
  // The two known states are translated. Any other status is shown as the agent wrote it, and an
  // empty one gets no badge.
  const statusText = isOn || status === 'disabled' ? t(`ORVAX_CHAT.EARN.STATUS.${status}`) : status;
  return (
    <OrvaxEarnCard>
      <RecommendationHero
        identityAccessory={<AutoEarnHeroIdentity eligibleAssets={eligibleAssets} />}
        identityLayout="stacked"
        rightAccessory={
          Boolean(statusText) && <Badge text={statusText} tone={isOn ? 'positive' : 'neutral'} />
        }
        subtitle={summary}
        title={title ?? t('ORVAX_CHAT.EARN.TITLE')}
      />
      {eligibleAssets.map(({ asset, idleBalanceLabel, aprLabel }) => (
        <DetailRow key={asset} label={idleBalanceLabel ?? asset} value={aprLabel} />
      ))}
      {onPressCta && ctaLabel ? <Button fullWidth text={ctaLabel} onPress={onPressCta} /> : null}
      {onSubmitOutcome && (
        <Button
          emphasis="medium"
          fullWidth
          text={t('ORVAX_CHAT.EARN.GOT_IT')}
          tone="neutral"
          onPress={() => void onSubmitOutcome('acknowledged')}
        />
      )}
    </OrvaxEarnCard>
  );
}

/** Whether idle balances earn by themselves. Its button asks the agent to change that. */
export function AutoEarnStatusArtifactCard({
  artifact,
  artifactItemId,
  isPendingResolution,
}: ArtifactCardProps<AutoEarnStatusArtifact>) {
  const { selectSuggestion } = useOrvaxChatUi();
  // The answer is tied to this tool's name and to the item that shows the card, so both must fit
  // the call that is waiting.
  const { answer } = useToolAnswer('render_auto_earn_status', artifactItemId);
  // Without a payload the label itself is sent: a button "Turn on" would send "Turn on". A payload
  // without a label shows no button, as the card needs both.
  const payload = artifact.ctaActionPayload ?? artifact.ctaLabel;
  return (
    <AutoEarnStatusCard
      artifact={artifact}
      onPressCta={payload ? () => selectSuggestion(payload) : undefined}
      onSubmitOutcome={isPendingResolution ? (outcome) => answer({ outcome }) : undefined}
    />
  );
}
