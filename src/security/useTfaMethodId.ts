import { type TfaConfigurationId, useGetTwoFactorConfigurations } from '@frontend/security-mobile';

/** The configuration that a slot's code is sent back with; nothing while the slot has no method. */
export const useTfaMethodId = (id: TfaConfigurationId): string | undefined =>
  useGetTwoFactorConfigurations({ params: { path: { id } }, options: { refetchOnMount: true } })
    .data?.options[0]?.id;
