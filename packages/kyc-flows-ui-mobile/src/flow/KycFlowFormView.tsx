/*
 * Draws one page of a flow's step and decides what its main button says and does. `useFormPage`
 * supplies the page's contents and a `collection` of handlers, and a button config set from within
 * the page takes precedence over the page's own settings. The collection is in context around the
 * whole page, which `WayOut` depends on, since `useCorrectDetails` takes its reset handler from
 * there. A request to reveal a field goes from `useFlowStep` through `useRevealing` into
 * `RevealedFieldContext`, where an input can call `reveal` with its own view.
 */
import {
  Form,
  Layout,
  MainAction,
  ProgressBar,
  Screen,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import {
  hasOnlyPendingOrCompletedDocuments,
  isFlowToCollectDocs,
  screenSpacingHorizontal,
} from '@frontend/kyc-flows';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';
import { type ScrollView, StyleSheet, type View } from 'react-native';
import { getButtoni18nKey } from '../machine/agreementRules';
import { useKycFlowsMachine } from '../machine/machineContext';
import { useLinkActions } from '../schema-components/actions/links';
import { KycFlowCollectionContext } from '../schema-components/collectionContext';
import { RevealedFieldContext } from '../schema-components/inputs/FieldFrame';
import { SchemaText } from '../schema-components/texts/SchemaText';
import { translateText } from '../schema-components/texts/textKeys';
import { useTranslation } from '../texts';
import { FlowCollection, isFlowClosable } from './FlowCollection';
import { useFlowStep } from './FlowStep';
import { useCorrectDetails } from './useCorrectDetails';
import { useFormPage } from './useFormPage';

const ROOM_ABOVE_FIELD = 24;

/**
 * The result is rebuilt when the request object changes, not when its name does, so a second
 * request for the same field still gives consumers a new value to react to. Without a request,
 * `revealing` is undefined.
 */
function useRevealing(request: { name: string } | undefined) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const revealing = useMemo(() => {
    // A frame later: a page that is being returned to has no layout yet.
    const reveal = (field: View) =>
      requestAnimationFrame(() => {
        // The page may have unmounted while the frame was awaited.
        if (!content.current) return;
        // Measuring against the content, not the window, gives a `y` that doesn't depend on how
        // far the page is already scrolled. A field at 300 scrolls to 276, which leaves 24 above
        // it.
        field.measureLayout(content.current, (_x, y) =>
          scroller.current?.scrollTo({ y: y - ROOM_ABOVE_FIELD }),
        );
      });
    return request && { name: request.name, reveal };
  }, [request]);
  return { scroller, content, revealing };
}

/** For who can't go on: a right answer may be refused, and some flows can't be left. */
function WayOut() {
  const { t } = useTranslation();
  const correctDetails = useCorrectDetails();
  const { openSupport } = useLinkActions();
  // An empty list counts as a failure too: it is what a submission leaves behind when its error
  // names no field.
  const hasFailed = useKycFlowsMachine().state.context.rejections !== undefined;
  // A refused document says why, with the same buttons.
  const documents = useFlowStep().flow.next?.document_verifications?.verifications ?? [];
  const isToldAbove = documents.some(({ reason, status }) => reason && status === 'needed');
  if ((!correctDetails && !hasFailed) || isToldAbove) return null;
  return (
    <Layout align="start" spacingHorizontal={screenSpacingHorizontal} spacingVertical={4}>
      {correctDetails ? (
        <TextLink onPress={correctDetails} text={t('kycFlows.Correct.link')} />
      ) : (
        <TextLink onPress={() => openSupport()} text={t('COMMON.CONTACT_SUPPORT')} />
      )}
    </Layout>
  );
}

export function KycFlowFormView({ route }: { route: { params?: { screenIndex?: number } } }) {
  const screenIndex = route.params?.screenIndex ?? 0;
  const { t } = useTranslation();
  const { flow, revealed, uiSchema } = useFlowStep();
  const isUndescribed = !uiSchema && !isFlowToCollectDocs(flow);
  const { setCurrentProgress } = useKycFlowsMachine();
  const { activeScreen, screen, collection, isValid } = useFormPage(screenIndex);
  const { scroller, content, revealing } = useRevealing(revealed);
  // Runs on focus and not just on mount, because the pages below stay mounted in the stack and
  // going back to one has to set the progress again.
  useFocusEffect(
    useCallback(() => setCurrentProgress(screenIndex), [screenIndex, setCurrentProgress]),
  );

  const { hideContinue, continueTitle, showDisabledContinue, paragraph } = screen?.props ?? {};
  const { ctaButtonConfig, isSubmitting, isLastScreen, onBack, onSubmit, screenList } = collection;
  // Matches `submit` in `useFormPage`, which leaves the flow instead of sending when the last
  // page's flow isn't open, so the button then says "done".
  const isOver = isLastScreen && flow.status !== 'open';
  const isWaiting = hasOnlyPendingOrCompletedDocuments(screenList.find((one) => one.isActive));
  // A flow's own key comes first, then the page's title, then the default. `||` also lets an empty
  // `continueTitle` fall through to the default.
  const buttonKey =
    getButtoni18nKey(flow.name, screenIndex) ??
    (continueTitle || `kycFlows.Form.${isOver ? 'done' : 'continue'}`);
  // With `??`, a config that says `disabled: false` enables the button even on an invalid page.
  // Without `showDisabledContinue` the button stays enabled, and pressing it is what marks the
  // mistakes.
  const isDisabled = ctaButtonConfig?.disabled ?? (showDisabledContinue && !isValid);
  const isLoading = isSubmitting || ctaButtonConfig?.loading;
  const onPress = ctaButtonConfig?.onPress ?? onSubmit;
  // A config brings the button back on a page that hides it. The form's own submit follows the
  // same conditions, so it can't go past a hidden, disabled or loading button.
  const hasButton = Boolean(ctaButtonConfig) || !hideContinue;
  const footer = hasButton && (
    <Layout spacingBottom={4} spacingHorizontal={screenSpacingHorizontal} spacingTop={3}>
      <MainAction
        disabled={isDisabled}
        loading={isLoading}
        onPress={onPress}
        text={translateText(buttonKey, flow.context)}
      />
    </Layout>
  );

  return (
    <KycFlowCollectionContext value={collection}>
      <FlowCollection
        footer={footer}
        isBlocking={flow.modality === 'blocking'}
        isClosable={isFlowClosable(flow) || isWaiting}
        onBack={screenIndex > 0 && !isSubmitting ? onBack : undefined}
        onExit={collection.onExit}
        screen={screen}
        titleTx={isUndescribed ? 'kycFlows.Form.undescribed' : undefined}
      >
        <Screen.ScrollView
          contentContainerStyle={styles.growing}
          keyboardShouldPersistTaps="handled"
          ref={scroller}
        >
          <Layout grow ref={content}>
            {screenList.length > 1 && (
              <ProgressBar
                accessibilityLabel={t('kycFlows.Progress')}
                max={screenList.length}
                size="sm"
                spacingBottom={5}
                spacingHorizontal={screenSpacingHorizontal}
                value={screenIndex + 1}
              />
            )}
            <SchemaText
              context={flow.context}
              i18nKey={paragraph}
              spacingBottom={4}
              spacingHorizontal={screenSpacingHorizontal}
              tone="neutral"
            />
            {/* By step, so that no input keeps what was typed into the one before it. */}
            <RevealedFieldContext key={flow.title} value={revealing}>
              <Form onSubmit={hasButton && !isDisabled && !isLoading ? onPress : undefined}>
                {activeScreen}
              </Form>
            </RevealedFieldContext>
            <WayOut />
          </Layout>
        </Screen.ScrollView>
      </FlowCollection>
    </KycFlowCollectionContext>
  );
}

/**
 * Lets short content fill the viewport while longer content still scrolls.
 */
const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
