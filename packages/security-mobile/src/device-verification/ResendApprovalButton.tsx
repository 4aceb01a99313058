import { requestOptions } from '../initiator';
import { resendDeviceApproval } from '../operations';
import { ResendButton } from '../ResendButton';

export const ResendApprovalButton = ({ token }: { token: string }) => (
  <ResendButton
    send={() => resendDeviceApproval({ payload: { token }, options: requestOptions })}
  />
);
