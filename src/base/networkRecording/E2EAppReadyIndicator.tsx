/** Draws nothing: test tools that read the component tree see by it that the app came this far. */
export const E2EAppReadyIndicator = () => null;
