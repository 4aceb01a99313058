/*
 * Holds the sheets that introduce futures, new listings and unified equities. Each wraps the
 * shared IntroPanel, which derives texts, illustration and seen mark from the panel's name, while
 * the wrapper brings the action button. Showing a sheet writes its preference to the store, the
 * same one that the triggers read to decide whether to open it.
 */
import { Derivatives, RocketMoon, Stocks } from '@frontend/design-system-mobile-illustrations';
import { InfoSheet, type InfoSheetProps } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import {
  setHasSeenFuturesIntroPanel,
  setHasSeenIposIntroPanel,
  setHasSeenUnifiedEquitiesFeatureIntroPanel,
} from '../../../base/preferences';
import { useIsEquitiesEnabled } from '../../../markets/markets';
import { useFuturesFtue } from '../../../trading/futures';

import { useTranslation } from './texts';

/**
 * The keys are also the middle part of the text keys: FUTURES leads to INTRO_PANEL.FUTURES.TITLE
 * and INTRO_PANEL.FUTURES.BODY, so a new entry needs both texts.
 */
const PANELS = {
  FUTURES: { illustration: Derivatives, markSeen: setHasSeenFuturesIntroPanel },
  IPOS: { illustration: RocketMoon, markSeen: setHasSeenIposIntroPanel },
  UNIFIED_EQUITIES: { illustration: Stocks, markSeen: setHasSeenUnifiedEquitiesFeatureIntroPanel },
};

/** Seen once it shows, however it is closed: else it would open again at once. */
function IntroPanel({
  name,
  ...sheet
}: Pick<InfoSheetProps, 'actions' | 'closeText'> & { name: keyof typeof PANELS }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { illustration, markSeen } = PANELS[name];
  useEffect(() => {
    dispatch(markSeen());
  }, [dispatch, markSeen]);
  return (
    <InfoSheet
      {...sheet}
      body={t(`INTRO_PANEL.${name}.BODY`)}
      illustration={illustration}
      title={t(`INTRO_PANEL.${name}.TITLE`)}
    />
  );
}

/** It also opens over the first contract that is looked at, so seeing it anywhere counts there. */
function FuturesIntroPanel() {
  const { t } = useTranslation();
  // A second mark beside the preference that IntroPanel sets: the trigger for futures checks
  // hasSeenFtue too.
  const { markFtueAsSeen } = useFuturesFtue();
  const openSlides = useOptionalRoute('FuturesMultiSlidesIntroScreen');
  useEffect(markFtueAsSeen, [markFtueAsSeen]);
  // The slides are an optional route. Without it openSlides is undefined, and so is the button's
  // onPress.
  const explain = openSlides && (() => openSlides(undefined));
  return (
    <IntroPanel
      actions={[{ text: t('INTRO_PANEL.FUTURES.EXPLAIN'), onPress: explain }]}
      closeText={t('COMMON.GOT_IT')}
      name="FUTURES"
    />
  );
}

function IposIntroPanel() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const text = t('INTRO_PANEL.IPOS.SEE_ALL');
  return (
    <IntroPanel
      actions={[{ text, onPress: () => navigate('UpcomingIposView') }]}
      closeText={t('COMMON.GOT_IT')}
      name="IPOS"
    />
  );
}

/** Links to either kind of stocks lead here too, also for who can't buy any yet. */
function UnifiedEquitiesFeatureIntroPanel() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { canOnboard } = useIsEquitiesEnabled();
  // Who can't onboard still gets the sheet and its button, but with no handler behind it.
  const apply = canOnboard ? () => navigate('EquitiesIntro') : undefined;
  return (
    <IntroPanel
      actions={[{ text: t('INTRO_PANEL.UNIFIED_EQUITIES.APPLY'), onPress: apply }]}
      closeText={t('COMMON.GOT_IT')}
      name="UNIFIED_EQUITIES"
    />
  );
}

/**
 * The keys equal the route names in feature.ts and in the triggers' SEEN_SELECTORS, so a rename
 * has to be made in all three.
 */
export const introPanels = {
  FuturesIntroPanel,
  IposIntroPanel,
  UnifiedEquitiesFeatureIntroPanel,
};
