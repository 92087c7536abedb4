import type { SiteSection } from '@/public_site/shared/siteRecords'

/** A section that is not on a page yet: it has no `id` and no `sx`. */
export interface Block extends Pick<SiteSection, 'type'> {
  props: Record<string, unknown>
}

/** Builds its lists and records anew on every call, so that two sections never share them. */
export type BlockFactory = () => Block

type SamplePicture =
  | 'candle'
  | 'color'
  | 'gift'
  | 'hills'
  | 'jar'
  | 'jewelry'
  | 'massage'
  | 'oil'
  | 'portrait'
  | 'reception'
  | 'salon'
  | 'serum'
  | 'spa'
  | 'studio'
  | 'treatment-room'
  | 'workbench'

/** Published pages keep these paths: a file in public/images/blocks may be redrawn, but never renamed or removed. */
export const samplePicture = (name: SamplePicture) => `/images/blocks/${name}.svg`
/** The moment named here is the picture that shows before the video plays. */
export const sampleVideo = '/images/blocks/sunrise.webm#t=2'

export const sampleEmail = 'hello@example.com'

/** The pages that the samples' buttons lead to. */
export const pageLinks = {
  about: '?page=about',
  contact: '?page=contact',
  gallery: '?page=gallery',
  products: '?page=products',
  programs: '?page=programs',
  reviews: '?page=reviews',
  services: '?page=services-classic',
} as const
