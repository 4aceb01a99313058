/*
 * Copies a fixed address at a press and renders the hook's overlay next to the button, because the
 * hook returns that element for its caller to place.
 */
import { Button, useCopyToClipboard } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

const ADDRESS = 'bc1qxy2kgdygjrsqtzq2n0yrf2493p83kkfjhx0wlh';

export default function ClipboardSection() {
  const { copyToClipboard, copyToClipboardOverlay } = useCopyToClipboard();
  return (
    <Example title="Shows what was copied">
      <Button emphasis="medium" onPress={() => copyToClipboard(ADDRESS)} text="Copy address" />
      {copyToClipboardOverlay}
    </Example>
  );
}
