import {
  SwipeContainer,
  type SwipeContainerProps,
  SwipeGradient,
  SwipeHandle,
  SwipeText,
} from './pieces';
import { SwipeProvider, type SwipeProviderProps } from './SwipeProvider';

export interface SwipeToConfirmProps
  extends Omit<SwipeContainerProps, 'children'>,
    Omit<SwipeProviderProps, 'children' | 'isComplete'> {
  text: string;
  /** The track closes around a spinner; when it ends, the control takes a swipe again. */
  isLoading?: boolean;
}

/** Confirms an action by a swipe, where the result is shown elsewhere. */
export const SwipeToConfirm = ({
  text,
  onComplete,
  isLoading,
  disabled,
  swipeRef,
  ...containerProps
}: SwipeToConfirmProps) => (
  <SwipeProvider {...{ disabled, onComplete, swipeRef }} isComplete={isLoading}>
    <SwipeContainer {...containerProps}>
      <SwipeText text={text} />
      <SwipeGradient />
      <SwipeHandle label={text} />
    </SwipeContainer>
  </SwipeProvider>
);
