/*
 * Wraps the kit's navigation bar with default actions for back, close and support. A handler from
 * the caller wins over the default, and a hide flag wins over both by passing undefined.
 */
import {
  type FundingNavBarProps,
  FundingNavBar as KitNavBar,
} from '@frontend/funding-mobile/ui-kit';
import { StackActions, useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { openRoute } from '../../base/navigation';

interface Props extends Omit<FundingNavBarProps, 'onSupport'> {
  hideBack?: boolean;
  hideClose?: boolean;
}

function openSupport() {
  Keyboard.dismiss();
  openRoute('FundingSupportPanel');
}

/** For the app's own funding screens; a flow's screens get theirs from the engine. */
export function FundingNavBar({ hideBack, hideClose, onBack, onClose, ...props }: Props) {
  const navigation = useNavigation();
  const goBack = () => void (navigation.canGoBack() && navigation.goBack());
  // Popping to the first screen comes first, so that the step back then leaves the stack instead
  // of one screen in it.
  function leaveStack() {
    navigation.dispatch(StackActions.popToTop());
    goBack();
  }
  return (
    <KitNavBar
      {...props}
      onBack={hideBack ? undefined : (onBack ?? goBack)}
      onClose={hideClose ? undefined : (onClose ?? leaveStack)}
      onSupport={openSupport}
    />
  );
}
