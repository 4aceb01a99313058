/*
 * Offers the support chat and the help center, and tells the chat where the customer came from.
 */
import { SupportPanel } from '@frontend/funding-mobile/panels';
import { openSupportService } from '@frontend/linking';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

export function FundingSupportPanelView() {
  const navigation = useNavigation();
  // Taken once, at the first render: the route just below this one, or this panel's own name if
  // there is none.
  const [screenName] = useState(
    () => navigation.getState()?.routes.at(-2)?.name ?? 'FundingSupportPanelView',
  );
  const { loading, openMessaging } = useContactSupport({ screenName });
  return (
    <SupportPanel
      isChatOpening={loading}
      onChatPress={openMessaging}
      onHelpCenterPress={() => void openSupportService.openSupport()}
    />
  );
}
