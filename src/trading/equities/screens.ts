/*
 * Gathers the equities intros and the deep link landings in one object, each under its component's
 * own name.
 */
import {
  EquitiesAcatsDeepLink,
  EquitiesIntroDeepLink,
  EquityDeepLink,
  HoldexIntroDeepLink,
  TokenizedAssetDeepLink,
} from './deepLinks/landings';
import { EquitiesIntro, TokenizedAssetsIntro } from './intros/intros';

export const screens = {
  EquitiesAcatsDeepLink,
  EquitiesIntro,
  EquitiesIntroDeepLink,
  EquityDeepLink,
  HoldexIntroDeepLink,
  TokenizedAssetDeepLink,
  TokenizedAssetsIntro,
};
