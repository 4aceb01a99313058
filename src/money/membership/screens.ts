/*
 * Ties the route names of the membership feature to the components that draw them. The two names
 * differ in places: SubscriptionPlans opens the deep link view and SubscriptionPlansCancel the
 * churn view.
 */
import { SubscriptionPlansChurnView } from './cancel/SubscriptionPlansChurnView';
import { SubscriptionPlansJoinView } from './join/SubscriptionPlansJoinView';
import { SubscriptionFeedbackFullSheetView } from './manage/feedback';
import { SubscriptionPlansManageView } from './manage/SubscriptionPlansManageView';
import { KoinlyBenefitSheet } from './perks/KoinlyBenefitSheet';
import { SubscriptionPlansDeepLinkView } from './SubscriptionPlansDeepLinkView';
import { SubscriptionPlansManageOnOtherPlatformSheet } from './store/SubscriptionPlansManageOnOtherPlatformSheet';

/**
 * Navigation goes by these keys, as in navigate('SubscriptionPlansManageOnOtherPlatform'), so
 * renaming one means changing its callers too.
 */
export const screens = {
  KoinlyBenefitSheet,
  SubscriptionFeedbackFullSheet: SubscriptionFeedbackFullSheetView,
  SubscriptionPlans: SubscriptionPlansDeepLinkView,
  SubscriptionPlansCancel: SubscriptionPlansChurnView,
  SubscriptionPlansJoin: SubscriptionPlansJoinView,
  SubscriptionPlansManage: SubscriptionPlansManageView,
  SubscriptionPlansManageOnOtherPlatform: SubscriptionPlansManageOnOtherPlatformSheet,
};
