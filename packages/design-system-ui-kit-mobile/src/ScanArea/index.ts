export * from './CameraButton';
export * from './ScanArea';
export * from './ScanAreaCorner';
