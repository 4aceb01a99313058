import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';
import type { MethodsConfigDocument } from './core/constants';

export const flags = defineFlags({
  fundingMethodsConfig: { defaultValue: {} as MethodsConfigDocument },
  fundingMethodsRecommendation: 'NOT_IN_EXPERIMENT',
  enableContextDepositLimits: { defaultValue: false, demo: true },
  enableWithdrawalHoldAcknowledgement: true,
  enableBrlStablecoinConversion: false,
  enableMxnStablecoinConversion: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    funding_api_v1_shadow: 'gate';
    funding_api_v1_switchover: 'gate';
    funding_api_v0_kill: 'gate';
    funding_skip_address_device_trust: 'gate';
    funding_use_tax_id_for_fx_methods: 'gate';
    funding_enforce_tax_id_in_deposit_flow: 'gate';
    funding_enforce_tax_id_in_withdrawal_flow: 'gate';
    funding_should_skip_tax_id_input_screen: 'gate';
    prefill_last_deposit_amount_v1: 'experiment';
    funding_enable_one_funding_tokenized_assets: 'gate';
    funding_success_trade_cta: 'experiment';
    plaid_us_bad_name_account_linking_v1: 'experiment';
  }
}
