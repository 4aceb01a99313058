/*
 * Lets the customer capture a document by camera or pick one from the gallery; either way the
 * confirmed file is emitted as an upload event before the screen goes back.
 */
import {
  CameraDocumentCapturing,
  type CapturedFile,
  emitKycFlowDocumentUpload,
  GalleryDocumentCapture,
  type PanelProps,
  Side,
  useKycNavigation,
} from '@frontend/kyc-flows-ui-mobile';

function useConfirmImage() {
  const navigation = useKycNavigation();
  return (file: CapturedFile) => {
    emitKycFlowDocumentUpload(file);
    navigation.goBack();
  };
}

/**
 * A side in the route params replaces Front, as they are spread after it.
 */
export const KycFlowCameraDocumentCaptureView = ({
  route: { params },
}: PanelProps<'KycFlowCameraDocumentCapture'>) => (
  <CameraDocumentCapturing side={Side.Front} {...params} onConfirmImage={useConfirmImage()} />
);

export const KycFlowGalleryDocumentCaptureView = ({
  route: { params },
}: PanelProps<'KycFlowGalleryDocumentCapture'>) => (
  <GalleryDocumentCapture {...params} onConfirmImage={useConfirmImage()} />
);
