import { ReferralsErrorState } from '../panels/ReferralsErrorState';

/** Both sides of the programme fail alike. */
export const RefereeErrorState = ReferralsErrorState;
