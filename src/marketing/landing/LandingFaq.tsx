/*
 * Passes the FAQ fields of a page's config to `FaqSection` under a fixed "FAQ" eyebrow.
 */
import { FaqSection } from '../shared/blocks/FaqList'
import type { FaqRecord } from './landingRecords'

export const LandingFaq = ({ config, collapsible }: { config: FaqRecord; collapsible?: boolean }) => (
  <FaqSection
    eyebrow="FAQ"
    title={config.faqTitle}
    intro={config.faqIntro}
    entries={config.faq}
    collapsible={collapsible}
  />
)
