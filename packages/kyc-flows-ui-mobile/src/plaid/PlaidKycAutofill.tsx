/*
 * Shows a spinner while a try at Plaid runs, and a message with one action once the try ends short
 * of success. `ending` drives both: undefined means that a try is running. After a success it
 * stays undefined, so the spinner remains until the flow moves on.
 */
import { Identity, Warning } from '@frontend/design-system-mobile-illustrations';
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent, useState } from 'react';
import { useFlags } from '../FlagProvider';
import { useStartVerificationOnWeb } from '../schema-components/actions/links';
import { Spinner } from '../schema-components/display/Spinner';
import type { VendorComponentProps } from '../schema-components/vendorProps';
import { type AutofillEnding, startAutofill } from './startAutofill';
import { useTranslation } from './texts';

export function PlaidKycAutofill(props: VendorComponentProps) {
  const { t } = useTranslation();
  const { plaidLayer } = useFlags();
  const verifyOnWeb = useStartVerificationOnWeb();
  const [ending, setEnding] = useState<AutofillEnding>();

  // An effect event reads the latest props without making them dependencies, so a parent's
  // re-render doesn't restart Plaid.
  const start = useEffectEvent(() =>
    startAutofill({
      ...props,
      mayUseLayer: plaidLayer === true,
      onEnd(how) {
        setEnding(how);
        if (how === 'Canceled') props.onExit?.();
      },
    }),
  );
  // A new ending triggers the cleanup of the finished try. Clearing the ending starts the next
  // one.
  useEffect(() => (ending ? undefined : start()), [ending]);

  if (!ending) return <Spinner newLoader />;
  return (
    <StateMessage
      action={{
        text: t(`PLAID_AUTOFILL.${ending}.ACTION`),
        onPress: () => (ending === 'Fallback' ? verifyOnWeb() : setEnding(undefined)),
      }}
      body={t(`PLAID_AUTOFILL.${ending}.BODY`)}
      grow
      illustration={ending === 'Canceled' ? Identity : Warning}
      justify="center"
      title={t(`PLAID_AUTOFILL.${ending}.TITLE`)}
    />
  );
}
