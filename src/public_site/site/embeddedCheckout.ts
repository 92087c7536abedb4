/*
 * Builds the sections that show the checkout inside a page of the site. The page's style is
 * written into the query of an address, that address becomes the source of an iframe, and the
 * iframe travels as the body of a rich text section. The brightness of the chosen colors decides
 * one of the query's values.
 */
import { colorWithOpacity, parseColorWithOpacity } from '../shared/colorOpacity'
import type { PageStyle } from '../shared/pageStyle'
import type { SiteAddress } from '../shared/siteAddress'
import { labPageSections } from '../shared/sitePages'
import type { SitePage, SiteSection } from '../shared/siteRecords'

/** How bright a hex color is, from 0 to 1; nothing for white, which stands for "not chosen", and for other notations. */
function brightness(color: unknown): number | undefined {
  if (typeof color !== 'string' || !color.startsWith('#')) return undefined
  const digits = parseColorWithOpacity(color).hex.slice(1).match(/../g) ?? []
  // Pairs that are absent count as 0. The weights favor green, as the eye does: `#00ff00` gives
  // 0.7152, `#0000ff` only 0.0722.
  const [r = 0, g = 0, b = 0] = digits.map((pair) => Number.parseInt(pair, 16) / 255)
  const light = 0.2126 * r + 0.7152 * g + 0.0722 * b
  return r + g + b === 3 ? undefined : light
}

/** Whether the checkout's own palette is the light or the dark one. */
export function checkoutTextMode({ backgroundColor, headingColor, bodyColor }: PageStyle): 'light' | 'dark' {
  // White yields undefined, so a white heading leaves the decision to the body color. A body of
  // `#333333` has a brightness of 0.2 and gives 'light'.
  const text = brightness(headingColor) ?? brightness(bodyColor)
  if (text !== undefined) return text < 0.5 ? 'light' : 'dark'
  const ground = brightness(backgroundColor)
  return ground !== undefined && ground < 0.4 ? 'light' : 'dark'
}

function checkoutQuery(siteSlug: string, style: PageStyle): URLSearchParams {
  const { linkColor, primaryColor, brandColor, headingColor, bodyColor, headingFont, bodyFont } = style
  // An opacity of 0 is finite and is kept; null, undefined and NaN become undefined.
  const opacity = Number.isFinite(style.cardOpacity) ? style.cardOpacity : undefined
  const values: [string, string | null | undefined][] = [
    ['embed', '1'],
    ['site', siteSlug],
    ['primary', linkColor || primaryColor || brandColor],
    ['text', checkoutTextMode(style)],
    ['h', headingColor],
    ['b', bodyColor],
    ['link', linkColor],
    ['hfont', headingFont],
    ['bfont', bodyFont],
    ['cardbg', colorWithOpacity(style.cardBg || style.cardColor, opacity ?? undefined)],
  ]
  // Values that were not chosen are dropped, so they do not appear in the address as "null" or
  // "undefined".
  return new URLSearchParams(values.filter((entry): entry is [string, string] => Boolean(entry[1])))
}

/** The checkout as a part of the site's own page, in the page's colors. */
export function embeddedCheckout(
  page: SitePage,
  home: SitePage | null,
  address: SiteAddress,
  style: PageStyle,
): SiteSection[] {
  // The page's own style section comes before the home page's. Only its id and `sx` are used
  // below; the props come from `style`.
  const look = [page, home].flatMap((entry) => labPageSections(entry)).find(({ type }) => type === 'pageStyle')
  const source = `${address.basePath}/${encodeURIComponent(page.slug)}?${checkoutQuery(address.siteSlug, style)}`
  // Inside an HTML attribute `&` has to be written as `&amp;`, so `?embed=1&site=x` becomes
  // `?embed=1&amp;site=x`, which the browser reads back as the former.
  const frame = `<iframe src="${source.replaceAll('&', '&amp;')}" style="width:100%;min-height:900px;border:none;display:block;"></iframe>`
  return [
    ...(look
      ? [
          {
            id: look.id || `page-style-${page.slug}`,
            type: 'pageStyle',
            props: { ...style },
            ...(look.sx && { sx: look.sx }),
          },
        ]
      : []),
    { id: `embed-${page.slug}`, type: 'richText', props: { title: '', body: frame } },
  ]
}
