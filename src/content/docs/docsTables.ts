/*
 * Holds the docs page's language-independent data: anchors, guide ids, statuses, releases and
 * endpoints. Wording stays in the translated texts, and the keys here are typed against them, so a
 * key without a text fails to compile. docsQuickLinks joins the two into ready links.
 */
import type { docsPageTexts } from '@/core/i18n/resources/en/landing.docsPage'
import type { StatusColor } from '@/core/ui/StatusChip'

export type DocsTexts = typeof docsPageTexts.english

/**
 * Each anchor must equal a section id in DocsSections. The literal types kept by "as const" let
 * key index the quick link texts.
 */
const docsSections = [
  { key: 'gettingStarted', anchor: 'getting-started' },
  { key: 'userGuides', anchor: 'user-guides' },
  { key: 'apiReference', anchor: 'api-reference' },
  { key: 'integrations', anchor: 'integrations' },
  { key: 'faq', anchor: 'faq' },
  { key: 'changelog', anchor: 'changelog' },
] as const

/**
 * The id is also the value of the address's topic, so topic=xero-onboarding opens the Xero guide.
 * The first entry is the one open when no topic is given.
 */
export const accountingGuideConfigs = [
  { id: 'quickbooks-onboarding', translationKey: 'quickbooks', ctaHref: '/manager/settings?tab=quickbooks' },
  { id: 'xero-onboarding', translationKey: 'xero', ctaHref: '/manager/settings?tab=xero' },
] as const

export const guideAnchor = (guideId: string) => `accounting-guide-${guideId}`

type IntegrationStatus = keyof DocsTexts['integrations']['statusLabels']

/**
 * The Record type demands a tone for each status label, so a new status cannot be added without
 * one.
 */
export const integrationStatusTones: Record<IntegrationStatus, StatusColor> = {
  available: 'success',
  beta: 'warning',
  comingSoon: 'default',
}

/**
 * The order here is the order of the cards. An integration that has texts but no row here is not
 * shown.
 */
export const integrationStatuses: { key: keyof DocsTexts['integrations']['items']; status: IntegrationStatus }[] = [
  { key: 'zapier', status: 'available' },
  { key: 'accounting', status: 'available' },
  { key: 'calendar', status: 'beta' },
  { key: 'api', status: 'comingSoon' },
  { key: 'singleSignOn', status: 'comingSoon' },
  { key: 'regions', status: 'comingSoon' },
]

/** Newest first. */
export const releases = [
  { key: 'accounting', version: 'v1.2.0', date: '2025-12-22' },
  { key: 'websites', version: 'v1.1.0', date: '2025-10-01' },
  { key: 'foundation', version: 'v1.0.0', date: '2025-03-01' },
] as const

/** The page announces the public API until its first endpoint is listed here. */
export const apiEndpoints: { category: string; method: string; path: string; summary: string }[] = []

export function docsQuickLinks({ quickLinks, accountingGuides }: DocsTexts) {
  const sections = docsSections.map(({ key, anchor }) => ({ key, anchor, ...quickLinks.items[key] }))
  const guides = accountingGuideConfigs.map(({ id, translationKey }) => {
    const { quickLinkLabel, quickLinkDescription } = accountingGuides.guides[translationKey]
    return { key: id, anchor: guideAnchor(id), label: quickLinkLabel, description: quickLinkDescription }
  })
  // Guides come first in commonTopics, so with two guides the three places go to QuickBooks, Xero
  // and getting started. A third guide would push getting started out.
  return { all: [...sections, ...guides], commonTopics: [...guides, ...sections].slice(0, 3) }
}
