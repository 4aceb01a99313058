/*
 * Two Redux actions without a payload, typed under the PAY prefix.
 */
import { createAction } from '@reduxjs/toolkit';

export const launchContactsSync = createAction('PAY/LAUNCH_CONTACTS_SYNC');
export const clearPaySdk = createAction('PAY/CLEAR_PAY_SDK');
