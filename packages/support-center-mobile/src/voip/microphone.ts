import { Camera } from 'expo-camera';

/** The platform's own right to record audio. */
export const checkMicrophone = async () => (await Camera.getMicrophonePermissionsAsync()).status;
export const requestMicrophone = async () =>
  (await Camera.requestMicrophonePermissionsAsync()).status;
