import { HomeScreen } from './HomeScreen';

export const screens = { Home: HomeScreen };
