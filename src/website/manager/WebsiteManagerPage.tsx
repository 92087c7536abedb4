/*
 * Puts the website manager together for one company, once its id is known. `CompanyWebsite` waits
 * for four queries to finish their first attempt and then shows failures and cards together, so
 * one failed query does not hide the rest. The slug it works out feeds the public address and,
 * further down, the page list. `WebsiteCards` loads that list once and shares it between the
 * search settings and the page forms.
 */
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useCallback } from 'react'
import { useLocation } from 'react-router'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { HostedScreen } from '@/core/ui/hosted'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { ChatbotSettingsCard } from '../assistant/ChatbotSettingsCard'
import { chatbotSettingsQuery } from '../assistant/chatbotSettingsQuery'
import { websiteProfileQuery } from '../common/websiteProfileQuery'
import { PublicationChips } from '../publishing/PublicationChips'
import { SeoSettingsCard } from '../seo/SeoSettingsCard'
import { useCompanyId } from '../shared/useCompanyId'
import { WebsiteToolPage } from '../shared/WebsiteToolPage'
import { settingsSlug, websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { themesQuery } from '../theme/useThemeSave'
import { DomainChip } from './DomainChip'
import { domainCard } from './hostedCards'
import { ManagedPages } from './ManagedPages'
import { PublicAddress } from './PublicAddress'
import { ThemeToolbar } from './ThemeToolbar'
import { usePageList } from './usePageList'

export const WebsiteManagerPage = () => (
  <WebsiteToolPage>
    <WebsiteManager />
  </WebsiteToolPage>
)

/** The site's administration in forms: address, domain, search, assistant, theme and pages. */
export function WebsiteManager() {
  const texts = useTexts(websiteManagerTexts)
  const companyId = useCompanyId()
  // Keyed, so that nothing typed for one company stands under another.
  if (companyId) return <CompanyWebsite key={companyId} companyId={companyId} />
  // Shown while there is no company id yet; an id of 0 would count as none.
  return (
    <WorkspacePageHero hiddenTitle={texts.title} disableContentCard>
      <Row role="status" sx={{ justifyContent: 'center', py: 6 }}>
        <CircularProgress size={20} aria-hidden />
        {texts.states.resolvingCompany}
      </Row>
    </WorkspacePageHero>
  )
}

function CompanyWebsite({ companyId }: { companyId: number }) {
  const texts = useTexts(websiteManagerTexts)
  const tools = useTexts(websiteToolTexts)
  const profile = useQuery(websiteProfileQuery(companyId))
  const settings = useQuery(websiteSettingsQuery(companyId))
  // For the themes and the chatbot only `isFetched` is read here. It turns true after a failure as
  // well, so a failed query cannot keep the page on its loading rows. `ThemeToolbar` asks for the
  // themes with the same query and finds them in the cache.
  const themes = useQuery(themesQuery(companyId))
  const chatbot = useQuery(chatbotSettingsQuery(companyId))
  // A retry leaves the page standing, with what was typed into it.
  const hasLoaded = [profile, settings, themes, chatbot].every(({ isFetched }) => isFetched)
  // Empty when the profile failed or has no slug. `WebsiteCards` then gets the slug from the
  // settings instead, while `PublicAddress` shows its placeholder or, without a profile, is left
  // out.
  const slug = profile.data?.slug?.trim() ?? ''

  const loading = <LoadingRows label={tools.loading} rows={5} height={96} />
  // These stand in the header from the start, before `hasLoaded`, so the settings may still be
  // undefined.
  const chips = (
    <>
      {settings.data && <DomainChip settings={settings.data} />}
      <PublicationChips settings={settings.data} />
    </>
  )

  return (
    <WorkspacePageHero title={texts.title} headerActions={chips} maxWidth={1200} disableContentCard>
      {hasLoaded ? (
        <Stack useFlexGap spacing={2}>
          <FailureAlert of={profile} fallback={texts.errors.companyLoad} words="fixed" onRetry={profile.refetch} />
          <FailureAlert of={settings} fallback={texts.errors.settingsLoad} words="fixed" onRetry={settings.refetch} />
          {profile.data && <PublicAddress slug={slug} />}
          {/* The cards bring texts of their own. */}
          <Suspense fallback={loading}>
            <WebsiteCards companyId={companyId} slug={slug || settingsSlug(settings.data)} />
          </Suspense>
        </Stack>
      ) : (
        loading
      )}
    </WorkspacePageHero>
  )
}

function WebsiteCards({ companyId, slug }: { companyId: number; slug: string }) {
  // Called here and not in each card, so that the search settings and the page forms see the same
  // list. Until it has loaded, `homePage` is undefined.
  const pageList = usePageList(companyId, slug)
  const homePage = pageList.query.data?.pages.find(({ is_homepage }) => is_homepage)

  const { hash } = useLocation()
  // React calls a ref callback when the element appears and again whenever the function itself
  // changes. `useCallback` ties that to the hash; without it every render would pull the page back
  // to this card. The browser's own jump to `#seo` comes too early, since the card is mounted only
  // after the loading is done.
  const scrollIfLinked = useCallback(
    (card: HTMLElement | null) => {
      if (hash === '#seo') card?.scrollIntoView()
    },
    [hash],
  )

  return (
    <>
      <HostedScreen of={domainCard} />
      <Box id="seo" ref={scrollIfLinked} sx={{ scrollMarginTop: 80 }}>
        <SeoSettingsCard companyId={companyId} homePage={homePage} />
      </Box>
      <ChatbotSettingsCard companyId={companyId} />
      <ThemeToolbar companyId={companyId} />
      <ManagedPages companyId={companyId} list={pageList} />
    </>
  )
}
