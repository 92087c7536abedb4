/*
 * Builds the footer's columns of links from two sets of texts, one shared with the navigation and
 * one of the footer's own. The paths are fixed here and only the labels change with the language.
 * Most columns are written out, while the comparison links are derived from a table of vendors.
 */
import type { footerTexts } from '@/core/i18n/resources/en/landing.footer'
import type { landingNavTexts } from '@/core/i18n/resources/en/landing.nav'
import { fill } from '@/core/i18n/section'
import { administrationMailLink } from './companyDetails'

interface FooterLink {
  label: string
  /**
   * Either a path of the application or a complete mailto link, so whoever draws the link must
   * cope with both.
   */
  to: string
  /** Opens in a new tab. */
  external?: boolean
}

export interface LinkColumn {
  title: string
  links: FooterLink[]
}

/**
 * The second member is the last segment of the address under /compare/. It is written out because
 * it can't always be derived from the name: Acuity Scheduling has a longer one than its name would
 * give. The order here is the order in the column.
 */
const COMPARED: [vendor: string, path: string][] = [
  ['Vagaro', 'vagaro'],
  ['QuickBooks', 'quickbooks'],
  ['QuickBooks Payroll', 'quickbooks-payroll'],
  ['Humi', 'humi'],
  ['Square Appointments', 'square-appointments'],
  ['Xero', 'xero'],
  ['Deputy', 'deputy'],
  ['Homebase', 'homebase'],
  ['When I Work', 'when-i-work'],
  ['Acuity Scheduling', 'korvanta-vs-acuity-scheduling'],
  ['Gusto', 'gusto'],
  ['ADP', 'adp'],
  ['Paychex', 'paychex'],
]

/** The site map under every page. */
export function footerLinkColumns(
  nav: typeof landingNavTexts.english,
  texts: typeof footerTexts.english,
): LinkColumn[] {
  // The columns and their links appear in the order of this list. In the comparison column two
  // fixed links come first, then one for each vendor: 'Vagaro' is filled into the texts.versus
  // pattern for the label and leads to /compare/vagaro. Press and the roadmap have no page of
  // their own here and open a mail to the administration, marked as external like the status page.
  return [
    {
      title: texts.company,
      links: [
        { label: texts.pages.about, to: '/about' },
        { label: texts.pages.careers, to: '/about#careers' },
        { label: texts.pages.press, to: administrationMailLink, external: true },
      ],
    },
    {
      title: nav.product,
      links: [
        { label: nav.pages.features.label, to: '/features' },
        { label: nav.pages.workforce.label, to: '/workforce' },
        { label: nav.pages.booking.label, to: '/booking' },
        { label: nav.pages.industries.label, to: '/industries' },
        { label: nav.pages.marketing.label, to: '/marketing' },
        { label: nav.pages.payroll.label, to: '/payroll' },
        { label: nav.pages.websiteBuilder.label, to: '/website-builder' },
        { label: nav.pricing, to: '/pricing' },
        { label: nav.pages.status.label, to: '/status', external: true },
        { label: nav.pages.roadmap.label, to: administrationMailLink, external: true },
      ],
    },
    {
      title: nav.resources,
      links: [
        { label: nav.pages.blog.label, to: '/blog' },
        { label: nav.pages.demo.label, to: '/demo' },
        { label: nav.pages.faq.label, to: '/faq' },
        { label: nav.pages.helpCenter.label, to: '/client/support' },
        { label: nav.pages.documentation.label, to: '/docs' },
        { label: nav.pages.zapier.label, to: '/zapier' },
        { label: nav.pages.quickbooks.label, to: '/docs?topic=quickbooks-onboarding' },
        { label: nav.pages.xero.label, to: '/docs?topic=xero-onboarding' },
      ],
    },
    {
      title: texts.compare,
      links: [
        { label: texts.pages.compareHub, to: '/compare' },
        { label: texts.pages.alternatives, to: '/alternatives' },
        ...COMPARED.map(([vendor, path]) => ({ label: fill(texts.versus, { vendor }), to: `/compare/${path}` })),
      ],
    },
    {
      title: texts.legal,
      links: [
        { label: texts.pages.terms, to: '/terms' },
        { label: texts.pages.userAgreement, to: '/user-agreement' },
        { label: texts.pages.privacy, to: '/privacy' },
        { label: texts.pages.accountDeletion, to: '/account-deletion' },
        { label: texts.pages.cookies, to: '/cookie' },
        { label: texts.pages.acceptableUse, to: '/acceptable-use' },
        { label: texts.pages.dataProcessing, to: '/data-processing' },
        { label: texts.pages.security, to: '/security' },
      ],
    },
  ]
}
