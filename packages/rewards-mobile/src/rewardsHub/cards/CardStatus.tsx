import { IncentiveStatus, type IncentiveStatusProps } from '../incentives/IncentiveStatus';

export interface CardStatusProps {
  status?: string;
  /** These replace what the status comes with; some have nothing of their own. */
  statusIcon?: IncentiveStatusProps['icon'];
  statusText?: string;
  statusTone?: IncentiveStatusProps['tone'];
}

/** Nothing for somebody who hasn't joined. */
export const CardStatus = ({
  status,
  statusIcon,
  statusText,
  statusTone,
  size,
}: CardStatusProps & Pick<IncentiveStatusProps, 'size'>) =>
  status && status !== 'notEnrolled' ? (
    <IncentiveStatus
      icon={statusIcon}
      size={size}
      status={status}
      text={statusText}
      tone={statusTone}
    />
  ) : null;
