/*
 * Shows each brand logo at one size, then the default logo in every named size.
 */
import { SIZE_NAMES } from '@frontend/design-system-core';
import { Brand, type BrandName, brandLogos } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Read from the logo map, so a new logo appears without a change here.
 */
const names = Object.keys(brandLogos) as BrandName[];

export default function BrandSection() {
  return (
    <>
      <Example title="Product lines">
        {names.map((name) => (
          <Brand key={name} name={name} size="md" />
        ))}
      </Example>
      <Example title="Sizes">
        {SIZE_NAMES.map((size) => (
          <Brand key={size} size={size} />
        ))}
      </Example>
    </>
  );
}
