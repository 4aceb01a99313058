/** This app connects no outside wallets, so the kit's three places for that draw nothing. */
const Nothing = () => null;

export { Nothing as AppKitWrapper, Nothing as ReownAppKitHooks, Nothing as ReownAppKitInitializer };
