import { getContrastRatio } from '@mui/material/styles'
import type { CSSProperties } from 'react'
import { cssImage, cssValue } from '@/core/safety/css'
import { readableShade } from '@/core/theme/readableShades'
import { clampNumber } from '../kit/clampNumber'
import { hexToRgba } from '../kit/colors'
import { colorOver, contrastTextColor, isReadable, toHexColor } from './siteColors'

/** The look of a whole page: the settings of its first `pageStyle` section. A record may hold anything in any field. */
export interface PageStyle {
  backgroundColor?: string | null
  backgroundImage?: string | null
  backgroundRepeat?: string | null
  backgroundSize?: string | null
  backgroundPosition?: string | null
  backgroundAttachment?: string | null
  overlayColor?: string | null
  /** 0 to 1. */
  overlayOpacity?: number | null
  bodyColor?: string | null
  headingColor?: string | null
  linkColor?: string | null
  primaryColor?: string | null
  brandColor?: string | null
  headingFont?: string | null
  bodyFont?: string | null
  cardBg?: string | null
  cardColor?: string | null
  /** 0 to 1. */
  cardOpacity?: number | null
  cardRadius?: number | null
  cardShadow?: string | null
  cardBlur?: number | null
  heroHeadingShadow?: string | null
  btnBg?: string | null
  btnColor?: string | null
  btnRadius?: number | null
  secondaryBackground?: string | null
  contentMaxWidth?: string | false | null
  gutterX?: number | null
  pageBottomSpacing?: number | null
  /** Names that older records use. */
  textBodyColor?: string | null
  textHeadingColor?: string | null
  textLinkColor?: string | null
  secondaryBackgroundColor?: string | null
}

export type PageCssVars = { [property: `--page-${string}`]: string }

const withoutGaps = <T extends object>(entries: { [key in keyof T]: T[key] | undefined }) =>
  Object.fromEntries(Object.entries(entries).filter(([, value]) => value !== undefined)) as T

function pixels(value: unknown): string | undefined {
  const isNumber = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '')
  return isNumber && Number.isFinite(Number(value)) ? `${Number(value)}px` : undefined
}

/** The color, or its nearest shade that can be read beside the other one. What is no plain color stays as it is. */
function besides(stored: unknown, other: unknown): string | undefined {
  const [color, neighbour] = [toHexColor(stored), toHexColor(other)]
  return color && neighbour ? readableShade(color, [neighbour]) : cssValue(stored)
}

/** The custom properties through which the style reaches the sections, only those that have a value. */
export function pageStyleCssVars(style: PageStyle | null | undefined): PageCssVars {
  if (!style) return {}
  const fill = besides(style.btnBg, style.btnColor)
  return withoutGaps<PageCssVars>({
    '--page-body-color': cssValue(style.bodyColor ?? style.textBodyColor),
    '--page-heading-color': cssValue(style.headingColor ?? style.textHeadingColor),
    '--page-link-color': besides(style.linkColor ?? style.textLinkColor, style.backgroundColor),
    '--page-heading-font': cssValue(style.headingFont),
    '--page-body-font': cssValue(style.bodyFont),
    '--page-body-bg': cssValue(style.backgroundColor),
    '--page-card-bg': cardGround(style),
    '--page-card-radius': pixels(style.cardRadius),
    '--page-card-shadow': cssValue(style.cardShadow),
    '--page-card-blur': Number(style.cardBlur) ? pixels(style.cardBlur) : undefined,
    '--page-hero-heading-shadow': cssValue(style.heroHeadingShadow),
    '--page-btn-bg': fill,
    '--page-btn-color': cssValue(style.btnColor) ?? (fill && '#fff'),
    '--page-btn-radius': pixels(style.btnRadius),
    '--page-secondary-bg': cssValue(style.secondaryBackground ?? style.secondaryBackgroundColor),
  })
}

/**
 * The chosen color, or white. Where the page's text would be lost on it, as after a page has been made dark, the cards are
 * a little lighter than the page. One without colors of its own has the cards of the site's theme.
 */
function cardGround({ cardBg, cardColor, cardOpacity, bodyColor, textBodyColor, backgroundColor }: PageStyle) {
  const opacity = Number(cardOpacity ?? 0.92)
  const chosen = cssValue(cardBg) ?? hexToRgba(cssValue(cardColor), opacity)
  const text = bodyColor ?? textBodyColor ?? ''
  const page = toHexColor(backgroundColor)
  if (!chosen && !text && !page && cardOpacity == null) return undefined
  const isLost = chosen
    ? page && isLostOn(colorOver(chosen, page), text, page)
    : !isReadable(text || contrastTextColor(page), '#ffffff')
  if (isLost) return colorOver('rgba(255, 255, 255, 0.08)', page ?? '#000000')
  return chosen ?? hexToRgba('#ffffff', opacity)
}

/** Whether a text that can be seen on the page cannot on the card. */
function isLostOn(card: string, text: string, page: string) {
  const color = toHexColor(text)
  return color && getContrastRatio(color, page) >= 3 && getContrastRatio(color, card) < 3
}

/** A color laid over a background picture; nothing when it would not be seen. Alpha digits win over the opacity. */
export function overlayColor(color: unknown, opacity: unknown): string | undefined {
  const text = cssValue(color)
  const strength = clampNumber(Number(opacity) || 0, 0, 1)
  if (!text || !strength) return undefined
  if (!text.startsWith('#')) return text
  const [, short, shortAlpha, long, longAlpha] =
    text.match(/^#(?:([\da-f]{3})([\da-f])?|([\da-f]{6})([\da-f]{2})?)$/i) ?? []
  const alpha = shortAlpha ? shortAlpha + shortAlpha : longAlpha
  const digits = short ?? long
  return digits && hexToRgba(digits, alpha ? Number.parseInt(alpha, 16) / 255 : strength)
}

/** The color of the layer between a page's background and its sections, whose own alpha digits do not count. */
export function pageOverlay({ overlayColor: color, overlayOpacity }: PageStyle): string | undefined {
  const text = cssValue(color)
  const opacity = clampNumber(Number(overlayOpacity) || 0, 0, 1)
  if (!text || !opacity) return undefined
  const [, short, long] = text.match(/^#?(?:([\da-f]{3})[\da-f]?|([\da-f]{6})(?:[\da-f]{2})?)$/i) ?? []
  return hexToRgba(short ?? long, opacity) ?? text
}

/** The page's background and text color: its picture under the overlay, or the overlay alone. */
export function pageBackgroundStyle(style: PageStyle | null | undefined): CSSProperties {
  if (!style) return {}
  const tint = overlayColor(style.overlayColor, style.overlayOpacity)
  const layers = [tint && `linear-gradient(${tint}, ${tint})`, cssImage(style.backgroundImage)].filter(Boolean)
  return withoutGaps<CSSProperties>({
    backgroundColor: cssValue(style.backgroundColor),
    color: cssValue(style.bodyColor ?? style.textBodyColor),
    backgroundImage: layers.join(', ') || undefined,
    backgroundRepeat: cssValue(style.backgroundRepeat),
    backgroundSize: cssValue(style.backgroundSize),
    backgroundPosition: cssValue(style.backgroundPosition),
    backgroundAttachment: cssValue(style.backgroundAttachment),
  })
}
