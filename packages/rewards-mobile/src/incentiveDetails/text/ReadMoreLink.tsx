import { Foundation } from '@frontend/design-system-core';
import { ChevronDownSmall, ChevronTopSmall } from '@frontend/design-system-icons';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../texts';

export const ReadMoreLink = memo(function ReadMoreLink({
  variant,
  onPress,
}: {
  variant: 'more' | 'less';
  onPress: () => void;
}) {
  const { t } = useTranslation();
  const isMore = variant === 'more';
  return (
    <View style={styles.link}>
      <Button
        alignSelf="start"
        emphasis="none"
        iconEnd={isMore ? ChevronDownSmall : ChevronTopSmall}
        onPress={onPress}
        size="md"
        text={t(isMore ? 'rewardsHub.readMore' : 'rewardsHub.readLess')}
      />
    </View>
  );
});

// Its words stand in line with the text above, not its edge.
const styles = StyleSheet.create({ link: { marginStart: -Foundation.spacing[5] } });
