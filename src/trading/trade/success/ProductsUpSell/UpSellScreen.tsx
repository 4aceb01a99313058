/*
 * Gives an offer its common frame: scrollable content in the middle, and a footer with the
 * caller's main button above the one that skips. The main action may be empty while its data
 * loads, and skipping still works then.
 */
import { Actions, Layout, OtherAction, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from '../texts';

/**
 * Needed on both the scroll container and the layout: without it they would be only as tall as
 * their content, and centring would have no effect.
 */
const GROWING = { flexGrow: 1 };

interface UpSellScreenProps {
  mainAction: ReactNode;
  onSkip: () => void;
  children: ReactNode;
}

/** One offer, which can always be passed over. */
export function UpSellScreen({ mainAction, onSkip, children }: UpSellScreenProps) {
  const { t } = useTranslation();
  return (
    <Screen
      footer={
        <Actions>
          {mainAction}
          <OtherAction onPress={() => onSkip()} text={t('PTL.SUCCESS.NOT_NOW')} />
        </Actions>
      }
      hasSafeArea
      scrollable
      spacingHorizontal={5}
    >
      <Screen.ScrollView contentContainerStyle={GROWING}>
        <Layout justify="center" spacingVertical={6} style={GROWING}>
          {children}
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
