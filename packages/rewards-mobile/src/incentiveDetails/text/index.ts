export * from './PortableTextRenderer';
export * from './TextSection';
