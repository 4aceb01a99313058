import { StyleSheet } from 'react-native';

/**
 * A style sheet of `Foundation` values, which are the same in every theme. A colour that should
 * follow the theme comes from a hook.
 */
export const createThemedComponentStyle = StyleSheet.create;
