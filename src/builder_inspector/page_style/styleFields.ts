import type { PageStyle } from '@/public_site/shared/pageStyle'
import { clampOrDefault } from '@/public_site/shared/siteChrome'
import type { Change } from '../style_parts/change'

export interface StyleProps {
  style: PageStyle
  onChange: Change<PageStyle>
}

/** Read in a field's place by the renderer while the field is absent. */
const olderNames: Partial<Record<keyof PageStyle, keyof PageStyle>> = {
  headingColor: 'textHeadingColor',
  bodyColor: 'textBodyColor',
  linkColor: 'textLinkColor',
  secondaryBackground: 'secondaryBackgroundColor',
}

/** Binds controls to fields of the style. What a control shows for an unset field is not written until it is edited. */
export function styleFields({ style, onChange }: StyleProps) {
  const stored = (field: keyof PageStyle) => style[field] ?? style[olderNames[field] ?? field]
  const set = (field: keyof PageStyle) => (value: string | number) =>
    onChange((current) => ({ ...current, [field]: value }))

  return {
    set,
    text(field: keyof PageStyle, unset = '') {
      const value = stored(field)
      return { value: (typeof value === 'string' && value) || unset, onChange: set(field) }
    },
    number: (field: keyof PageStyle, unset: number) => ({
      value: clampOrDefault(stored(field) ?? unset, 0, Number.POSITIVE_INFINITY, unset),
      onChange: set(field),
    }),
  }
}
