export * from './PasswordRequirements';
