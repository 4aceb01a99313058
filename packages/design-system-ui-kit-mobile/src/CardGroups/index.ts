export * from './CheckboxCardGroup';
export * from './RadioCardGroup';
