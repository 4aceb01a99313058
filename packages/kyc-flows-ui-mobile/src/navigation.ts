/*
 * Types the panels that a KYC form can open and gives the hook that opens them from wherever the
 * caller sits in the navigator tree. A panel's name fixes the parameters it takes, while the
 * navigation object underneath stays loosely typed.
 */
import type { Choice, ExitConfirmation } from '@frontend/kyc-flows';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { CameraCaptureParams, GalleryCaptureParams } from './documents/capture/params';

export interface ChoiceOption {
  id: string;
  label: string;
  value: Choice['const'];
  const: Choice['const'];
  description?: string;
  badge?: string;
}

export type OptionsPanelParams<Value> = {
  fieldKey: string;
  title: string;
  options: ChoiceOption[];
  value?: Value;
};

/** The panels that the components of a form open. The host's stack has a route for each. */
export type KycPanelParams = {
  InfoPanel: { headerKey?: string; descriptionKey?: string };
  KycDropdownOptionsPanel: OptionsPanelParams<Choice['const']>;
  KycDropdownMultiOptionsPanel: OptionsPanelParams<Choice['const'][]>;
  KycAutocompletePanel: {
    datasource: string;
    fieldKey: string;
    title: string;
    country?: string;
    value?: string;
  };
  KycFlowDocumentCapturePanel: { documentName: string };
  KycFlowCameraDocumentCapture: CameraCaptureParams;
  KycFlowGalleryDocumentCapture: GalleryCaptureParams;
  /**
   * Takes no parameters, yet `useOpenPanel` still expects `undefined` to be passed for it.
   */
  ProofOfResidencePanel: undefined;
  OnboardingKycExitFlowPanel: { exitProps: ExitConfirmation };
};

export interface PanelProps<Name extends keyof KycPanelParams> {
  route: { params: KycPanelParams[Name] };
}

export const useKycNavigation = () => useNavigation<NativeStackNavigationProp<ParamListBase>>();

/** Through "Onboarding", so that a guard outside that stack reaches the panels too. */
export function useOpenPanel() {
  const navigation = useKycNavigation();
  return <Name extends keyof KycPanelParams>(name: Name, params: KycPanelParams[Name]) => {
    let holder: typeof navigation | undefined = navigation;
    const hasPanel = (routes: string[] = []) => routes.includes('KycFlowExecutor');
    // Climbs from the nearest navigator towards the root and stops at the first whose routes
    // include "KycFlowExecutor", the mark of the stack that holds the panels. A navigator without
    // state counts as having no routes. Past the root, `holder` is undefined, and the panel is
    // then reached as a nested screen of "Onboarding".
    while (holder && !hasPanel(holder.getState()?.routeNames)) holder = holder.getParent();
    if (holder) holder.navigate(name as string, params);
    else navigation.navigate('Onboarding', { screen: name, params });
  };
}
