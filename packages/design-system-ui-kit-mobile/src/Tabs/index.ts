export { SCROLL_VIEW_OVERFLOW, type Tab, Tabs, type TabsProps } from './Tabs';
export { type TabSize, type TabVariant, useTabStyles } from './useTabStyles';
