/*
 * Gives library blocks the paths of their preview pictures, derived from a single list of keys.
 * Two blocks borrow another block's picture, and some have none, so a lookup can yield undefined.
 */
import type { LibraryBlockKey } from './blockLibrary'

/** The blocks of which there is a picture. `scripts/blockPreviews.ts` takes the pictures from the renderers. */
export const picturedBlocks = [
  'hero',
  'heroCarousel',
  'heroSplit',
  'richText',
  'gallery',
  'photoGallery',
  'collectionShowcase',
  'featureZigzagModern',
  'discoverStory',
  'logoCloud',
  'workshopsCommissions',
  'galleryCarousel',
  'faq',
  'serviceGrid',
  'teamGrid',
  'contact',
  'contactForm',
  'cta',
  'bookingCtaBar',
  'footer',
] as const satisfies LibraryBlockKey[]

/**
 * Only keys from the list are accepted, so a path to an unlisted picture does not compile.
 */
export const previewPath = (key: (typeof picturedBlocks)[number]) => `/block-previews/${key}.png`

export const blockPreviewImages: Partial<Record<LibraryBlockKey, string>> = {
  ...Object.fromEntries(picturedBlocks.map((key) => [key, previewPath(key)])),
  videoStorySplit: previewPath('heroSplit'),
  pricingTable: previewPath('workshopsCommissions'),
}
