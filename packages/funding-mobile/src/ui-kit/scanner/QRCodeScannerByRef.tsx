/*
 * Gives its parent an `open` method through a ref and shows a scanner sheet from then until a
 * fitting code, a dismissal or a cancel. Codes go from `CodeCamera` through
 * `useScanCryptoAddress`, which lets one fitting address pass for each opening. If the device
 * can't read codes or its camera fails, the same sheet says so instead.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Layout,
  StateMessage,
  selectionAsync,
} from '@frontend/design-system-ui-kit-mobile';
import type { QRCodeScannerByRefProps } from '@frontend/funding-sdk';
import { useImperativeHandle, useState } from 'react';
import { useTranslation } from '../texts';
import { CodeCamera } from './CodeCamera';
import { canReadCodes } from './cameraAbilities';
import { useScanCryptoAddress } from './useScanCryptoAddress';

export function QRCodeScannerByRef({ asset, method, onScan, ref }: QRCodeScannerByRefProps) {
  const { t } = useTranslation();
  const [state, setState] = useState<'closed' | 'scanning' | 'unavailable'>('closed');
  const close = () => setState('closed');
  useImperativeHandle(ref, () => ({
    // The ability is checked anew at each opening, so an earlier camera failure doesn't last.
    open: () => setState(canReadCodes() ? 'scanning' : 'unavailable'),
  }));
  const takeCode = useScanCryptoAddress({
    assetId: asset,
    method,
    visible: state === 'scanning',
    onSuccess(scanned) {
      // Closing comes first, so the sheet is on its way out whatever `onScan` does next. The
      // haptic feedback isn't awaited.
      close();
      void selectionAsync();
      onScan(scanned);
    },
  });

  // Must stay below the hooks, which have to run in each render. Returning nothing also unmounts
  // the camera.
  if (state === 'closed') return null;
  return (
    <BottomSheet onDismiss={close} title={t('FUNDING.SCANNER.TITLE')}>
      <Layout gap={5} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        {state === 'scanning' ? (
          <CodeCamera onCode={takeCode} onUnavailable={() => setState('unavailable')} />
        ) : (
          <StateMessage
            body={t('FUNDING.SCANNER.UNAVAILABLE.BODY')}
            title={t('FUNDING.SCANNER.UNAVAILABLE.TITLE')}
          />
        )}
        <Button emphasis="medium" onPress={close} size="xxl" text={t('COMMON.CANCEL')} />
      </Layout>
    </BottomSheet>
  );
}
