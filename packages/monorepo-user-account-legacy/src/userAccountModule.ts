/*
 * Defines the module that brings the account reducer, effects, translations and feature flags to
 * the app, together with the settings an app may pass. Other code reads those settings back by
 * calling the module config with a name.
 */
import { flags } from './flags';
import './loading/loadingSlice';
import { moduleManager } from '@frontend/app-core';
import { declarationEffects } from './declarations/declarationEffects';
import { translations } from './declarations/lang';
import { accountEffects } from './userAccount/accountEffects';
import { USER_ACCOUNT_REDUCER_KEY, userAccountReducer } from './userAccount/userAccountReducer';

interface UserAccountSettings {
  /** Begins the tags that the account's support tickets carry. */
  zendeskTagPrefix?: string;
  /** Account domains of the legal entity that serves Germany. */
  tarselDomainIds?: readonly string[];
}

export const userAccountEffects = [accountEffects, declarationEffects];

/**
 * Both the settings object and its fields may be left out; tarselDomainIds then becomes an empty
 * list, so useIsTarsel can search it without a check.
 */
export const userAccountModuleConfig = moduleManager.defineModule(
  'userAccount',
  ({ zendeskTagPrefix, tarselDomainIds = [] }: UserAccountSettings = {}) => ({
    reducers: { [USER_ACCOUNT_REDUCER_KEY]: userAccountReducer },
    effects: userAccountEffects,
    translations,
    featureFlags: flags,
    zendeskTagPrefix,
    tarselDomainIds,
  }),
);
