/*
 * Explains a challenge in a bottom sheet, with an animation above three fixed rules. When the
 * animation reports that its target is reached, the title changes from the rules to the reward,
 * while the list of rules stays. The button closes the sheet and goes on to the plans.
 */
import { CalendarClock, Shield, Target } from '@frontend/design-system-icons';
import {
  Actions,
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  BulletGroup,
  Layout,
  MainAction,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { PnlBarAnimation } from '../PnlBar/PnlBarAnimation';
import { AnimatedSheetTitle } from './AnimatedSheetTitle';
import { introTexts } from './introTexts';

const { useTranslation } = introTexts;

/**
 * The keys are parts of text keys: TARGET leads to PROPS.INTRO.RULE.TARGET.TITLE and its BODY. A
 * new rule therefore needs both texts, and the order here is the order on screen.
 */
const RULES = { TARGET: Target, LOSS: Shield, DAY: CalendarClock } as const;

/** Tells the rules of a challenge while one is played. */
export function PropsIntroSheetScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  // Moves one way, from rules to reward. It is also the title's key, so the change mounts a new
  // title instead of updating the old one.
  const [topic, setTopic] = useState<'rules' | 'reward'>('rules');
  // Object.entries types its keys as plain strings; the cast restores the literal keys that the
  // typed texts need.
  const rules = Object.entries(RULES) as [keyof typeof RULES, typeof Target][];
  return (
    <BottomSheet accessibilityLabel={t('PROPS.HOW_IT_WORKS')} isScreensPanel scrollable>
      <Layout
        gap={6}
        spacingHorizontal={BOTTOM_SHEET_SPACING}
        spacingTop={5}
        testID="PropsIntroSheet"
      >
        <AnimatedSheetTitle
          key={topic}
          subtitle={t(`PROPS.INTRO.SUBTITLE.${topic}`)}
          title={t(`PROPS.INTRO.TITLE.${topic}`)}
        />
        <PnlBarAnimation onTargetReached={() => setTopic('reward')} />
        <BulletGroup>
          {rules.map(([rule, Icon]) => (
            <BulletGroup.Item
              body={t(`PROPS.INTRO.RULE.${rule}.BODY`)}
              heading={t(`PROPS.INTRO.RULE.${rule}.TITLE`)}
              icon={<Icon size="md" tone="brand" />}
              key={rule}
            />
          ))}
        </BulletGroup>
      </Layout>
      <Actions>
        <MainAction
          onPress={() => closeThen(() => navigation.navigate('PropsPlansSheet'))}
          text={t('PROPS.INTRO.START')}
        />
      </Actions>
    </BottomSheet>
  );
}
