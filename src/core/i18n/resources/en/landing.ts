/**
 * Holds the same three labels as `landingNavTexts`, but as a plain object nested under `nav`,
 * without `section`.
 */
export const landing = {
  nav: { product: 'Product', resources: 'Resources', pricing: 'Pricing' },
}
