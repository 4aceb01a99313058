import { preventAutoHideAsync } from 'expo-splash-screen';

// It stays until the first screen stands; stored state, texts and fonts take a moment.
void preventAutoHideAsync();
