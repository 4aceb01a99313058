/*
 * Puts the scan area above a camera button on a dark background, as on a phone.
 */
import { Foundation } from '@frontend/design-system-core';
import { CameraButton, Layout, ScanArea } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { PhoneFrame } from '../PhoneFrame';

export default function ScanAreaSection() {
  // Each press of the camera button flips this, so the completed state can be replayed.
  const [isComplete, setIsComplete] = useState(false);
  return (
    <PhoneFrame>
      <Layout flex backgroundColor={Foundation.color.grey[1100]}>
        <Layout flex spacing={10}>
          <ScanArea isComplete={isComplete} />
        </Layout>
        <Layout align="center" spacingBottom={9}>
          <CameraButton onPress={() => setIsComplete(!isComplete)} />
        </Layout>
      </Layout>
    </PhoneFrame>
  );
}
