/*
 * Shows how far the customer has come on the way to a first purchase, with a picture, texts and
 * one button to go on. The banner type picks an entry from a table, which gives the text key, the
 * picture and the current step. Comparing places in the list of steps then tells which rows are
 * done, current or still to come.
 */
import { Check } from '@frontend/design-system-icons';
import {
  FundAccount,
  Identity,
  type IllustrationSource,
  Pending,
  Shield,
} from '@frontend/design-system-mobile-illustrations';
import {
  BulletGroup,
  Button,
  Card,
  CircleIcon,
  CircleIconText,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { MessageScreen } from '@frontend/security-mobile';
import type { FtueBannerType } from '../../../tabs/home';
import { useTranslation } from '../texts';

/**
 * The order matters: it gives the numbers shown and decides which steps count as done. A step
 * added here also needs its own FTUE_BANNER.STEP text.
 */
const STEPS = ['ACCOUNT', 'VERIFY', 'FUND', 'BUY'] as const;
type Step = (typeof STEPS)[number];

/**
 * Two types stand at the VERIFY step and differ only in texts and picture. `satisfies` demands an
 * entry for every banner type, while `as const` keeps the literal values from which the text keys
 * are built.
 */
const BANNERS = {
  'ftue-not-verified': { texts: 'VERIFY', picture: Identity, step: 'VERIFY' },
  'ftue-pending-verification': { texts: 'PENDING', picture: Pending, step: 'VERIFY' },
  'ftue-no-balance': { texts: 'FUND', picture: FundAccount, step: 'FUND' },
  'ftue-loss-protection': { texts: 'LOSS_PROTECTION', picture: Shield, step: 'BUY' },
} as const satisfies Record<
  FtueBannerType,
  { texts: string; picture: IllustrationSource; step: Step }
>;

function StepRow({ step, current }: { step: Step; current: Step }) {
  const { t } = useTranslation();
  const place = STEPS.indexOf(step);
  const isCurrent = step === current;
  // With FUND as the current step, at place 2, ACCOUNT (0) and VERIFY (1) are done, FUND shows a
  // highlighted 3 and BUY a neutral 4.
  const isDone = place < STEPS.indexOf(current);
  const label = t(`FTUE_BANNER.STEP.${step}`);
  // A done step shows a tick in place of its number, so its accessibility label says in words what
  // the icon shows; the other rows are read by their plain text.
  return (
    <BulletGroup.Item
      align="center"
      heading={
        <Text
          accessibilityLabel={isDone ? t('FTUE_BANNER.STEP_DONE', { step: label }) : undefined}
          tone={isCurrent ? 'primary' : 'neutral'}
          type={isCurrent ? 'label1' : 'body1'}
        >
          {label}
        </Text>
      }
      icon={
        isDone ? (
          <CircleIcon emphasis="low" icon={Check} size="sm" tone="positive" />
        ) : (
          <CircleIconText
            emphasis={isCurrent ? 'high' : 'low'}
            size="sm"
            text={String(place + 1)}
            tone={isCurrent ? 'brand' : 'neutral'}
          />
        )
      }
    />
  );
}

interface ProgressTrackerWhatNextProps {
  ftueBannerType: FtueBannerType;
  isLoading: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** The way to a first purchase, and the step of it at which the customer stands. */
export function ProgressTrackerWhatNext({
  ftueBannerType,
  isLoading,
  onClose,
  onContinue,
}: ProgressTrackerWhatNextProps) {
  const { t } = useTranslation();
  const { texts, picture, step: current } = BANNERS[ftueBannerType];
  return (
    <MessageScreen
      actions={
        <Button
          loading={isLoading}
          size="xxl"
          text={t('FTUE_BANNER.CONTINUE')}
          onPress={onContinue}
        />
      }
      illustration={picture}
      testID="FtueFullScreenBanner"
      text={t(`FTUE_BANNER.${texts}.BODY`)}
      title={t(`FTUE_BANNER.${texts}.TITLE`)}
      onClose={onClose}
    >
      <Card>
        <BulletGroup gap={4}>
          {STEPS.map((step) => (
            <StepRow key={step} current={current} step={step} />
          ))}
        </BulletGroup>
      </Card>
    </MessageScreen>
  );
}
