export { useListAscendoAccounts } from '../operations';
