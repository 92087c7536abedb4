import type { MarketingCta } from '@/marketing/shared/blocks/marketingCta'
import { companyName, contactEmailAddress, postalAddress } from '@/marketing/shared/companyDetails'

export interface LegalSection {
  title: string
  /** Line breaks are kept, and the tags of `LegalPage` become links. */
  paragraphs?: string[]
  /** Shown without bullets: a line that needs one carries it. */
  list?: string[]
}

export interface LegalDocument {
  path: string
  headTitle: string
  description: string
  title: string
  lastUpdated?: string
  introduction?: string
  sections: LegalSection[]
  closing?: string
  action?: MarketingCta
}

export const legalContactLine = `${companyName}, ${postalAddress} | ${contactEmailAddress}`
