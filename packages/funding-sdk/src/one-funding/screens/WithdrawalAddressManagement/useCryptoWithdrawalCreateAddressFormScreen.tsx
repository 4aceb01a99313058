/*
 * Builds the screen that adds a crypto address, which can be typed, pasted or scanned. Pasting and
 * scanning both end in fillIn, and typing reports through the address field's onEdit; each way
 * calls keepTagFitting, so that a tag or memo left from another address doesn't linger unnoticed.
 * Submitting either saves straight away or, on a device that isn't trusted, has the backend check
 * the values and passes them on with GAIN_TRUST.
 */
import { QrCode } from '@frontend/design-system-icons';
import { getCommonAssetName } from '@frontend/formatting-core';
import { getLogger } from '@frontend/logger';
import { useState } from 'react';
import type { OneFundingScreenProps, ScannedAddress } from '../../../core/kit';
import { parseCryptoUri, prettifyCryptoAddress, useGateValue } from '../../../core/utils';
import { validateWithdrawalAddress } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useCheckDeviceTrustOnDemand } from '../../../useCheckDeviceTrustOnDemand';
import {
  useFundingSelectedSDKMethod,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import {
  Body,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
  useQRCodeScanner,
} from '../shared';
import { AddressFormBody } from './AddressFormBody';
import { fitTag, type TaggedAddress } from './form/fitTag';
import { getUiFormFields } from './form/uiFormFields';
import { useRenderFundingInputFormFields } from './form/useRenderFundingInputFormFields';
import { type AddressFormValues, useWithdrawalAddressForm } from './form/useWithdrawalAddressForm';
import { useAddressSaving } from './saving/useAddressSaving';
import { useTranslation } from './texts';

const logger = getLogger('useCryptoWithdrawalCreateAddressFormScreen');

export function useCryptoWithdrawalCreateAddressFormScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Button, Layout, Notification, PasteButton } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const sdkMethod = useFundingSelectedSDKMethod(useIsFocused());
  const saving = useAddressSaving(sdkMethod);
  const { checkDeviceTrustAsync } = useCheckDeviceTrustOnDemand();
  const skipsDeviceTrust = useGateValue('funding_skip_address_device_trust').value;
  // Both stay empty until a method is selected; during that time the button is disabled and submit
  // returns early.
  const asset = getCommonAssetName(sdkMethod?.asset ?? '');
  const network = sdkMethod?.crypto?.networkName ?? '';

  // A check that fails stops nobody: for a device that it doesn't trust, the backend sends an e-mail.
  const isDeviceTrusted = () =>
    checkDeviceTrustAsync().catch((error) => {
      logger.warn('The device’s trust could not be read', { error });
      return true;
    });

  async function submit(values: AddressFormValues): Promise<void> {
    // The form body submits through form.submit as well as the button, so the button's disabled
    // state has to be checked again here.
    if (!sdkMethod || saving.buttonProps.disabled) return;
    // The device is asked about last, and only if neither the gate nor a step-up or approval has
    // settled the matter. With any of the three true, the address is saved at once.
    if (skipsDeviceTrust || saving.isVouchedForOtherwise || (await isDeviceTrusted()))
      return saving.save(values, form.showRefusal);

    // Nobody should verify a device only to learn of a typing mistake.
    const payload = { ...values, asset: sdkMethod.asset, method: sdkMethod.name };
    const { data } = await validateWithdrawalAddress({ payload, options: requestOptions });
    // Fields the backend finds invalid are marked in the form, and the user stays here to correct
    // them.
    if (form.markInvalid(data.result?.invalid)) return;
    const flowSpecific = { StandardCryptoWithdrawal: { newAddress: values } };
    // Nothing has been saved at this point; the event carries the entered values along so that
    // they aren't lost with this screen.
    send({ type: 'GAIN_TRUST', data: { flowSpecific } });
  }

  /** The last that told a tag. */
  const [code, setCode] = useState<TaggedAddress>({ address: '', tag: '' });
  // keepTagFitting is hoisted, so it can be named here, but it reads `memo` and `form`, which are
  // set further down. It must not be called before this render has passed them.
  const fields = getUiFormFields(sdkMethod).map((field) =>
    field.fieldName === 'address' ? { ...field, onEdit: keepTagFitting } : field,
  );
  const form = useWithdrawalAddressForm({
    sdkMethod,
    fields,
    // saving.save handles its own failures, so this catch is for the validation request.
    onSubmit: (values) => submit(values).catch(saving.onError),
  });

  // Undefined where the method has neither field; then there is no notice, and keepTagFitting does
  // nothing.
  const memo = fields.find(({ fieldName }) => fieldName === 'tag' || fieldName === 'memo');

  function keepTagFitting(address: string, given?: string) {
    if (!memo) return;
    const before = form.getValues(memo.fieldName) ?? '';
    // A tag that came with the address wins. An empty one counts as none, and fitTag then decides
    // from the present tag, the new address and the last code.
    const tag = given || fitTag(before, address, code);
    // An unchanged tag isn't written again. Clearing one skips validation, so the emptied field
    // doesn't show an error before the user has had a chance to fill it.
    if (tag !== before) form.setValue(memo.fieldName, tag, { shouldValidate: tag !== '' });
  }

  function fillIn({ address: scanned, tagOrMemo: tag }: ScannedAddress) {
    const address = prettifyCryptoAddress(scanned) ?? '';
    form.setValue('address', address, { shouldValidate: true });
    // This still works with the former code, since setCode takes effect only on the next render. A
    // scan without a tag leaves the remembered code alone.
    keepTagFitting(address, tag);
    if (tag) setCode({ address, tag });
  }

  function paste(text: string) {
    const { isSchemeMismatch, ...pasted } = parseCryptoUri(text, asset);
    // A request for another asset stays whole, and is refused as it stands.
    fillIn(isSchemeMismatch ? { address: text } : pasted);
  }

  const { QRCodeScanner, ...scanner } = useQRCodeScanner(fillIn);
  // The name has to be the last field. From address, tag and name, this takes the first two and
  // the next line the name, so that the memo notice can stand between them.
  const addressInputs = useRenderFundingInputFormFields(fields.slice(0, -1), form);
  const nameInput = useRenderFundingInputFormFields(fields.slice(-1), form);
  return {
    ...useOneFundingScreenCommonCallbacks(),
    settingsLock: 'holds',
    hasInputs: true,
    title: t('OneFunding.Addresses.Add_crypto'),
    bodyMiddleContent: (
      <AddressFormBody onSubmit={form.submit}>
        {saving.notices}
        <Layout gap={2}>
          {addressInputs}
          <Layout align="center" horizontal justify="end">
            <PasteButton label={t('OneFunding.Addresses.Paste')} onPaste={paste} />
            {scanner.isSupported && (
              <Button
                emphasis="none"
                iconStart={QrCode}
                onPress={scanner.open}
                size="md"
                text={t('OneFunding.Addresses.Scan')}
                tone="neutral"
              />
            )}
          </Layout>
        </Layout>
        {memo?.isOptional && (
          <Notification
            text={t('OneFunding.Addresses.MemoForExchanges', { label: form.getLabel(memo) })}
            tone="warning"
          />
        )}
        {nameInput}
        <Notification
          text={t('OneFunding.Addresses.OnlyThisNetwork', { asset, network })}
          tone="info"
        />
        <QRCodeScanner />
      </AddressFormBody>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        {...saving.buttonProps}
        loading={form.isSubmitting}
        onPress={form.submit}
      />
    ),
  };
}
