/*
 * Shows the draft of a company's site, with buttons that change its theme, publish it and open the
 * builder over it. Settings, pages and themes are separate queries: an error in one of them takes
 * the place of the content, and the buttons and tabs wait until all three have data. The theme
 * save and the publishing report their own progress and failure, so their alerts stand above tabs
 * that stay.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { VisualSiteBuilder } from '@/builder/shared/VisualSiteBuilder'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { websiteSuiteTexts } from '@/core/i18n/resources/en/manager.websiteSuite'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { sitePagesQuery } from '../pages/sitePagesQuery'
import { PublicationChips } from '../publishing/PublicationChips'
import { usePublishing } from '../publishing/usePublishing'
import { useCompanyIdSearch } from '../shared/useCompanyId'
import { WebsiteToolPage } from '../shared/WebsiteToolPage'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { currentThemeId, nextTheme } from '../theme/themeChoice'
import { themesQuery, useThemeSave } from '../theme/useThemeSave'
import { SitePageTabs } from './SitePageTabs'
import { ToolDialog } from './ToolDialog'

const Loading = () => <LoadingRows label={useTexts(websiteToolTexts).overview.loading} rows={4} height={96} />

export const InlineSiteEditorPage = () => (
  <WebsiteToolPage>
    <SiteOverview />
  </WebsiteToolPage>
)

/** Every page of the draft at a glance, with the ways to restyle, edit and publish it. */
export function SiteOverview() {
  const { overview } = useTexts(websiteToolTexts)
  const { companyId, isSearching } = useCompanyIdSearch()
  // The key mounts a new overview when the company changes, so that state held below, such as an
  // open builder, does not pass from one company to the next.
  if (companyId) return <CompanyOverview key={companyId} companyId={companyId} />
  return (
    <WorkspacePageHero hiddenTitle={overview.title} disableContentCard>
      {isSearching ? <Loading /> : <Alert severity="warning">{overview.signIn}</Alert>}
    </WorkspacePageHero>
  )
}

function CompanyOverview({ companyId }: { companyId: number }) {
  const { overview } = useTexts(websiteToolTexts)
  const { buttons, errors } = useTexts(websiteManagerTexts)
  const { tabs } = useTexts(websiteSuiteTexts)
  const settings = useQuery(websiteSettingsQuery(companyId))
  const pages = useQuery(sitePagesQuery(companyId))
  const themes = useQuery(themesQuery(companyId))
  const themeSave = useThemeSave(companyId)
  const publishing = usePublishing(companyId)
  const [isBuilding, setIsBuilding] = useState(false)

  const reads = [settings, pages, themes]
  // The order of `reads` decides which error is told: if settings and themes both fail, the alert
  // is about the settings.
  const failure = reads.find(({ error }) => error)?.error
  // An empty list is truthy and counts as loaded, so a site without pages still reaches
  // `SitePageTabs`, which has a notice for it. A failed refetch hides the content even though the
  // query still holds its earlier data.
  const isReady = !failure && reads.every(({ data }) => data)

  // Asks for all three again, not just the one that failed. `refetch` does not reject by default,
  // so its promise can be dropped; a new error comes back through `failure`.
  function reload() {
    for (const { refetch } of reads) void refetch()
  }
  function changeTheme() {
    // With no next theme, or one without an id, nothing is saved. The id is passed on as a string:
    // 2 becomes '2'.
    const next = nextTheme(themes.data ?? [], currentThemeId(settings.data))
    if (next?.id) themeSave.run(String(next.id))
  }
  // `ToolDialog` calls this once the builder has agreed to close. The pages may have changed in
  // it, so the overview behind must be fetched again.
  function closeBuilder() {
    setIsBuilding(false)
    reload()
  }

  // Without pages the chips get `branding_published_at` as null, whatever the settings hold. With
  // one page or more, the spread of `false` adds nothing and the stored value stands.
  const actions = (
    <>
      <PublicationChips settings={{ ...settings.data, ...(!pages.data?.length && { branding_published_at: null }) }} />
      <Button size="small" loading={themeSave.isPending} onClick={changeTheme}>
        {overview.changeTheme}
      </Button>
      <Button size="small" variant="outlined" disabled={publishing.isPending} onClick={() => publishing.run(true)}>
        {publishing.isPending ? buttons.publishing : buttons.publish}
      </Button>
      <Button size="small" variant="contained" onClick={() => setIsBuilding(true)}>
        {overview.edit}
      </Button>
    </>
  )

  return (
    <WorkspacePageHero title={overview.title} headerActions={isReady && actions}>
      <Stack useFlexGap spacing={2}>
        <FailureAlert error={failure} fallback={overview.loadFailed} words="fixed" onRetry={reload} />
        <FailureAlert of={themeSave} fallback={errors.settingsSave} words="fixed" />
        <FailureAlert of={publishing} fallback={errors.publish} words="fixed" />
        {!isReady && !failure && <Loading />}
        {isReady && <SitePageTabs pages={pages.data ?? []} settings={settings.data ?? {}} />}
      </Stack>
      {isBuilding && (
        <ToolDialog title={tabs.builder.dialogTitle} fullScreen onClose={closeBuilder}>
          {(builder) => <VisualSiteBuilder ref={builder} />}
        </ToolDialog>
      )}
    </WorkspacePageHero>
  )
}
