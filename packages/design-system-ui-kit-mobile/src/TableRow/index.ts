export { TableRow, type TableRowProps } from './TableRow';
