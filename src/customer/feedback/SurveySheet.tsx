/*
 * Shows a survey in a bottom sheet. The survey's id, the language and the user's hash from the
 * store become a URL, which the page inside the sheet loads.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SurveyPage } from './SurveyPage';
import { getSurveyUrl } from './surveys';

const SHARE_OF_WINDOW = 0.7;

interface SurveySheetProps {
  surveyId: string;
  title: string;
  /** In the survey service's codes; its own default otherwise. */
  language?: string;
}

export function SurveySheet({ surveyId, title, language }: SurveySheetProps) {
  const url = getSurveyUrl(surveyId, language, useSelector(userHashSelector));
  // The page gets its height from here, as a share of the window: a window 800 high gives 560.
  const height = useAppDimensions().height * SHARE_OF_WINDOW;
  return (
    <BottomSheet isScreensPanel title={title}>
      <View style={{ height }}>
        <SurveyPage title={title} url={url} />
      </View>
    </BottomSheet>
  );
}
