/*
 * Defines the data contract between the resource pages and their shared frame, along with the link
 * targets they reuse. A page's content is written as one Resource object, which the frame takes
 * apart and renders. The interfaces exist only at compile time; the three link constants are the
 * sole runtime values.
 */
import type { PageMetadata } from '@/marketing/shared/blocks/PageMeta'
import type { FaqEntry } from '@/marketing/shared/blocks/structuredData'

/**
 * Pairs a button's text with a path inside the site, such as '/pricing'.
 */
interface Destination {
  label: string
  to: string
}

interface Prose {
  title: string
  paragraphs: string[]
}

/**
 * Adds two optional blocks to a title and its paragraphs; the frame shows each one only if it is
 * present.
 */
export interface ResourceCard extends Prose {
  checklist?: { title: string; items: string[] }
  /** Ordinary links, which load their page anew. */
  buttons?: Destination[]
}

export interface Resource {
  /**
   * The intersection makes path mandatory here whatever PageMetadata says of it, because the frame
   * needs it to build the page's full URL.
   */
  meta: PageMetadata & { path: string }
  /**
   * Carries no url, since the frame derives it from meta.path.
   */
  webPage: { name: string; description: string }
  hero: { eyebrow: string; title: string; subtitle: string; primaryCTA: Destination; secondaryCTA: Destination }
  introduction: Prose
  cards: ResourceCard[]
  faq: { title: string; entries: FaqEntry[] }
  /**
   * Has no buttons of its own: the frame supplies the same pair for every resource.
   */
  closing: { eyebrow: string; title: string; description: string }
}

export const seePricing = { label: 'See pricing', to: '/pricing' }
export const bookDemo = { label: 'Book a demo', to: '/demo' }
/**
 * Shares its target with bookDemo and differs only in the label. The card buttons use the target
 * as their key, so the two cannot stand in the same card.
 */
export const watchDemo = { label: 'Watch the demo', to: '/demo' }
