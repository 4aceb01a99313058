import { FlowNames, KycTags, SupportedRemediationFlows } from '@frontend/kyc-flows/table';
import { isIn } from '../../account/situations';
import { defineFlow } from '../defineFlow';

const DAY_MS = 86_400_000;
const COOL_OFF = SupportedRemediationFlows.NewUKFinPromCoolOffAcknowledgement.title;

/** The UK's rules on financial promotions. */
export const ukFinProm = defineFlow({
  name: FlowNames.UkFinPromRemediation,
  type: 'remediation',
  modality: 'non-blocking',
  barsTrading: true,
  givenTo: (resident) => isIn(resident, 'tradingCoolOff') && COOL_OFF,
  steps: [{ title: COOL_OFF, status: 'pending', tags: [KycTags.CoolOff], waitMs: DAY_MS }],
});
