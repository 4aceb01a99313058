/*
 * Shows the screen for installing an update, with its status text, inside a phone frame.
 */
import { OtaUpdateInstall } from '@frontend/design-system-ui-kit-mobile';
import { PhoneFrame } from '../PhoneFrame';

export default function OtaUpdateInstallSection() {
  return (
    <PhoneFrame height={360}>
      <OtaUpdateInstall statusUpdatingCopy="Installing the latest update. This only takes a moment." />
    </PhoneFrame>
  );
}
