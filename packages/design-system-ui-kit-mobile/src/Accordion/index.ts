export { Accordion, type AccordionProps } from './Accordion';
export type { AccordionItemProps } from './AccordionItem';
