type HeaderItem = { type: 'logo' | 'brand-text' }
export type FooterItem =
  | { type: 'logo' | 'text' }
  | { type: 'column'; columnIndex: number }
  | { type: 'column-link'; columnIndex: number; linkIndex: number }
  | { type: 'legal'; index: number }

/** The names of the builder's own controls on that frame. They are in the manager's language, not the site's. */
export interface ChromeEditingTexts {
  site: string
  social: string
  removeLogo: string
  removeBrandText: string
  removeFooterLogo: string
  removeFooterText: string
  remove: (name: string) => string
  removeFromMenu: (name: string) => string
}

/** What the website builder learns of clicks on the frame of its canvas. */
export interface ChromeEditing {
  texts: ChromeEditingTexts
  onTogglePageMenu?: (pageId: number | string) => void
  onRemoveHeaderItem?: (item: HeaderItem) => void
  onRemoveFooterItem?: (item: FooterItem) => void
}
