/*
 * Asks for a rating in a panel and follows up with a thank-you. Pressing the button starts the
 * store's own review and moves on at once, so the thank-you says nothing about whether a rating
 * was given.
 */
import { Star } from '@frontend/design-system-icons';
import { referralsFistBump } from '@frontend/design-system-mobile-illustrations';
import { Illustration, InfoSheet, MainAction } from '@frontend/design-system-ui-kit-mobile';
import { Dialog } from '@frontend/messaging';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useRootNavigation } from '../../../../base/navigation';
import { setHasSeenAppRating } from '../../../../base/preferences';

import { useTranslation } from '../texts';
import { requestStoreReview } from './requestStoreReview';

export function AppRaterPanel() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useRootNavigation();
  // Noted as soon as the panel mounts, so closing it without rating counts as seen too. The void
  // makes the effect return undefined, as React would take a returned value for a cleanup
  // function.
  useEffect(() => void dispatch(setHasSeenAppRating()), [dispatch]);

  function rate() {
    // Not awaited, so a slow store does not hold up the next view.
    void requestStoreReview();
    navigation.navigate('AppRaterThankYou');
  }

  return (
    <InfoSheet
      actions={[{ text: t('APP_RATER.CTA'), onPress: rate }]}
      body={t('APP_RATER.BODY')}
      icon={Star}
      title={t('APP_RATER.TITLE')}
    />
  );
}

export function AppRaterThankYouView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const close = () => navigation.goBack();
  return (
    <Dialog.Screen
      body={t('APP_RATER.THANK_YOU.BODY')}
      buttons={[
        <MainAction key="close" onPress={close} text={t('APP_RATER.THANK_YOU.CTA')} tone="brand" />,
      ]}
      decoration={<Illustration source={referralsFistBump} width={280} />}
      onDismiss={close}
      title={t('APP_RATER.THANK_YOU.TITLE')}
    />
  );
}
