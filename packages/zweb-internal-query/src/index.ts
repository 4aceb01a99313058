export * from '@frontend/zweb-internal-handlers';
