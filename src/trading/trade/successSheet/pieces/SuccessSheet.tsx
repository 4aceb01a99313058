/*
 * Lays out the sheet that confirms a finished action: a mark, a title, an optional description,
 * extra content and a list of next steps, above a fixed button that closes it. The caller supplies
 * texts and actions, and the sheet keeps no state of its own. A pending result changes the mark,
 * and brings a spinner when there is nothing else to do.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import {
  Actions,
  Layout,
  LoadingSpinner,
  MainAction,
  Screen,
  usePanelDismissal,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCloseThen } from '../../../../base/navigation';
import { useTranslation } from '../texts';
import { type SuccessSheetAction, SuccessSheetActionList } from './SuccessSheetActionList';
import { SuccessSheetIcon } from './SuccessSheetIcon';
import { SuccessSheetDescription, SuccessSheetTitle } from './textPieces';

export interface SuccessSheetProps {
  title: string;
  description?: string;
  /**
   * Defaults to an empty list, which together with isPending makes the spinner appear; a single
   * action is enough to suppress it.
   */
  actions?: readonly SuccessSheetAction[];
  /** The customer closed the sheet without taking an action. */
  onDismiss?: () => void;
  /**
   * Turns the ring from positive to neutral, so that unfinished work does not look completed.
   */
  isPending?: boolean;
  /**
   * Removes the ring as well as the icon inside it.
   */
  hideIcon?: boolean;
  testID?: string;
  /** Under the title. */
  children?: ReactNode;
}

/** A quiet ring around the mark, so that it carries a screen that holds little else. */
function Decoration({ isPending }: { isPending?: boolean }) {
  const tone = isPending ? 'neutral' : 'positive';
  // The tone completes the colour name, giving "low-neutral" or "low-positive".
  const backgroundColor = readColor('icon-circle', useTheme(), `low-${tone}`);
  return (
    <View style={[styles.ring, { backgroundColor }]}>
      <SuccessSheetIcon isPending={isPending} />
    </View>
  );
}

/** Says that it is done, and offers a few next steps. */
export function SuccessSheet({
  title,
  description,
  actions = [],
  onDismiss,
  isPending,
  hideIcon,
  testID = 'SuccessSheet',
  children,
}: SuccessSheetProps) {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  // The wrapper lets the handler be absent, as onDismiss is optional.
  usePanelDismissal(() => onDismiss?.());

  return (
    <Screen
      footer={
        <Actions>
          <MainAction onPress={() => closeThen(onDismiss)} text={t('PTL.SUCCESS.DONE')} />
        </Actions>
      }
      hasSafeArea
      scrollable
      spacingHorizontal={5}
      testID={testID}
    >
      <Screen.ScrollView contentContainerStyle={styles.growing}>
        <Layout gap={7} justify="center" spacingVertical={7} style={styles.growing}>
          {!hideIcon && <Decoration isPending={isPending} />}
          <Layout gap={2}>
            <SuccessSheetTitle>{title}</SuccessSheetTitle>
            {description && <SuccessSheetDescription>{description}</SuccessSheetDescription>}
          </Layout>
          {children}
          {isPending && actions.length === 0 && (
            <Layout align="center">
              <LoadingSpinner />
            </Layout>
          )}
          <SuccessSheetActionList actions={actions} />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

/**
 * Growing lets short content fill the height, so it can sit in the middle, while long content
 * still scrolls. The radius of 48 is half of 96, which makes the ring a circle; change them
 * together.
 */
const styles = StyleSheet.create({
  growing: { flexGrow: 1 },
  ring: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
  },
});
