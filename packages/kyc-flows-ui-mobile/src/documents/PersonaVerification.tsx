import { WarningCircle } from '@frontend/design-system-icons';
import { Identity } from '@frontend/design-system-mobile-illustrations';
import { Illustration, Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { isIdentityCheckAvailable, runInquiry } from '@frontend/identity-check';
import { useState } from 'react';
import { DocumentIntroduction } from './statusViews';
import { useTranslation } from './texts';
import { PERSONA_UPLOAD_DONE, trackEventPersona } from './tracking';
import { type DocumentVendorProps, useCtaButton } from './vendorProps';

export function PersonaVerification(props: DocumentVendorProps<'persona'>) {
  const { t } = useTranslation();
  const { inquiry_id: inquiryId, session_token: sessionToken } = props.verification;
  const [problem, setProblem] = useState<'Failed' | 'Error' | 'Unavailable' | undefined>(
    isIdentityCheckAvailable ? undefined : 'Unavailable',
  );
  const { withMutex, isExecuting } = useAsyncMutex();

  async function verify() {
    setProblem(undefined);
    const result = await runInquiry({ inquiryId, sessionToken });
    if (result.type === 'cancelled') return;
    if (result.type !== 'completed') {
      setProblem(result.type === 'failed' ? 'Failed' : 'Error');
      // The inquiry is used up.
      return props.restart();
    }
    void trackEventPersona(props.tracker, {
      type: 'Complete Vendor Flow',
      inquiryId,
      vendorDocType: props.docType,
      vendorDocSubType: result.fields['selected-id-class'],
      vendorRegistrationCountry: result.fields['address-country-code'],
      vendorDocCountry: result.fields['selected-country-code'],
    });
    void trackEventPersona(props.tracker, { type: PERSONA_UPLOAD_DONE });
    await props.onDone();
  }
  useCtaButton({
    loading: isExecuting,
    disabled: !isIdentityCheckAvailable,
    onPress: () => withMutex(verify),
  });

  return (
    <DocumentIntroduction
      docType={props.docType}
      reason={props.reason}
      text={t('ONBOARDING.Docs.Persona.Introduction')}
    >
      {problem && (
        <Notification
          icon={WarningCircle}
          text={t(`ONBOARDING.Docs.Persona.${problem}`)}
          tone="negative"
        />
      )}
      <Layout align="center" grow justify="center">
        <Illustration source={Identity} width={200} />
      </Layout>
    </DocumentIntroduction>
  );
}
