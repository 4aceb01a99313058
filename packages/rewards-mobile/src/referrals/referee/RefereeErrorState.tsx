/*
 * Wraps the general error state in the referee's wording. Title and body follow the spread props,
 * so they win over passed ones.
 */
import { ReferralsErrorState, type ReferralsErrorStateProps } from '../panels/ReferralsErrorState';
import { useTranslation } from './texts';

/** Also meets a customer whom nobody has invited. */
export function RefereeErrorState(props: ReferralsErrorStateProps) {
  const { t } = useTranslation();
  return (
    <ReferralsErrorState
      {...props}
      body={t('refereeScreen.error.body')}
      title={t('refereeScreen.title')}
    />
  );
}
