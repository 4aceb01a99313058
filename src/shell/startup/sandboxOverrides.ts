import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { getDemoFlags } from '@frontend/monorepo-feature-flags-legacy';
import { type Campaign, setLocalCampaigns } from '@frontend/notifications';
import { applyServiceOverrides, type ServiceOverrides } from '@frontend/statsig';
import { fetchInTime } from '@frontend/zweb-request';
import { serviceKeys } from '../../base/config';

/** As with a flag's `demo`: the arm that `npm start` shows. */
export const DEMO_EXPERIMENTS = {
  'exp-292_conversational_view_consumer_app_v1': 'treatment',
  borrow_launch_de_nl_v1: 'A',
  enable_beta_testing: true,
  launchpad: 'A',
  consumer_props: true,
  consumer_mobile_earn_l1_tab_v1: 'A',
  consumer_mobile_enable_rewards: true,
  enable_loyalty: true,
  loyalty_leaderboard: true,
  futures_instant_payments: 'A',
  funding_use_tax_id_for_fx_methods: true,
  funding_enforce_tax_id_in_deposit_flow: true,
};

async function loadCampaigns(): Promise<Campaign[]> {
  const response = await fetch(`${VORLAN_IAPI_URL}/sandbox/campaigns`);
  return response.ok ? response.json() : [];
}

async function load(): Promise<void> {
  try {
    const response = await fetchInTime(`${VORLAN_IAPI_URL}/sandbox/flags`);
    if (!response.ok) return;
    const { flags, experiments }: ServiceOverrides = await response.json();
    applyServiceOverrides({
      flags: { ...getDemoFlags(), ...flags },
      experiments: { ...DEMO_EXPERIMENTS, ...experiments },
    });
    setLocalCampaigns(loadCampaigns);
  } catch {
    // Without the development backend, flags and experiments keep their declared defaults.
  }
}

/**
 * In a development build, the development backend stands in for the flag and experiment services.
 * The first screen waits for it, because some flags are held from then on. Absent in other builds.
 */
export const sandboxOverridesLoaded =
  process.env.EXPO_PUBLIC_CATALOGUE === '1' && !serviceKeys.launchDarkly ? load() : undefined;
