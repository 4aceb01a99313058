export { InfoContent, type InfoContentProps } from './InfoContent';
export * from './members';
