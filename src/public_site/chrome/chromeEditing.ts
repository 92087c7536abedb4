type HeaderItem = { type: 'logo' | 'brand-text' }
export type FooterItem =
  | { type: 'logo' | 'text' }
  | { type: 'column'; columnIndex: number }
  | { type: 'column-link'; columnIndex: number; linkIndex: number }
  | { type: 'legal'; index: number }

/** What the website builder learns of clicks on the frame of its canvas. */
export interface ChromeEditing {
  onTogglePageMenu?: (pageId: number | string) => void
  onRemoveHeaderItem?: (item: HeaderItem) => void
  onRemoveFooterItem?: (item: FooterItem) => void
}
