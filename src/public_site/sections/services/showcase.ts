/*
 * Reads a stored item into a tile, with second choices for older or missing fields: the title for
 * the picture's alt, 'Shop now' for the link text.
 */
import { htmlToPlainText } from '../../shared/richText'

export interface ShowcaseTile {
  title: string
  image: unknown
  alt: string
  linkText: string
  link: unknown
}

export function readTile(item: Record<string, unknown>): ShowcaseTile {
  const title = htmlToPlainText(item.title)
  return {
    title,
    image: item.image || item.imageUrl,
    alt: htmlToPlainText(item.imageAlt) || title,
    linkText: htmlToPlainText(item.linkText) || htmlToPlainText(item.ctaText) || 'Shop now',
    link: item.link || item.ctaLink,
  }
}
