/*
 * Renders two information sheets with a single button each, which goes on with what came in the
 * route parameters: one runs the callback it was given, the other hands its parameters to the
 * amount flow.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useTranslation } from './texts';

export function EarnCADisclosure() {
  const { t } = useTranslation();
  const { onConfirm } = useRouteParams<'EarnCADisclosure'>();
  return (
    <InfoSheet
      actions={[{ text: t('EARN.CA_DISCLOSURE.CTA'), onPress: onConfirm }]}
      body={t('EARN.CA_DISCLOSURE.BODY')}
      title={t('EARN.CA_DISCLOSURE.TITLE')}
    />
  );
}

/** In place of an allocation to a vault that can only be emptied. */
export function EarnDefiNotAvailableSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const params = useRouteParams<'EarnDefiNotAvailableSheet'>();
  const { asset } = params;
  return (
    <InfoSheet
      actions={[
        {
          text: t('EARN.DEFI_NOT_AVAILABLE.CTA', { asset }),
          // The parameters go on unchanged, so whoever opens this sheet must already supply
          // everything the amount flow needs, not just the asset read here.
          onPress: () => navigation.navigate('EarnAmountInputFlow', params),
        },
      ]}
      body={t('EARN.DEFI_NOT_AVAILABLE.BODY', { asset })}
      title={t('EARN.DEFI_NOT_AVAILABLE.TITLE')}
    />
  );
}
