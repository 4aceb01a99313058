interface Navigation {
  isFocused: () => boolean;
  goBack: () => void;
}

/**
 * For a review that opens an `UnsettledSheet`: what it offers may be what went through, or what
 * still will where the customer hasn't waited for the answer.
 */
export const leaveOnceMoved =
  (navigation: Navigation, isStillOpen: () => boolean) =>
  (hasMoved: boolean): void => {
    if ((hasMoved || isStillOpen()) && navigation.isFocused()) navigation.goBack();
  };
