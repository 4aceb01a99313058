/*
 * Draws the tester row that forces a right to left layout. A toggle hands the new direction to the
 * platform, moves the switch and asks for a restart.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import { TextAlignRight } from '@frontend/design-system-icons';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { forceRightToLeft } from '../../../base/platform';
import { FlagSwitchListItem } from './FlagSwitchListItem';

// Only testers see it, so it is never translated.
const RESTART_REQUIRED = 'Restart required';

export function ForceRtlLayoutPreferenceListItem() {
  // isRightToLeft is passed as the initializer, so it is read once at mount. Local state then
  // moves the switch at once, although the layout itself waits for the restart.
  const [isForced, setIsForced] = useState(isRightToLeft);
  function toggle() {
    forceRightToLeft(!isForced);
    setIsForced(!isForced);
    showAlert({
      title: RESTART_REQUIRED,
      body: 'Restart the app for the layout change to take effect.',
      buttons: [{ text: 'OK' }],
    });
  }
  return (
    <FlagSwitchListItem
      flag="enableForceRtlLayoutSwitch"
      icon={TextAlignRight}
      label="Force Right to Left layout"
      secondaryLabel={RESTART_REQUIRED}
      selected={isForced}
      onChange={toggle}
    />
  );
}
