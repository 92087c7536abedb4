/**
 * Exports three top-level navigation labels as a named constant, using the same words as the
 * product, resources and pricing entries in landing.nav.ts.
 */
export const landing = {
  nav: { product: '产品', resources: '资源', pricing: '价格' },
}
