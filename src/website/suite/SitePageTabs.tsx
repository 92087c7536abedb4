/*
 * Lays the site's pages out as tabs in menu order and previews the chosen one with the site's slug
 * and theme overrides. The choice is a position in the ordered list, and the tab keys are those
 * positions written as strings.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import { useState } from 'react'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { PagePreview } from '../pages/PagePreview'
import { inMenuOrder, pageTabLabel } from '../pages/sitePagesQuery'
import { settingsSlug } from '../shared/websiteSettingsQuery'

/**
 * `zoom` shrinks the layout along with the drawing, where a transform would leave the full-size
 * space around the page.
 */
const stageSx = { maxWidth: 1200, mx: 'auto', zoom: 0.9, border: 1, borderColor: 'divider', overflow: 'clip' }

/** A tab for each page, over the chosen one, scaled down. */
export function SitePageTabs({ pages, settings }: { pages: readonly EditedPage[]; settings: SiteSettings }) {
  const { sections } = useTexts(websiteManagerTexts)
  const { overview, pages: names } = useTexts(websiteToolTexts)
  const [chosen, setChosen] = useState(0)
  const ordered = inMenuOrder(pages)
  // The list can shrink under the choice: with position 4 chosen and three pages left, the first
  // page is shown. An empty list also gives 0, which leaves `page` undefined and leads to the
  // notice below.
  const index = chosen < ordered.length ? chosen : 0
  const page = ordered[index]
  if (!page) return <Alert severity="info">{overview.empty}</Alert>

  return (
    <TabStrip
      label={sections.pages.title}
      tabs={ordered.map((entry, place) => ({ key: String(place), label: pageTabLabel(entry, place, names) }))}
      value={String(index)}
      onChange={(key) => setChosen(Number(key))}
      tabsProps={{ scrollButtons: true, allowScrollButtonsMobile: true }}
    >
      <Box sx={stageSx}>
        <PagePreview
          page={page}
          slug={settingsSlug(settings)}
          overrides={settings.theme_overrides ?? settings.settings?.theme_overrides}
        />
      </Box>
    </TabStrip>
  )
}
