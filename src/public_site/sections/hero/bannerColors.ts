import { getContrastRatio } from '@mui/material/styles'
import { hexToRgba } from '../../kit/colors'
import { normalizeHexColor, parseColorWithOpacity } from '../../shared/colorOpacity'
import type { PageStyle } from '../../shared/pageStyle'
import { colorOver, contrastTextColor, parseRgbColor, toHexColor } from '../../shared/siteColors'
import { numberOr } from '../parts/stored'

/** Pictures are taken for a middle tone. */
const PICTURE = '#808080'

/** The color of a gradient that hides most, under which its owner has the text. */
function strongestColor(gradient: unknown): string | undefined {
  const colors = String(gradient ?? '').match(/rgba?\([^()]*\)|#[\da-f]{3,8}/gi) ?? []
  return colors.sort((a, b) => parseColorWithOpacity(b).opacity - parseColorWithOpacity(a).opacity)[0]
}

interface Veils {
  overlay?: unknown
  overlayColor?: unknown
  overlayGradient?: unknown
}

/**
 * Colors for a banner on which those of the page cannot be read: a page's texts are chosen for its own ground, the
 * banner's ground is a picture under veils. Then a shade over the picture makes up for its bright or dark spots.
 */
export function bannerColors(style: PageStyle, veils: Veils, hasPicture: boolean) {
  const { overlay, overlayColor, overlayGradient } = veils
  const below = hasPicture ? PICTURE : (toHexColor(style.backgroundColor) ?? '#ffffff')
  const veiled = colorOver(hexToRgba(String(overlayColor || '#000000'), numberOr(overlay, 0.35)), below)
  const ground = colorOver(strongestColor(overlayGradient), veiled)
  // Names and references are taken on trust.
  const isReadable = (color: unknown) =>
    !parseRgbColor(normalizeHexColor(color)) || getContrastRatio(colorOver(color, ground), ground) >= 3
  const heading = style.headingColor ?? style.textHeadingColor
  const body = style.bodyColor ?? style.textBodyColor
  if (isReadable(heading) && isReadable(body)) return {}
  const ink = contrastTextColor(ground)
  return {
    '--page-hero-heading-color': ink,
    '--page-hero-text-color': ink,
    '--banner-shade': ink === '#ffffff' ? 'rgba(0, 0, 0, 0.3)' : 'rgba(255, 255, 255, 0.3)',
  }
}
