/*
 * Wrappers that let a screen schema use the design system's badge, card, divider and notification.
 * Each hands on a chosen set of props plus whatever `pickSpacing` returns, so other schema keys do
 * not reach the design-system component. The badge, divider and notification also resolve their
 * texts on the way. The notification further turns its button descriptions into press handlers,
 * which run an operation or open a link.
 */
import {
  Badge,
  type BadgeProps,
  Card,
  type CardProps,
  Divider,
  type DividerProps,
  Notification,
  type NotificationProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../../texts';
import type { LinkAttributes, SchemaButtonProps } from '../actions/buttons';
import { useOpenLink } from '../actions/links';
import { useGenerateHandleOperationFunction } from '../actions/operations';
import { pickSpacing } from '../attributes';
import { InterpolatedTrans } from '../texts/interpolated';
import { sanitizei18nKey, translateText } from '../texts/textKeys';
import { translationDelegator } from '../texts/translationDelegator';

interface SchemaBadgeProps extends Omit<BadgeProps, 'text'> {
  text?: string;
  pagination?: { current: number; total: number };
}

export function SchemaBadge(props: SchemaBadgeProps) {
  const { t } = useTranslation();
  const { text = '', pagination, tone, emphasis, size, alignSelf } = props;
  // When both are given, `pagination` wins and `text` is ignored.
  return (
    <Badge
      {...pickSpacing(props)}
      {...{ alignSelf, emphasis, size, tone }}
      text={pagination ? t('Pagination.Short', pagination) : translateText(text)}
    />
  );
}

export function SchemaCard({
  variant,
  paddingSize,
  gap,
  groupPosition,
  children,
  ...props
}: CardProps) {
  return (
    <Card {...pickSpacing(props)} {...{ gap, groupPosition, paddingSize, variant }}>
      {children}
    </Card>
  );
}

/**
 * A missing or empty label skips translation and is passed on as it is.
 */
export const SchemaDivider = ({ dashed, vertical, label, ...props }: DividerProps) => (
  <Divider
    {...pickSpacing(props)}
    {...{ dashed, vertical }}
    label={label && translateText(label)}
  />
);

interface SchemaNotificationProps extends Omit<NotificationProps, 'buttonPropsList'> {
  title?: string;
  text?: string;
  context?: object;
  buttonPropsList?: readonly (SchemaButtonProps & LinkAttributes)[];
}

export function SchemaNotification(props: SchemaNotificationProps) {
  const { title, text, tone, direction, context, onClose, buttonPropsList = [] } = props;
  const openLink = useOpenLink();
  const generateHandler = useGenerateHandleOperationFunction();
  // The same sanitised key serves the existence check and the lookup below. If it is unknown,
  // `text` is shown as it came, and `context` is not filled into it.
  const key = sanitizei18nKey(text ?? '');
  // For a button with both an operation and an `href`, the operation wins and the link is not
  // used.
  return (
    <Notification
      {...pickSpacing(props)}
      {...{ direction, onClose, tone }}
      buttonPropsList={buttonPropsList.map(({ operation, href, target, ...button }) => ({
        text: translateText(button.text, context),
        emphasis: button.emphasis,
        onPress: operation ? generateHandler(operation) : () => openLink(href ?? '', target),
      }))}
      text={
        translationDelegator.exists(key) ? (
          <Text type="body2">
            <InterpolatedTrans context={context} i18nKey={key} type="body2" />
          </Text>
        ) : (
          text
        )
      }
      title={title && translateText(title, context)}
    />
  );
}
