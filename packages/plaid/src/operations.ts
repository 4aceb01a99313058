export {
  getPlaidInstitutionLogos,
  getPlaidInstitutionLogosCacheKeys,
} from '@frontend/zweb-internal-handlers';
