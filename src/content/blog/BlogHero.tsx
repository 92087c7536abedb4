/*
 * Presets the marketing hero for the blog: the eyebrow, both buttons, the picture and the blobs
 * are fixed, and callers supply the words.
 */
import type { ReactNode } from 'react'
import { MarketingHero } from '@/marketing/shared/blocks/MarketingHero'
import { productPicture } from '@/marketing/shared/blocks/productPictures'
import { heroBlobs } from '@/marketing/shared/contentLooks'
import { startFree, talkToSales } from './BlogInvitation'

interface Props {
  titleBadge: ReactNode
  title: readonly string[]
  subtitle: string
  mediaAlt: string
}

/**
 * `mediaAlt` is split off because it belongs to the picture; the other props pass straight
 * through.
 */
export const BlogHero = ({ mediaAlt, ...texts }: Props) => (
  <MarketingHero
    {...texts}
    eyebrow="Blog"
    primaryCTA={startFree}
    secondaryCTA={talkToSales}
    media={productPicture('hero-dashboard', mediaAlt)}
    blobs={heroBlobs()}
  />
)
