/**
 * Three Russian menu headings in a named export, with no check against the English texts.
 */
export const landing = {
  nav: { product: 'Продукт', resources: 'Ресурсы', pricing: 'Цены' },
}
