/*
 * Draws a guard, the modal or banner that asks the user to complete a KYC flow, from a UI schema.
 * The guard's data supplies the flow and its schema, variables are injected into the schema, and
 * createKycGuardComponent turns it into screens, which are drawn inside a flow context whose
 * openFlow navigates. KycGuardModal and KycGuardBanner differ in the target they pass. useKycGuard
 * is for callers that also need the guard's state: it returns that state together with a
 * ready-made element, which reads the guard's data again for itself.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import {
  FlowContextProvider,
  injectValuesToSchema,
  type SchemaComponents,
  useFlowContext,
  useLogicValuesWithFlow,
  useOnboardingConfig,
  useUiSchemaVariables,
} from '@frontend/kyc-flows';
import { ComponentRegistry } from '@frontend/kyc-flows-ui-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { type ReactNode, useMemo } from 'react';
import { getUkDerivativesGuardSchema } from '../layouts/ukDerivatives/guardSchemas';
import { useNavigateToFlow } from '../navigation/openFlow';
import { translationDelegator } from '../translationDelegator';
import { type KycGuardOptions, useGetKycGuardData } from './guardData';
import { createKycGuardComponent } from './guardScreens';
import { useKycGuardState } from './useKycGuardState';

/**
 * Stands in as the Screen component for guard layouts. It only spaces its children, with no form
 * controls around them.
 */
function Screen({ children }: { children?: ReactNode }) {
  return (
    <Layout grow style={{ gap: 24 }}>
      <Layout grow style={{ gap: 20 }}>
        {children}
      </Layout>
    </Layout>
  );
}

/**
 * The registry is spread last, so a Screen of its own would replace the one above.
 */
export const KycGuardComponents: SchemaComponents = { Screen, ...ComponentRegistry };

interface KycGuardProps {
  guard: string;
  screenComponents?: SchemaComponents;
}

/**
 * The part shared by modal and banner. With no schema from the flow and none of the app's own,
 * injectValuesToSchema is given undefined and no schema content is drawn.
 */
function GuardContents({ guard, target, screenComponents }: KycGuardProps & KycGuardOptions) {
  const { app, platform } = useOnboardingConfig();
  const { uiSchema, flow } = useGetKycGuardData({ guard, target, app, platform });
  // Chosen here rather than with the guard's data, whose other readers draw nothing.
  const hasOwnSchemas = useBooleanFlag('ukDerivativesOnboarding');
  // Only a fallback: the schema that comes with the flow wins in the ?? below. With the flag off
  // there is no fallback at all.
  const ownSchema = hasOwnSchemas ? getUkDerivativesGuardSchema(flow, platform) : undefined;
  const logicValues = useLogicValuesWithFlow(flow);
  const variables = useUiSchemaVariables();
  // The caller's screenComponents are spread last, so they replace a shared component of the same
  // name for this guard only.
  const screens = createKycGuardComponent({
    uiSchema: injectValuesToSchema(uiSchema ?? ownSchema, variables),
    Components: { ...KycGuardComponents, ...screenComponents },
    translationDelegator,
    logicValues,
    context: flow?.context,
  });
  // No flow's frame stands around a guard, so it has to open flows for its buttons itself.
  const frame = useFlowContext();
  const navigateToFlow = useNavigateToFlow();
  // Schema buttons pass a bare flow name, while the navigator takes an options object.
  const openFlow = (flowName: string) => navigateToFlow({ flowName });
  // openFlow comes after the spread so that it replaces any openFlow of the surrounding context,
  // whose other values are kept. Each content already carries its own key, so the list needs none
  // here.
  return (
    <FlowContextProvider value={{ ...frame, openFlow }}>
      {screens.map(({ content }) => content)}
    </FlowContextProvider>
  );
}

/**
 * The target is set after the spread props, so a caller can't turn the modal into something else.
 */
export const KycGuardModal = (props: KycGuardProps) => <GuardContents {...props} target="modal" />;

/**
 * Takes no screenComponents, so a banner is drawn with the shared set alone.
 */
export const KycGuardBanner = ({ guard }: Pick<KycGuardProps, 'guard'>) => (
  <GuardContents guard={guard} target="banner" />
);

/**
 * The returned KycGuard is an element, not a component: place it as {KycGuard}, not as <KycGuard
 * />. It is returned whether or not the guard is fulfilled, so the caller decides with isFulfilled
 * when to show it.
 */
export function useKycGuard({ guard, target }: KycGuardOptions) {
  const { isFulfilled, isUnfulfilledAndCanOnboard, openKyc, refetch, isLoading, status } =
    useKycGuardState({ guard, target });
  // Memoised so that the element stays the same while guard and target do, which lets React skip
  // drawing it again with its parent. A missing target gives the modal.
  const KycGuard = useMemo(
    () =>
      target === 'banner' ? <KycGuardBanner guard={guard} /> : <KycGuardModal guard={guard} />,
    [guard, target],
  );
  return { isFulfilled, isUnfulfilledAndCanOnboard, openKyc, refetch, isLoading, KycGuard, status };
}
