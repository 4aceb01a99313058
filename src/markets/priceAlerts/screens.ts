/*
 * Maps route names to what the price alert feature shows for them. The sheet for a single alert
 * has no component of its own: infoSheets makes it from a function of the route's params.
 */
import { Bell } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { callbackOf } from '../../base/navigation';
import { PriceAlertCreationView } from './creation/PriceAlertCreationView';
import { ManageAlertsScreen } from './list/ManageAlertsScreen';
import { PriceAlertModal } from './PriceAlertModal';
import type { PriceAlertSheetParams } from './params';
import { PriceAlertPushPrompt } from './pushPermission';
import { t } from './texts';

export const screens = {
  ManageAlerts: ManageAlertsScreen,
  PriceAlertCreation: PriceAlertCreationView,
  PriceAlertModal,
  PriceAlertPushPrompt,
  ...infoSheets({
    // The condition arrives as finished text, while the two callbacks arrive as params and go
    // through callbackOf to become press handlers.
    PriceAlertSheet: ({ name, condition, onEdit, onDelete }: PriceAlertSheetParams) => ({
      icon: Bell,
      title: t('NOTIFICATIONS.PRICE_ALERTS.ASSET_TITLE', { name }),
      body: condition,
      actions: [
        { text: t('NOTIFICATIONS.PRICE_ALERTS.EDIT'), onPress: callbackOf(onEdit) },
        {
          text: t('NOTIFICATIONS.PRICE_ALERTS.DELETE'),
          tone: 'negative',
          onPress: callbackOf(onDelete),
        },
      ],
      closeText: null,
    }),
  }),
};
