// What packages register with the store, in the order in which their effects start.
import '@frontend/app-core/module';
import '@frontend/monorepo-intl-legacy/module';
import '@frontend/monorepo-auth-native-legacy/module';
import '@frontend/monorepo-user-account-legacy/module';
import '@frontend/design-system-ui-kit-mobile/module';
import '@frontend/funding-sdk/module';
import '@frontend/linking/module';
import '@frontend/messaging/module';
import '@frontend/monorepo-websocket-legacy/module';
import '@frontend/notifications/module';
import '@frontend/onboarding-accounts-mobile/module';
import '@frontend/onboarding-mobile/module';
import '@frontend/portfolio-sdk/module';
import '@frontend/rewards-core/module';
import '@frontend/rewards-mobile/module';
import '@frontend/security-mobile/module';
import '@frontend/trade-foundation/module';
