/*
 * Builds the one `card` object that the parts of the domain page share. It joins the domain's
 * state and actions, the typed text, the verdicts and the commands, and adds what follows from
 * them, such as the live address and whether a button may be pressed. On the side it reports the
 * domain to the website settings in the query cache and takes up a session that the registrar's
 * page sends back.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { buildTenantSiteUrl, primaryHost } from '@/core/hosts/hosts'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { domainReportTexts } from '@/core/i18n/resources/en/management.website.domain'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { domainReportFields } from '../common/domainSummary'
import { websiteProfileQuery } from '../common/websiteProfileQuery'
import { settingsSlug, useMergeSettings, websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { domainVerdicts } from './diagnostics/domainVerdicts'
import { formatWait } from './domainFormats'
import { type CustomDomain, useCustomDomain } from './useCustomDomain'
import { useDomainCommands } from './useDomainCommands'
import { useDomainInput } from './useDomainInput'
import { useResumedConnect } from './useResumedConnect'
import { useSecondsUntil } from './useSecondsUntil'

/** Tells the page's other cards what the domain is. */
function useDomainReport(companyId: number, { state, isLoaded }: CustomDomain) {
  const mergeSettings = useMergeSettings(companyId)
  const { status, domain } = state
  // A string compares by value. The Date object itself could be a new one after each read and
  // would run the effect again for the same moment.
  const verifiedAt = state.verifiedAt?.toISOString() ?? null
  useEffect(() => {
    // Waits for the first answer, because the default state would otherwise be reported as a
    // company without a domain.
    if (isLoaded) mergeSettings(domainReportFields({ status, domain, verifiedAt }))
  }, [isLoaded, status, domain, verifiedAt, mergeSettings])
}

/** Everything that the parts of the domain card show and do. */
export function useDomainCard(companyId: number) {
  const texts = useTexts(domainSettingsTexts)
  const report = useTexts(domainReportTexts)
  const profile = useQuery(websiteProfileQuery(companyId)).data
  const settings = useQuery(websiteSettingsQuery(companyId)).data
  // A slug that is blank after trimming counts as missing, and the one from the settings is used.
  const companySlug = profile?.slug?.trim() || settingsSlug(settings)
  const platformHost = settings?.primary_host || primaryHost

  const domain = useCustomDomain(companyId)
  const { state } = domain
  const input = useDomainInput(state)
  const verdicts = domainVerdicts(state, input.text)
  // Empty once the time has passed or when none is set. While it is filled, canVerify is false and
  // verifyHint tells how long to wait.
  const wait = formatWait(texts.waits, useSecondsUntil(state.nextRetryAt))

  const [tab, setTab] = useState<'manual' | 'connect'>('manual')
  const isConnectOffered = state.registrarHint === 'godaddy'
  // Setting state during render makes React render again at once, before the children see a tab
  // that is no longer offered. The condition is false on that second pass, so it doesn't loop.
  if (tab === 'connect' && !isConnectOffered) setTab('manual')

  const commands = useDomainCommands(domain, input, { platformHost, showManualSetup: () => setTab('manual') })
  useDomainReport(companyId, domain)
  // The session's outcome stands in that tab.
  useResumedConnect(domain, () => setTab('connect'))

  return {
    ...commands,
    texts,
    report,
    domain,
    state,
    input,
    verdicts,
    tab,
    setTab,
    isConnectOffered,
    companySlug,
    platformHost,
    liveUrl: buildTenantSiteUrl({ customDomain: state.domain, slug: companySlug, primaryHost: platformHost }),
    canGenerate: !domain.processing && input.text !== '',
    canVerify: !domain.processing && state.status !== 'none' && !wait,
    verifyHint: wait && fill(texts.validation.wait, { time: wait }),
  }
}

/**
 * Derived from the hook, so a field added to or dropped from its result changes the type for every
 * part that takes the card.
 */
export interface DomainCardProps {
  card: ReturnType<typeof useDomainCard>
}
