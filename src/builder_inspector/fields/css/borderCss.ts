/*
 * Splits a stored CSS border into width, style and color for editing, and joins them again.
 */
import { normalizeHexColor } from '@/public_site/shared/colorOpacity'
import { numberOr } from '@/public_site/shared/sectionValues'

export interface BorderParts {
  width: number
  style: string
  color: string
}

export const borderPresets = ['1px solid rgba(255,255,255,0.2)', '1px solid rgba(0,0,0,0.08)']

/**
 * Spaces inside `rgba(0, 0, 0, 0.5)` split it too, so the rest is joined again. A width of 0
 * becomes 1.
 */
export function parseBorderCss(text: string): BorderParts {
  const [width = '', style = 'solid', ...color] = text.trim().split(/\s+/)
  return {
    width: numberOr(width.replace('px', ''), 0) || 1,
    style,
    color: normalizeHexColor(color.join(' ')) || '#ffffff',
  }
}

export const buildBorderCss = ({ width, style, color }: BorderParts): string => `${width}px ${style} ${color}`
