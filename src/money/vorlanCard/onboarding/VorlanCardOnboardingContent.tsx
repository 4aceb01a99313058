/*
 * Lays out the order form, from the heading and the card preview to the style choice and the
 * submit button. It keeps no selection of its own: the style comes in as a prop, a pick goes out
 * through onSelectStyle, and the preview changes once the caller passes the new style back.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { Button, Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import type { CardStyle } from '../cardStyles';
import { VorlanCardPreview } from '../preview/VorlanCardPreview';
import { Text } from '../text';
import { useTranslation } from '../texts';
import { useCardWidth } from '../useCardWidth';
import { VorlanCardStyleSelector } from './VorlanCardStyleSelector';
import { VorlanCardUsps } from './VorlanCardUsps';

interface VorlanCardOnboardingContentProps {
  /**
   * Sets the preview's isActivating and the button's loading together.
   */
  isSubmitting: boolean;
  selectedStyle: CardStyle;
  onSelectStyle: (style: CardStyle) => void;
  /**
   * Gets the style selected at the time of the press, the same one that the preview shows.
   */
  onSubmit: (style: CardStyle) => void;
  /**
   * Title and body work as a pair: if either is missing or empty, no notification is drawn.
   */
  submitErrorTitle?: string;
  submitErrorBody?: string;
}

export function VorlanCardOnboardingContent({
  isSubmitting,
  selectedStyle,
  onSelectStyle,
  onSubmit,
  submitErrorTitle,
  submitErrorBody,
}: VorlanCardOnboardingContentProps) {
  const { t } = useTranslation();
  // useCardWidth is a hook called inside the JSX, so the preview must not be moved behind a
  // condition.
  return (
    <Layout gap={5}>
      <Layout gap={2}>
        <Text accessibilityRole="header" semanticType="sheetTitle">
          {t('VORLAN_CARD.ONBOARDING.TITLE')}
        </Text>
        <Text semanticType="sheetSubtitle" tone="neutral">
          {t('VORLAN_CARD.ONBOARDING.SUBTITLE')}
        </Text>
      </Layout>
      <Layout align="center">
        <VorlanCardPreview
          isActivating={isSubmitting}
          selectedStyle={selectedStyle}
          width={useCardWidth()}
        />
      </Layout>
      <VorlanCardUsps />
      <VorlanCardStyleSelector onSelect={onSelectStyle} selectedStyle={selectedStyle} />
      {submitErrorTitle && submitErrorBody && (
        <Notification
          icon={WarningCircle}
          text={submitErrorBody}
          title={submitErrorTitle}
          tone="negative"
        />
      )}
      <Button
        loading={isSubmitting}
        onPress={() => onSubmit(selectedStyle)}
        size="xl"
        text={t('VORLAN_CARD.ONBOARDING.CTA')}
        tone="primary"
      />
    </Layout>
  );
}
