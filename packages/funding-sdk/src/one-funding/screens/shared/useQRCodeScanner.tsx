/*
 * Gives a screen a scanner component to render and a function that opens it. The two meet in a
 * ref: the rendered scanner fills it, and `open` calls through it. Without a scanner among the
 * dependency components, `isSupported` is false and the component draws nothing.
 */
import { useLatestCallback } from '@frontend/hooks';
import { type ComponentType, useCallback, useRef } from 'react';
import type { QRCodeScannerHandle as KitScanner, ScannedAddress } from '../../../core/kit';
import {
  useFundingSDKPrivateStore,
  useFundingSDKState,
  useOneFundingDepComponents,
} from '../../context';

interface QRCodeScannerHandle {
  QRCodeScanner: ComponentType;
  /** Does nothing while `QRCodeScanner` is not rendered. */
  open: () => void;
  isSupported: boolean;
}

export function useQRCodeScanner(onScan: (scanned: ScannedAddress) => void): QRCodeScannerHandle {
  'use no memo';
  const { QRCodeScannerByRef } = useOneFundingDepComponents();
  const [asset = ''] = useFundingSDKState('asset');
  const flowKey = useFundingSDKPrivateStore((store) => store.selectedSDKMethod?.flowKey);
  const scanner = useRef<KitScanner>(null);
  const report = useLatestCallback(onScan);
  // The callback is itself a component type, so a new identity remounts the scanner. That happens
  // when asset or flow key changes; `report` keeps a new `onScan` from doing the same on each
  // render.
  const QRCodeScanner = useCallback(
    () =>
      QRCodeScannerByRef ? (
        <QRCodeScannerByRef
          ref={scanner}
          asset={asset}
          method={flowKey && { flowKey }}
          onScan={report}
        />
      ) : null,
    [QRCodeScannerByRef, asset, flowKey, report],
  );
  const open = useCallback(() => scanner.current?.open(), []);
  return { QRCodeScanner, open, isSupported: QRCodeScannerByRef !== undefined };
}
