export interface PayPalModule {
  /** Gives a nonce for the account. Rejects with the message "cancelled" when the sheet is closed. */
  tokenizePayPalAccount(request: { clientToken: string }): Promise<string>;
  collectPayPalDeviceData(request: {
    clientToken: string;
    riskCorrelationId: string;
  }): Promise<string>;
}
