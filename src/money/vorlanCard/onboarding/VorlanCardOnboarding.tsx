/*
 * Runs the ordering sheet from the first checks to the success view. useOnboarding turns the
 * sign-in state, the flag and three queries into one state, and useContent picks the view for it:
 * the order form, a blocked notice, a spinner or the success. Order and Blocked read the chosen
 * style from the same stored value as the hub, so a style picked here shows there too. Going on to
 * sign-in, support or the hub passes through closeThen, which takes the next step as a callback.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  LoadingSpinner,
  OtherAction,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { isAskedAnew } from '@frontend/hooks';
import { openInAppBrowser, openSupportService } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useStoredValue } from '@frontend/storage';
import {
  useGetUserAccessListKeys,
  useGetUserProfileForQard,
  useGetUserQards,
} from '@frontend/zweb-internal-handlers';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import {
  openRoute,
  useCloseThen,
  useRootNavigation,
  useStartSignInFlow,
} from '../../../base/navigation';
import { chosenStyle } from '../cardStyles';
import { VorlanCardPreview } from '../preview/VorlanCardPreview';
import { Trans, useTranslation } from '../texts';
import { useCardWidth } from '../useCardWidth';
import { BLOCKING_ACTIONS, type Block, getOnboardingState } from './onboardingState';
import {
  VorlanCardOnboardingBlockingActionButton,
  VorlanCardOnboardingStatusState,
  VorlanCardOnboardingSuccess,
} from './statusViews';
import { useOrderCard } from './useOrderCard';
import { VorlanCardOnboardingContent } from './VorlanCardOnboardingContent';

function useOnboarding() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isOffered = useBooleanFlag('vorlanCardEnabled');
  // The three queries wait for both conditions, so a signed-out visitor does not set them off.
  const options = { enabled: isAuthenticated && isOffered };
  const profile = useGetUserProfileForQard({ options });
  const cards = useGetUserQards({ options });
  const access = useGetUserAccessListKeys({ options });
  // The fields stay undefined until their query has data, so "not known yet" differs from zero
  // cards. One failed query is enough to set hasFailed.
  return {
    state: getOnboardingState({
      isAuthenticated,
      isOffered,
      accessKeys: access.data?.keys,
      cardCount: cards.data?.cards.length,
      eligibility: profile.data?.eligibility,
      hasFailed: profile.isError || cards.isError || access.isError,
      isAskedAnew: isAskedAnew(profile, access),
    }),
    // Asks all three again, since hasFailed does not tell which of them went wrong.
    reload() {
      void profile.refetch();
      void cards.refetch();
      void access.refetch();
    },
  };
}

const openHub = () => openRoute('VorlanCardHub');

/**
 * The block's name is part of the text keys, so LOAD_FAILED reads
 * VORLAN_CARD.ONBOARDING.BLOCKED.LOAD_FAILED.TITLE, with its BODY and CTA. A new block therefore
 * needs those three texts and an entry in BLOCKING_ACTIONS.
 */
function Blocked({ block, onReload }: { block: Block; onReload: () => void }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { startSignInFlow } = useStartSignInFlow();
  const width = useCardWidth();
  const [selectedStyle] = useStoredValue(chosenStyle);
  // Closing leads on to the hub only for HAS_CARD; the other blocks just go back. A failed load is
  // presented as a notification, the rest as a message.
  const status = (
    <VorlanCardOnboardingStatusState
      actionButton={
        <VorlanCardOnboardingBlockingActionButton
          action={BLOCKING_ACTIONS[block]}
          ctaLabel={t(`VORLAN_CARD.ONBOARDING.BLOCKED.${block}.CTA`)}
          onClose={block === 'HAS_CARD' ? () => closeThen(openHub) : navigation.goBack}
          onReload={onReload}
          onSignIn={() => closeThen(startSignInFlow)}
        />
      }
      body={t(`VORLAN_CARD.ONBOARDING.BLOCKED.${block}.BODY`)}
      presentation={block === 'LOAD_FAILED' ? 'notification' : 'message'}
      title={t(`VORLAN_CARD.ONBOARDING.BLOCKED.${block}.TITLE`)}
    />
  );
  if (block !== 'SIGNED_OUT' && block !== 'UNVERIFIED') return status;
  // Worth the step that is missing.
  return (
    <Layout gap={6}>
      <Layout align="center">
        <VorlanCardPreview selectedStyle={selectedStyle} width={width} />
      </Layout>
      {status}
    </Layout>
  );
}

const openTerms = () => void openInAppBrowser('cardTerms');

/**
 * Picking a style stores it at once, whether or not an order follows. The error is part of its
 * text keys, and orderRefused is the one that also adds the way to support.
 */
function Order({ order, isSubmitting, error }: Omit<ReturnType<typeof useOrderCard>, 'isDone'>) {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const [selectedStyle, setSelectedStyle] = useStoredValue(chosenStyle);
  return (
    <Layout gap={4}>
      <VorlanCardOnboardingContent
        isSubmitting={isSubmitting}
        onSelectStyle={setSelectedStyle}
        onSubmit={(style) => void order(style)}
        selectedStyle={selectedStyle}
        submitErrorBody={error && t(`VORLAN_CARD.ONBOARDING.ERROR.${error}.BODY`)}
        submitErrorTitle={error && t(`VORLAN_CARD.ONBOARDING.ERROR.${error}.TITLE`)}
      />
      {error === 'orderRefused' && (
        <OtherAction
          onPress={() => closeThen(() => void openSupportService.openSupport())}
          text={t('COMMON.CONTACT_SUPPORT')}
        />
      )}
      <Text textAlign="center" tone="neutral" type="body3">
        <Trans
          components={{
            terms: (
              <Text accessibilityRole="link" onPress={openTerms} textDecorationLine="underline" />
            ),
          }}
          i18nKey="VORLAN_CARD.ONBOARDING.TERMS"
        />
      </Text>
    </Layout>
  );
}

function useContent(): ReactNode {
  const closeThen = useCloseThen();
  const { state, reload } = useOnboarding();
  // isDone is split off, as Order does not take it. isSubmitting keeps the form up even when the
  // state leaves READY during the request, for instance because a reread finds the new card.
  const { isDone, ...ordering } = useOrderCard({ hasCard: state === 'HAS_CARD' });
  if (isDone) return <VorlanCardOnboardingSuccess onDismiss={() => closeThen(openHub)} />;
  // An order that has come through is told by its own view, and not by the card that it made.
  if (state === 'READY' || ordering.isSubmitting) return <Order {...ordering} />;
  // READY has returned above, so with LOADING excluded the state is one that Blocked accepts.
  if (state !== 'LOADING') return <Blocked block={state} onReload={reload} />;
  return (
    <Layout align="center" spacingVertical={9}>
      <LoadingSpinner />
    </Layout>
  );
}

/**
 * useContent is called as a function and not rendered as a component, so its hooks belong to this
 * component and the call must stay unconditional.
 */
export function VorlanCardOnboarding() {
  const { t } = useTranslation();
  return (
    <BottomSheet accessibilityLabel={t('VORLAN_CARD.ONBOARDING.TITLE')} isScreensPanel scrollable>
      <Layout spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5} testID="VorlanCardOnboarding">
        {useContent()}
      </Layout>
    </BottomSheet>
  );
}
