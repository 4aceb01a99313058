import { LaunchArguments } from 'react-native-launch-arguments';

/** What a test tool starts the app with. Numbers and truth values are no texts any more. */
export const readLaunchArguments = (): Record<string, unknown> => LaunchArguments.value() ?? {};
