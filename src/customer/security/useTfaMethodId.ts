import { type TfaConfigurationId, useGetTwoFactorConfigurations } from '@frontend/security-mobile';

const useFirstOption = (id: TfaConfigurationId) =>
  useGetTwoFactorConfigurations({ params: { path: { id } }, options: { refetchOnMount: true } })
    .data?.options[0];

/** The configuration that a slot's code is sent back with; nothing while the slot has no method. */
export const useTfaMethodId = (id: TfaConfigurationId): string | undefined =>
  useFirstOption(id)?.id;

/** Such as "google_auth_totp". */
export const useTfaMethod = (id: TfaConfigurationId) => useFirstOption(id)?.type;
