/*
 * Shows how far a site's custom domain has come, as a coloured chip whose colour and words are
 * both looked up by the same stage.
 */
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { useTexts } from '@/core/i18n/useTexts'
import { StatusChip } from '@/core/ui/StatusChip'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { domainStage, domainSummaryOf } from '../common/domainSummary'

/**
 * Needs an entry for each stage that domainStage can return.
 */
const COLORS = { verified: 'success', pending: 'warning', none: 'default' } as const

export function DomainChip({ settings }: { settings: SiteSettings }) {
  const { domainStatus } = useTexts(websiteManagerTexts)
  const stage = domainStage(domainSummaryOf(settings))
  return <StatusChip color={COLORS[stage]} label={domainStatus[stage]} />
}
