/**
 * Holds three Persian menu headings as a named export, with no check against English texts.
 */
export const landing = {
  nav: { product: 'محصول', resources: 'منابع', pricing: 'قیمت‌ها' },
}
