/*
 * Confirms the removal of one device, and judges the outcome by the device list, not by the
 * removal's own answer. After the tap, the panel waits until neither the removal nor the list is
 * loading. It then closes and shows success if the id is gone from the list, or failure if it is
 * still there.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  MainAction,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { createLoadingSelector } from '@frontend/monorepo-user-account-legacy';
import { showFailureToast, showSuccessToast } from '@frontend/security-mobile';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  approvedDevicesSelector,
  currentDeviceIdSelector,
  getApprovedDevices,
  OUTCOME_UNKNOWN,
  removeDevice,
  securityErrorSelector,
} from '../../../../base/appLoading';
import { useCloseThen, useRouteParams } from '../../../../base/navigation';

import { useTranslation } from './texts';

const isRemovingSelector = createLoadingSelector(removeDevice.type);
const isListLoadingSelector = createLoadingSelector(getApprovedDevices.type);

export function RemoveDevicePanel() {
  const { t } = useTranslation();
  const { id, name } = useRouteParams<'RemoveDevicePanel'>();
  const close = useCloseThen();
  const dispatch = useDispatch();
  const currentId = useSelector(currentDeviceIdSelector);
  const isListed = useSelector(approvedDevicesSelector).some((device) => device.id === id);
  // A removal that fails is followed by a look at the list, since only its answer may be lost.
  const isRemoving = useSelector(isRemovingSelector);
  const isListLoading = useSelector(isListLoadingSelector);
  const { errorCode } = useSelector(securityErrorSelector);
  // Waiting for the removal alone would report before the list has answered. A render with both
  // idle in between would also report too early.
  const isBusy = isRemoving || isListLoading;
  const [hasAsked, setHasAsked] = useState(false);

  // An effect event reads the latest isListed and errorCode without making them dependencies, so a
  // change in the list alone does not run the effect again.
  const tellOutcome = useEffectEvent(() => {
    close();
    if (!isListed) showSuccessToast(t('REMOVE_DEVICE.SUCCESS_TOAST_TITLE'));
    else
      showFailureToast(
        t('REMOVE_DEVICE.ERROR_TOAST_TITLE'),
        t('REMOVE_DEVICE.ERROR_TOAST_TEXT'),
        errorCode === OUTCOME_UNKNOWN ? 'outcomeUnknown' : undefined,
      );
  });
  useEffect(() => {
    if (hasAsked && !isBusy) tellOutcome();
  }, [hasAsked, isBusy]);

  return (
    <BottomSheet isScreensPanel title={t('REMOVE_DEVICE.TITLE')}>
      <Layout gap={5} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Text tone="neutral">
          {t(id === currentId ? 'REMOVE_DEVICE.TEXT_CURRENT' : 'REMOVE_DEVICE.TEXT', { name })}
        </Text>
        <MainAction
          loading={hasAsked}
          onPress={() => {
            // Dispatched before hasAsked is set, so the removal can already count as loading when
            // the effect first sees the flag. Otherwise it would find nothing busy and report at
            // once.
            dispatch(removeDevice(id, currentId));
            setHasAsked(true);
          }}
          spacingTop={2}
          text={t('REMOVE_DEVICE.REMOVE_BUTTON_TEXT')}
          tone="negative"
        />
      </Layout>
    </BottomSheet>
  );
}
