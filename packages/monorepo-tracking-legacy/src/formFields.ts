const PURPOSE_OF_ACCOUNT = ['purpose_of_account', 'purpose_of_account_v2'] as const;

export const formSubmittedFieldsKeys = PURPOSE_OF_ACCOUNT;
export const formSubmissionSuccessfulFieldsKeys = PURPOSE_OF_ACCOUNT;
