import type { PageMetadata } from '../../shared/blocks/PageMeta'
import type { Picture } from '../../shared/blocks/productPictures'
import type { StructuredData } from '../../shared/blocks/structuredData'
import type { FaqRecord, FeatureRecord, LandingHeroRecord, TextBlock } from '../landingRecords'

/** What one booking page says of its own; the rest reads the same on all of them. */
export interface BookingLandingConfig extends FaqRecord {
  meta: PageMetadata
  schema: StructuredData
  hero: LandingHeroRecord
  featuresHeading: string
  featuresTitle: string
  featuresIntro?: string
  features: readonly FeatureRecord[]
  highlights: readonly (TextBlock & { image: Picture })[]
}
