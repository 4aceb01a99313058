interface Navigation {
  isFocused: () => boolean;
  goBack: () => void;
}

/** For a review that opens an `UnsettledSheet`: what it offers may be what went through. */
export const leaveOnceMoved =
  (navigation: Navigation) =>
  (hasMoved: boolean): void => {
    if (hasMoved && navigation.isFocused()) navigation.goBack();
  };
