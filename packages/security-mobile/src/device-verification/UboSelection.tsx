import { Identity } from '@frontend/design-system-mobile-illustrations';
import {
  Avatar,
  Card,
  ErrorNotice,
  ListItem,
  LoadingSpinner,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { AlternativeVerificationButtons } from './AlternativeVerificationButtons';
import { CANCELLED } from './deviceVerificationFlowManager';
import { useTranslation } from './texts';
import { getInitials } from './trustRules';
import { type IdentityCheckRoutes, useIdentityCheck } from './useIdentityCheck';
import { useVerificationCompletion } from './useVerificationCompletion';
import { useVerifyDeviceData } from './useVerifyDeviceData';
import { VerificationScreen } from './VerificationScreen';

interface UboSelectionProps extends IdentityCheckRoutes {
  onClose: () => void;
  navigateToInfoBottomSheet: () => void;
}

/** A company has no face: one of its ultimate beneficial owners takes the identity check. */
export function UboSelection({ onClose, navigateToInfoBottomSheet, ...routes }: UboSelectionProps) {
  const { t } = useTranslation();
  const { ubos = [], canVerifyManually } = useVerifyDeviceData();
  const { completeVerification } = useVerificationCompletion({ onClose });
  const { start, isRunning, hasBrokenDown } = useIdentityCheck(routes);
  const [chosenId, setChosenId] = useState<string>();
  const choose = (id: string) => {
    setChosenId(id);
    void start(id);
  };

  return (
    <VerificationScreen
      actions={
        <>
          {hasBrokenDown && <ErrorNotice text={t('TRUSTED_DEVICES.UBO_SELECTION.NOT_STARTED')} />}
          <AlternativeVerificationButtons
            canVerifyManually={canVerifyManually}
            completeVerification={completeVerification}
            disabled={isRunning}
            manualVerificationButtonText={t('TRUSTED_DEVICES.UBO_SELECTION.MANUAL_BUTTON')}
            navigateToInfoBottomSheet={navigateToInfoBottomSheet}
          />
        </>
      }
      illustration={Identity}
      onClose={() => completeVerification(CANCELLED)}
      testID="verify-device-ubo-selection"
      text={t(`TRUSTED_DEVICES.UBO_SELECTION.${ubos.length > 0 ? 'BODY' : 'EMPTY'}`)}
      title={t('TRUSTED_DEVICES.UBO_SELECTION.TITLE')}
      translations={{ a11yLabels: { closeButton: t('TRUSTED_DEVICES.CLOSE') } }}
    >
      {ubos.length > 0 && (
        <Card>
          {ubos.map(({ id, name }) => (
            <ListItem
              key={id}
              disabled={isRunning}
              icon={<Avatar text={getInitials(name)} />}
              onPress={() => choose(id)}
              showNavigationHint={!isRunning}
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
              </ListItem.Left>
              {isRunning && id === chosenId && <LoadingSpinner size="sm" tone="neutral" />}
            </ListItem>
          ))}
        </Card>
      )}
    </VerificationScreen>
  );
}
