/*
 * Connects the information panels to navigation: they take their content from the route, and their
 * presses open further sheets or leave this one.
 */
import * as Kit from '@frontend/funding-mobile/panels';
import { useRef } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';

/** The sheet has left before the next screen opens. */
const LEAVING_MS = 150;

export function InfoPopoverPanel() {
  const { onLearnMore, ...content } = useRouteParams<'InfoPopoverPanel'>();
  const navigation = useRootNavigation();
  // A ref changes at once, without a render, so a second press within the 150 ms can't go back
  // twice or run the action again.
  const isLeaving = useRef(false);
  const leaveThen = (action: () => void) => () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    if (navigation.canGoBack()) navigation.goBack();
    setTimeout(action, LEAVING_MS);
  };
  return <Kit.InfoPopoverPanel {...content} onLearnMore={onLearnMore && leaveThen(onLearnMore)} />;
}

/**
 * Children are pushed, so a group within a group stacks on the same route and going back returns
 * to its parent.
 */
export function FundingSDKGroupedInfoItemsPanel() {
  const { items } = useRouteParams<'FundingSDKGroupedInfoItemsPanel'>();
  const navigation = useRootNavigation();
  return (
    <Kit.FundingSDKGroupedInfoItemsPanel
      items={items}
      onPressChildren={(children) =>
        navigation.push('FundingSDKGroupedInfoItemsPanel', { items: children })
      }
      onPressDescription={(description) =>
        navigation.navigate('FundingSDKInfoDescriptionPanel', { description })
      }
    />
  );
}

export const FundingSDKInfoItemDescriptionPanel = () => (
  <Kit.FundingSDKInfoItemDescriptionPanel {...useRouteParams<'FundingSDKInfoDescriptionPanel'>()} />
);
