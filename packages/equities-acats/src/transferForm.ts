import { droplet$ } from '@frontend/app-core';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';

export interface AcatsAsset {
  asset: string;
  /** As it is shown. */
  name: string;
  subclass?: string;
  /** How many shares to move, once the customer has said so. */
  shares?: string;
}

export interface EquitiesAcatsState {
  /** On the account at the other broker, as the customer writes it. */
  accountName: string;
  accountNumber: string;
  /** What an account number of that broker looks like. */
  accountNumberValidationPlaceholder: string;
  /** Without any, the whole account is moved. */
  assets?: AcatsAsset[];
  brokerName: string;
  brokerNumber: string;
  isBrokerNumberManuallyEntered: boolean;
}

const createForm = (): EquitiesAcatsState => ({
  accountName: '',
  accountNumber: '',
  accountNumberValidationPlaceholder: '',
  assets: undefined,
  brokerName: '',
  brokerNumber: '',
  isBrokerNumberManuallyEntered: false,
});

/** The form that the screens of a transfer fill in together. */
export const equitiesAcatsState$ = droplet$<EquitiesAcatsState>(createForm());

export const resetEquitiesAcatsState = (): void => equitiesAcatsState$.set(createForm());

onAccountChange(resetEquitiesAcatsState);
