/*
 * Offers email endings as options and, once one is chosen, reports it to tracking and appends it
 * to the typed text.
 */
import { config } from '../config';
import { trackingPlan } from '../trackingPlan';
import { OnboardingSelect } from './slots';

const COMMON_SUFFIXES = [
  '@gmail.com',
  '@outlook.com',
  '@icloud.com',
  '@yahoo.com',
  '@hotmail.com',
  '@proton.me',
].map((suffix) => ({ label: suffix, value: suffix }));

interface SuggestionsProps {
  emailText: string;
  setEmailText: (text: string) => void;
}

export function Suggestions({ emailText, setEmailText }: SuggestionsProps) {
  function append(suffix: string) {
    void trackingPlan.elementClicked({
      displayedIn: 'OnboardingEmail',
      type: 'CustomComponent',
      elementId: `${suffix}-email-suffix-autofilled`,
    });
    setEmailText(emailText + suffix);
  }
  return (
    <OnboardingSelect
      onSelect={append}
      options={config.emailSuffixSuggestionsList ?? COMMON_SUFFIXES}
    />
  );
}
