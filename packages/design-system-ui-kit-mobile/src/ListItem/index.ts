export { ListItem, type ListItemProps } from './ListItem';
export { useLabelTone } from './labels';
