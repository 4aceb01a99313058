/*
 * Centres a greeting in the empty chat, by first name if there is one.
 */
import { Foundation } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../texts';

export interface EmptyStateModel {
  userFirstName?: string;
}

/** What a chat begins with. */
export const OrvaxEmptyState = memo(function OrvaxEmptyState({
  model: { userFirstName },
}: {
  /**
   * `memo` compares this by reference, so a caller that builds a new object on each render gets no
   * benefit from it.
   */
  model: EmptyStateModel;
}) {
  const { t } = useTranslation();
  // A name of spaces only becomes empty text, which is falsy, and so gets the greeting without a
  // name.
  const name = userFirstName?.trim();
  return (
    <View style={styles.fill}>
      <Text accessibilityRole="header" textAlign="center" type="editorial3">
        {name
          ? t('ORVAX_CHAT.EMPTY_STATE.GREETING_NAMED', { name })
          : t('ORVAX_CHAT.EMPTY_STATE.GREETING')}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: {
    flexGrow: 1,
    minHeight: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Foundation.spacing[6],
  },
});
