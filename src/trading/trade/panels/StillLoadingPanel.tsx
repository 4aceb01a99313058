/*
 * Waits for one fact about the customer, then carries out what was pressed. The route names the
 * fact, LATE_FACTS supplies its selectors and load action, and the stored callback runs through
 * closeThen once the fact is known, provided the customer check passes.
 */
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { callbackOf, useCloseThen, useRouteParams } from '../../../base/navigation';
import { useCustomerCheck } from '../router/useCustomerCheck';
import { LATE_FACTS } from './lateFacts';
import { ExplainerPanel } from './PanelSheet';
import { useTranslation } from './texts';

/** Stands in for what was pressed too early, and goes on to it by itself. */
export function StillLoadingPanel() {
  const { t } = useTranslation();
  const { fact, onKnown } = useRouteParams<'StillLoadingPanel'>();
  const { isKnown, isLoading, load } = LATE_FACTS[fact];
  const isThere = useSelector(isKnown);
  const isAsked = useSelector(isLoading);
  const dispatch = useDispatch();
  const closeThen = useCloseThen();

  // A fact that is known or already being loaded is not asked for again. As an effect event this
  // reads current values, while the empty dependency list ties the request to mounting.
  const ask = useEffectEvent(() => {
    if (!isThere && !isAsked) dispatch(load());
  });
  useEffect(() => ask(), []);
  const mayTrade = useCustomerCheck();
  // What was pressed may be gone by now, with all that it knew of the customer.
  const goOn = useEffectEvent(() => closeThen(() => mayTrade() && callbackOf(onKnown)()));
  // Depends on isThere alone: goOn is an effect event, so it sees the newest values without making
  // this run again.
  useVisibleEffect(() => {
    if (isThere) goOn();
  }, [isThere]);

  // The button also shows as loading once the fact has arrived, while the panel is on its way out.
  return (
    <ExplainerPanel
      body={t(`INFO_PANEL.NOT_KNOWN_YET.TEXT.${fact}`)}
      title={t('INFO_PANEL.NOT_KNOWN_YET.TITLE')}
    >
      <Layout spacingTop={3}>
        <Button
          emphasis="medium"
          loading={isThere || isAsked}
          onPress={() => dispatch(load())}
          size="xxl"
          text={t('INFO_PANEL.NOT_KNOWN_YET.RETRY')}
          tone="primary"
        />
      </Layout>
    </ExplainerPanel>
  );
}
