import type { PageMetadata } from '../../shared/blocks/PageMeta'
import type { Picture } from '../../shared/blocks/productPictures'
import type { StructuredData } from '../../shared/blocks/structuredData'
import {
  type ClosingRecord,
  type FaqRecord,
  type FeatureRecord,
  type LandingHeroRecord,
  link,
  type TextBlock,
} from '../landingRecords'

export interface MarketingTextSection extends TextBlock {
  /** The fragment by which links name the section. */
  id?: string
  image?: Picture
}

export interface MarketingList {
  overline: string
  title: string
  intro?: string
  /** Cards in a row on wide screens; three when absent. */
  columns?: 2 | 3
  items: readonly FeatureRecord[]
}

/** One page about campaigns or analytics. Its blocks stand in a fixed order; what is absent is left out. */
export interface MarketingLandingConfig extends FaqRecord {
  meta: PageMetadata
  schema: StructuredData
  hero: LandingHeroRecord
  sections?: readonly MarketingTextSection[]
  lists?: readonly MarketingList[]
  /** Tinted panels, whose links are filled buttons unless they say otherwise. */
  highlights?: readonly TextBlock[]
}

export const marketingLandingClosingCta: ClosingRecord = {
  overline: 'Ready when you are',
  title: 'Send a campaign, then watch the results',
  body: 'Your bookings already say who the next campaign is for, and your analytics show the results in visits and revenue.',
  primary: link('Start a campaign', '/register'),
  secondary: link('Log in', '/login'),
}

export const marketingLandingSecondaryLinks = [
  link('Client exports overview', '/marketing/clients-360#exports'),
  link('View booking features', '/booking'),
  link('Website builder', '/website-builder'),
]
