/*
 * Supplies the wording that depends on the page type, and the structured data for both types.
 * Alternatives pages get their whole Framing from templates around the competitor's name, with a
 * few texts replaceable per vendor. Comparison pages fill the same Framing shape from translated
 * texts in useComparison, so comparisonSchema can treat both alike.
 */
import { publicWebUrl } from '@/core/hosts/origins'
import { breadcrumbSchema, type FaqEntry, faqSchema, schemaRecord } from '../shared/blocks/structuredData'
import type { ComparisonPageType } from './comparedVendors'
import type { VendorTexts } from './comparisonOutlines'

/** The texts in which a vendor's alternatives page differs from its comparison page. */
export interface Framing {
  metaTitle: string
  metaDescription: string
  heroTitle: string
  heroSubtitle: string
  intro: string[]
  /**
   * Set for alternatives pages only; without it comparisonSchema leaves out the FAQ entry.
   */
  questions?: FaqEntry[]
}

/**
 * Fixed wording for each page type. The crossLink of each names the other type, which is how the
 * two pages of a vendor link to each other; "as const" keeps pageType a literal that
 * comparisonPath accepts.
 */
export const variants = {
  compare: {
    hub: 'Compare',
    overline: 'Comparison guide',
    differentiatorsHeading: 'Key differentiators',
    fitHeading: 'Which platform fits you best?',
    crossLink: { lead: 'Looking for alternatives?', label: 'Explore alternatives.', pageType: 'alternatives' },
  },
  alternatives: {
    hub: 'Alternatives',
    overline: 'Alternatives guide',
    differentiatorsHeading: 'Why teams choose Korvanta',
    fitHeading: 'Which alternative fits you best?',
    crossLink: { lead: 'Prefer side-by-side?', label: 'View the comparison page.', pageType: 'compare' },
  },
} as const

/**
 * Order matters in the returned object: the vendor's replacements are spread after the four
 * built-in texts and so win over them, while intro and questions come later and cannot be
 * replaced.
 */
export function alternativesFraming(competitor: string, override: VendorTexts['alternatives'] = {}): Framing {
  // whySwitch is taken out because it is no field of Framing; it becomes a third intro paragraph,
  // and without it the intro has two.
  const { whySwitch, ...replaced } = override
  return {
    metaTitle: `Best ${competitor} alternatives for service teams | Korvanta`,
    metaDescription: `Looking for ${competitor} alternatives? Compare Korvanta with ${competitor} on operations, payroll and compliance.`,
    heroTitle: `${competitor} alternatives for modern service teams`,
    heroSubtitle: `Compare Korvanta with ${competitor}, and see why service teams choose an operations-first platform.`,
    ...replaced,
    intro: [
      `This guide compares Korvanta and ${competitor} across booking, scheduling, payroll and compliance.`,
      'Korvanta replaces disconnected tools with one operations platform for service delivery, payroll and billing.',
      ...(whySwitch ? [`Why teams switch from ${competitor}: ${whySwitch}`] : []),
    ],
    questions: [
      {
        question: `What are the best ${competitor} alternatives?`,
        answer:
          'That depends on your work; Korvanta is made for service teams that want booking, scheduling and payroll together.',
      },
      {
        question: `Is Korvanta a good alternative to ${competitor}?`,
        answer:
          'It is worth trying if your pay depends on shifts and your staff work in regions that Korvanta’s payroll covers.',
      },
      {
        question: `What is the difference between ${competitor} and Korvanta?`,
        answer:
          'Korvanta follows one record from the booking to the payslip; ask any other vendor which of those steps it covers.',
      },
      {
        question: `Which teams choose ${competitor} alternatives?`,
        answer: 'Korvanta is built for salons, spas, clinics, tutors, field teams and staffing agencies.',
      },
    ],
  }
}

/**
 * The breadcrumb runs from the home page over the hub to this page, and its last step carries the
 * same URL as the WebPage record.
 */
export function comparisonSchema(framing: Framing, pageType: ComparisonPageType, path: string) {
  const url = publicWebUrl(path)
  return [
    schemaRecord('WebPage', { name: framing.metaTitle, description: framing.metaDescription, url }),
    breadcrumbSchema([
      { name: 'Home', href: publicWebUrl('/') },
      { name: variants[pageType].hub, href: publicWebUrl(`/${pageType}`) },
      { name: framing.heroTitle, href: url },
    ]),
    ...(framing.questions ? [faqSchema(framing.questions)] : []),
  ]
}
