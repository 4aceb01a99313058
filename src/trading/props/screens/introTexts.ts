/*
 * Holds the wording of the intro sheet and the landing screen, combined with the general props
 * texts so that one useTranslation serves both.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { propsTexts } from '../texts';

/**
 * Some keys are put together at run time, so a search for the whole key may find no use. The
 * endings rules and reward match the sheet's topic state, and TARGET, LOSS and DAY match the keys
 * of its RULES. Renaming one side alone breaks the lookup.
 */
export const introTexts = defineTexts(
  {
    'PROPS.INTRO.ILLUSTRATION.floor': 'A loss that reaches the floor ends the challenge.',
    'PROPS.INTRO.ILLUSTRATION.grow': 'A profit that reaches the target passes it.',
    'PROPS.INTRO.START': 'Choose a challenge',
    'PROPS.INTRO.TITLE.rules': 'Prove how you trade',
    'PROPS.INTRO.SUBTITLE.rules':
      'You get an account to trade with. Gain enough before you lose too much.',
    'PROPS.INTRO.TITLE.reward': 'Then trade with our money',
    'PROPS.INTRO.SUBTITLE.reward':
      'Once you have passed and are verified, a funded account opens, and part of its profit is yours.',
    'PROPS.INTRO.RULE.TARGET.TITLE': 'Reach the profit target',
    'PROPS.INTRO.RULE.TARGET.BODY': 'There is no time limit.',
    'PROPS.INTRO.RULE.LOSS.TITLE': 'Stay above the maximum loss',
    'PROPS.INTRO.RULE.LOSS.BODY': 'Open positions count, at their live prices.',
    'PROPS.INTRO.RULE.DAY.TITLE': 'Mind the daily limit',
    'PROPS.INTRO.RULE.DAY.BODY': 'It starts anew each day at midnight UTC.',
    'PROPS.LANDING.BALANCES': 'Positions',
    'PROPS.LANDING.CTA': 'Start a challenge',
    'PROPS.LANDING.LABEL': 'Prop challenge',
    'PROPS.LANDING.SUBTITLE': 'Trade a challenge account to its target, and we fund your next one.',
    'PROPS.LANDING.TITLE': 'Your skill, our money',
  },
  propsTexts,
);
