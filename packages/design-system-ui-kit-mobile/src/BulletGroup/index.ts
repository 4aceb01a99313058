export * from './BulletGroup';
