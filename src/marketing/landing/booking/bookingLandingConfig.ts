import type { LinkRecord } from '../../shared/blocks/marketingCta'
import type { PageMetadata } from '../../shared/blocks/PageMeta'
import type { Picture } from '../../shared/blocks/productPictures'
import type { StructuredData } from '../../shared/blocks/structuredData'
import type {
  ClosingRecord,
  FaqRecord,
  FeaturesRecord,
  LandingHeroRecord,
  StepRecord,
  TextBlock,
} from '../landingRecords'

export interface BookingSpotlight extends TextBlock {
  image: Picture
}

/** One booking page. A member that is absent or empty takes its whole section with it. */
export interface BookingLandingConfig extends FeaturesRecord, FaqRecord {
  meta: PageMetadata
  schema: StructuredData
  hero: LandingHeroRecord
  highlights?: readonly BookingSpotlight[]
  howItWorks?: { overline: string; title: string; intro: string; steps: readonly StepRecord[] }
  managerControls?: BookingSpotlight
  invitations?: BookingSpotlight
  checkout?: BookingSpotlight
  cta?: ClosingRecord
  secondaryLinks?: readonly LinkRecord[]
}
