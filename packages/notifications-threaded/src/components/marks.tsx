/*
 * Small visual marks shared by the thread screens: the category icon, the badge for critical
 * threads, the unread dot and the line that names a day. They turn data into design-system
 * components and keep no state of their own; colours, texts and the current day come from hooks.
 */
import {
  Bell,
  Deposit,
  Globe,
  ShieldTickFilled,
  Vorlan,
  Warning,
  Withdraw,
} from '@frontend/design-system-icons';
import { Badge, CircleIcon, Divider } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { describeCategory } from '@frontend/notifications';
import { StyleSheet, View } from 'react-native';
import { formatDateSeparator } from '../dates';
import { useTranslation } from '../texts';
import { useNotificationColors } from '../useNotificationColors';

/**
 * `describeCategory` answers with an icon's name, which is looked up here. A name it can return
 * must have its entry, or `ThreadIcon` would have no component to render.
 */
const ICONS = { Bell, Deposit, Globe, ShieldTickFilled, Vorlan, Warning, Withdraw };

interface ThreadIconProps {
  scope?: string;
  size?: 'sm' | 'md' | 'lg';
  contained?: boolean;
}

export function ThreadIcon({ scope, size = 'md', contained = false }: ThreadIconProps) {
  const { icon, tone } = describeCategory(scope);
  const Icon = ICONS[icon];
  if (!contained) return <Icon size={size} tone={tone} />;
  return <CircleIcon emphasis="low" icon={Icon} size={size} tone={tone} />;
}

export function CriticalThreadBadge() {
  const { t } = useTranslation();
  return (
    <Badge emphasis="high" size="sm" text={t('NOTIFICATIONS_THREADED.CRITICAL')} tone="negative" />
  );
}

export function UnreadDot() {
  const { unreadIndicator } = useNotificationColors();
  return <View style={[styles.dot, { backgroundColor: unreadIndicator }]} testID="UnreadDot" />;
}

export function DateSeparator({ timestamp }: { timestamp: number }) {
  const { t } = useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  const label = formatDateSeparator(timestamp, t, formatDate, useNow('day'));
  return <Divider label={label} spacingVertical={4} />;
}

/**
 * A radius of 4 is half of the 8 by 8 square, which makes it a circle.
 */
const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4 } });
