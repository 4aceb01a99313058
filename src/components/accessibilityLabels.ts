/** What automated runs of the interface look for, in any language. */
export const accessibilityLabels = {
  CreateNewAccount: {
    emailAddressInput: 'Email input',
    userNameInput: 'Username input',
    passwordInput: 'Password input',
    countryInput: 'Country input',
    nextButton: 'Next button',
    restrictedErrorMessage: 'We’re sorry, Vorlan is not available in your region.',
    dupblicateUserName:
      'Username is taken The username you chose is already taken. Please try a different one.',
    createAccountButton: 'Create account button',
    learnmorecta: 'Learn more',
    safariButton: 'OpenInSafariButton',
  },
  Shared: { closeButton: 'Close' },
  TradeInput: {
    inputField: 'Trade input field',
    payWithBalanceValue: 'Pay with balance',
    assetBalanceAvailable: 'Asset balance available',
    sellLimitExceededMsg: 'Sell limit exceeded message',
    tradeInputMsg: 'Trade input message',
    withdrawalNote: 'Withdrawal note',
    setUpTfa: 'Set up tfa in settings',
  },
  NBABanners: { dismissButton: 'Dismiss NBA Banner' },
  ScheduledOrders: { scheduledActionListItem: 'ScheduledActionListItem' },
} as const;
