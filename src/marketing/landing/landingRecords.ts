// The parts that the records of every family of landing pages have in common.

import type { LinkRecord } from '../shared/blocks/marketingCta'
import type { FaqEntry } from '../shared/blocks/structuredData'

export interface LandingHeroRecord {
  badge?: string
  title: string
  subtitle?: string
  body?: string
  bullets?: readonly string[]
  primaryCta?: LinkRecord
  secondaryCta?: LinkRecord
}

export interface ClosingRecord {
  overline: string
  title: string
  body: string
  primary?: LinkRecord
  secondary?: LinkRecord
}

/** An overline, a heading and the prose under them. */
export interface TextBlock {
  overline: string
  title: string
  body?: string
  points?: readonly string[]
  links?: readonly LinkRecord[]
}

export interface FeatureRecord {
  /** A key of the family's icons. */
  icon?: string
  /** The text of the card's chip. */
  label: string
  title: string
  description: string
  points?: readonly string[]
  link?: LinkRecord
}

export interface FeaturesRecord {
  featuresHeading: string
  featuresTitle: string
  featuresIntro?: string
  features?: readonly FeatureRecord[]
}

export interface StepRecord {
  title: string
  description: string
}

export interface FaqRecord {
  faqTitle?: string
  faqIntro?: string
  faq?: readonly FaqEntry[]
}

export const link = (label: string, href: string, variant?: LinkRecord['variant']): LinkRecord => ({
  label,
  href,
  variant,
})
