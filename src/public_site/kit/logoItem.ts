/*
 * Brings one stored logo, either a bare name or a record with varying field names, into a single
 * shape. For each field the possible names are tried in order, and the first usable value wins.
 */
import { isRecord } from '@/core/isRecord'
import { parseJsonArray } from './lists'

export interface LogoItem {
  src: string | null
  label: unknown
  imageShape?: unknown
  caption?: unknown
  meta?: unknown
  description?: unknown
  ctaText?: unknown
  ctaLink?: unknown
  highlight?: boolean
  features?: unknown[]
}

/** One logo of a stored list, which names its fields in several ways; null for an entry that is none. */
export function normalizeLogoItem(value: unknown): LogoItem | null {
  if (typeof value === 'string') return { label: value, src: null }
  if (!isRecord(value)) return null
  // Skips empty strings, 0 and false as well, so an empty src gives way to image.
  const filled = (...names: string[]) => names.map((name) => value[name]).find(Boolean)
  // Skips only null and undefined: a label stored as '' stays empty and does not fall through to
  // name.
  const present = (...names: string[]) => names.map((name) => value[name]).find((entry) => entry != null) ?? ''
  const src = filled('src', 'image', 'logo', 'logoUrl')
  return {
    src: typeof src === 'string' ? src : null,
    label: present('label', 'alt', 'name', 'title'),
    imageShape: filled('imageShape', 'shape') ?? '',
    caption: present('caption', 'subtitle'),
    meta: present('meta', 'price'),
    description: present('description'),
    ctaText: present('ctaText', 'cta'),
    ctaLink: present('ctaLink', 'href'),
    highlight: Boolean(present('highlight', 'featured')),
    features: parseJsonArray(value.features),
  }
}
