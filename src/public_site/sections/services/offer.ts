import { htmlToPlainText } from '../../shared/richText'
import { plainTexts } from '../parts/stored'

export interface Offer {
  name: string
  description: string
  price: string
  meta: string
  image: unknown
  /** What the picture shows, for whoever sees it large. */
  alt: string
  bullets: string[]
  chips: string[]
  link: unknown
}

/** A card of a service grid as it is stored. */
export function readOffer(item: Record<string, unknown>): Offer {
  const name = htmlToPlainText(item.name)
  return {
    name,
    description: htmlToPlainText(item.description),
    price: htmlToPlainText(item.price),
    meta: htmlToPlainText(item.meta),
    image: item.image,
    alt: htmlToPlainText(item.imageAlt) || name,
    bullets: plainTexts(item.bullets),
    chips: plainTexts(item.chips),
    link: item.link || item.href || item.ctaLink,
  }
}
