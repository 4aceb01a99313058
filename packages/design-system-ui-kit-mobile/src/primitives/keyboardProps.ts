import type { ViewProps } from 'react-native';

/** What a key does, by its name in a browser: "ArrowRight", "Enter", " ". */
export type KeyActions = Partial<Record<string, () => void>>;

/** Only browsers tell a component about keys; phones offer accessibility actions instead. */
export const keyboardProps = (_actions: KeyActions): ViewProps => ({});
