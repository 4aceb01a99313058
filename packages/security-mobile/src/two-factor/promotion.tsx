/*
 * Supplies the cards and the closing screen for promoting a second factor. Both components are
 * stateless: the parent supplies the texts, decides which card is selected and reacts to presses.
 */
import {
  Badge,
  Card,
  type CardProps,
  CircleIcon,
  type CircleIconProps,
  Layout,
  MainAction,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { SUCCESS_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';

/**
 * These card props pass straight through to `Card`, so selection and the place in a group stay
 * with the parent, which has to keep them consistent across cards.
 */
interface TfaPromotionMethodCardProps
  extends Pick<CardProps, 'selected' | 'onPress' | 'groupPosition' | 'testID'> {
  title: string;
  description: string;
  /**
   * Without a text, or with an empty one, the badge and the space above it are left out.
   */
  recommendedBadgeText?: string;
  icon: CircleIconProps['icon'];
}

export const TfaPromotionMethodCard = ({
  title,
  description,
  recommendedBadgeText,
  icon,
  ...card
}: TfaPromotionMethodCardProps) => (
  <Card {...card}>
    <Layout align="center" gap={3} horizontal spacingBottom={3}>
      <CircleIcon emphasis="low" icon={icon} size="md" tone="primary" />
      <Text type="label2">{title}</Text>
    </Layout>
    <Text tone="neutral">{description}</Text>
    {recommendedBadgeText && (
      <Layout align="start" spacingTop={3}>
        <Badge size="md" text={recommendedBadgeText} tone="positive" />
      </Layout>
    )}
  </Card>
);

interface TfaPromotionSuccessProps {
  onPressClose: () => void;
  translations: { title: string; description: string; buttonText: string };
}

/**
 * The button and the screen's own close control share one callback, so the parent can't tell which
 * was pressed and must treat both as the end of the promotion.
 */
export const TfaPromotionSuccess = ({ onPressClose, translations }: TfaPromotionSuccessProps) => (
  <MessageScreen
    actions={<MainAction onPress={onPressClose} text={translations.buttonText} />}
    illustration={SUCCESS_ILLUSTRATION}
    onClose={onPressClose}
    testID="tfa-promotion-success"
    text={translations.description}
    title={translations.title}
  />
);
