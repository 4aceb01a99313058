type ValueOf<Table> = Table[keyof Table];

export const RiskFlow = {
  SIGN_UP: 'signup',
  SIGN_IN: 'login',
  ONBOARDING: 'onboarding',
  TRANSACTION: 'transaction',
  PASSWORD_RESET: 'password_reset',
  PASSWORD_CHANGE: 'password_change',
  ADDRESS_CHANGE: 'address_change',
  EMAIL_CHANGE: 'email_change',
  PHONE_CHANGE: 'phone_change',
  PAYMENT_METHOD_LINK: 'payment_method_link',
  ACCOUNT_UPDATE: 'account_update',
  LOGOUT: 'logout',
  OTHER: 'other',
  IDENTITY_VERIFICATION: 'identity_verification',
  TWO_FA_UPDATE: '2fa_update',
} as const;
export type RiskFlow = ValueOf<typeof RiskFlow>;

/** Names of input fields, for the vendor's field tracking. */
export const MemoryField = {
  Email: 'Email',
  Username: 'Username',
  Country: 'Country',
  State: 'State',
  TermsOfService: 'ToS',
  Password: 'Password',
  Code: 'Code',
  Address: 'Address',
  FirstName: 'FirstName',
  LastName: 'LastName',
  PostCode: 'PostCode',
  City: 'City',
  TwoFactorAuthentication: 'TwoFactorAuthentication',
  Amount: 'Amount',
} as const;
export type MemoryField = ValueOf<typeof MemoryField>;

export const MessageLevel = {
  Fatal: 'fatal',
  Error: 'error',
  Warning: 'warning',
  Log: 'log',
  Info: 'info',
  Debug: 'debug',
} as const;
export type MessageLevel = ValueOf<typeof MessageLevel>;

export const Vendor = { Sardine: 'sardine' } as const;

export const Environment = { Sandbox: 'sandbox', Production: 'production' } as const;
export type Environment = ValueOf<typeof Environment>;
