import { initialPropsFromSchema, sectionSchemas } from '@/builder_inspector/shared/sectionSchemas'
import { contactBlocks } from './contactBlocks'
import { galleryBlocks } from './galleryBlocks'
import { heroBlocks } from './heroBlocks'
import { offerBlocks } from './offerBlocks'
import type { Block, BlockFactory } from './samples'
import { storyBlocks } from './storyBlocks'

/** The blocks that come with sample content. Most keys are section types; the others are variants of one. */
export const blockFactories: Readonly<Record<string, BlockFactory>> = {
  ...heroBlocks,
  ...storyBlocks,
  ...galleryBlocks,
  ...offerBlocks,
  ...contactBlocks,
}

/** What "Add new blocks" offers, in its order. */
export const libraryBlockKeys = [
  'hero',
  'heroCarousel',
  'heroSplit',
  'videoStorySplit',
  'richText',
  'gallery',
  'photoGallery',
  'collectionShowcase',
  'featureZigzagModern',
  'discoverStory',
  'logoCloud',
  'workshopsCommissions',
  'pricingTable',
  'galleryCarousel',
  'logoCarousel',
  'faq',
  'serviceGrid',
  'serviceGridSmart',
  'teamGrid',
  'teamMetrics',
  'cultureValues',
  'processSteps',
  'stats',
  'videoGallery',
  'blogList',
  'mapEmbed',
  'contact',
  'contactForm',
  'cta',
  'bookingCtaBar',
  'footer',
] as const

export type LibraryBlockKey = (typeof libraryBlockKeys)[number]

/** A new block: the key's sample, else a section of that type with its fields' initial values. */
export function newLibraryBlock(key: string): Block {
  return blockFactories[key]?.() ?? { type: key, props: initialPropsFromSchema(sectionSchemas[key]) }
}
