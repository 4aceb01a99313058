/*
 * Asks the customer to accept the futures terms, then closes and opens the order entry with the
 * route's parameters. A failed attempt is kept as a message and a count: the message chooses what
 * the sheet shows, and the count sets off the next attempt. A restricted customer gets a different
 * sheet, which offers support instead of a retry.
 */
import { Warning } from '@frontend/design-system-icons';
import {
  BulletGroup,
  ErrorNotice,
  InfoSheet,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { openSupportService } from '@frontend/linking';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useCloseThen, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { waitForRetry } from '../../../base/waitForRetry';
import { FUTURES_RESTRICTED_ERROR, futuresAuthService } from '../auth/futuresAuthService';
import { Trans, useTranslation } from './texts';

const POINTS = ['LOSS', 'ACCOUNT', 'BALANCE'] as const;

const TermsLink = ({ children }: { children?: ReactNode }) => (
  <Text
    accessibilityRole="link"
    onPress={() => void openSupportService.openLegal('perpetual-futures')}
    tone="brand"
    type="body3"
  >
    {children}
  </Text>
);

/** Accepting opens the futures account, and leads to the order that the customer came for. */
export function FuturesTermsSheet() {
  const { t } = useTranslation();
  const order = useRouteParams<'FuturesTermsSheet'>();
  const closeThen = useCloseThen();
  const navigation = useRootNavigation();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [failure, setFailure] = useState<string>();
  // Counted apart from the message, because the same message twice in a row would not change the
  // state, and the effect below would not run again.
  const [failures, setFailures] = useState(0);
  const isRestricted = failure === FUTURES_RESTRICTED_ERROR;

  const accept = () =>
    withMutex(async () => {
      // Failure arrives through the callback, not as a thrown error. If the callback has not set a
      // reason by the time the call settles, the terms count as accepted.
      let reason: string | undefined;
      await futuresAuthService.acceptTermsAndConditions((message) => {
        reason = message;
      });
      // Also clears the message of an earlier attempt once one succeeds.
      setFailure(reason);
      if (reason) setFailures((count) => count + 1);
      else closeThen(() => navigation.navigate('FuturesOrderEntry', order));
    });

  // The customer has accepted, so what only failed on its way is tried until it gets through.
  const tryAgain = useEffectEvent(() => void accept());
  useEffect(() => {
    // Nothing is tried before the customer's first attempt has failed, and a restriction ends the
    // trying.
    if (failures === 0 || isRestricted) return;
    // The wait is chosen by a count from zero: the first failure passes 0, the second 1.
    const next = waitForRetry(failures - 1).subscribe(tryAgain);
    // Drops the pending attempt when the sheet goes away or when a newer failure starts its own
    // wait.
    return () => next.unsubscribe();
  }, [failures, isRestricted]);

  if (isRestricted) {
    return (
      <InfoSheet
        actions={[
          {
            text: t('COMMON.CONTACT_SUPPORT'),
            onPress: () => void openSupportService.openSupport(),
          },
        ]}
        body={t('FUTURES.TERMS.RESTRICTED.BODY')}
        icon={Warning}
        title={t('FUTURES.TERMS.RESTRICTED.TITLE')}
        tone="warning"
      />
    );
  }
  return (
    <InfoSheet
      actions={[
        {
          keepsOpen: true,
          loading: isExecuting,
          onPress: () => void accept(),
          text: t(failure ? 'COMMON.RETRY' : 'FUTURES.TERMS.ACCEPT'),
        },
      ]}
      body={t('FUTURES.TERMS.BODY')}
      icon={Warning}
      testID="FuturesTermsSheet"
      title={t('FUTURES.TERMS.TITLE')}
      tone="warning"
    >
      <Layout gap={5}>
        <BulletGroup gap={3}>
          {POINTS.map((point) => (
            <BulletGroup.Item body={t(`FUTURES.TERMS.POINT.${point}`)} key={point} />
          ))}
        </BulletGroup>
        <Text textAlign="center" tone="neutral" type="body3">
          <Trans components={{ terms: <TermsLink /> }} i18nKey="FUTURES.TERMS.AGREEMENT" />
        </Text>
        <ErrorNotice text={failure && t('FUTURES.TERMS.FAILED')} />
      </Layout>
    </InfoSheet>
  );
}
