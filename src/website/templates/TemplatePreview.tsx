/*
 * Renders a template like a small site: a bar with its name and a switch of view, then a tab for
 * each page. The page index and the view are separate state, so moving to another tab keeps the
 * view. The JSON view prints the whole template, whichever page is chosen. A template without
 * pages gets no tabs, but the same content directly under the bar.
 */
import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import Paper from '@mui/material/Paper'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { type WebsiteToolTexts, websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { PageRenderer } from '@/public_site/shared/PageRenderer'
import { PreviewScope } from '@/public_site/shared/PreviewScope'
import { labPageSections } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'
import { pageName, pageTabLabel } from '../pages/sitePagesQuery'
import type { SiteTemplateDetail } from '../shared/websiteRecords'
import { homeIndex, templatePages } from './siteTemplates'
import { pageFrame, templatePalette } from './templateLook'

/** A whole template in its own palette, page by page or as JSON. */
export function TemplatePreview({ template }: { template: SiteTemplateDetail }) {
  const { templates, pages: names } = useTexts(websiteToolTexts)
  const texts = templates.detail
  const pages = templatePages(template)
  // The initializer runs at mount only, so the preview opens on the home page and later renders
  // keep the tab that the user chose.
  const [index, setIndex] = useState(() => homeIndex(pages))
  const [view, setView] = useState<'rendered' | 'json'>('rendered')

  // Built once and placed either inside the tabs or alone. With no pages, `pages[index]` is
  // undefined for whatever index, so the rendered view shows its empty text while the JSON can
  // still be read.
  const content = (
    <Container maxWidth="lg" sx={{ py: 2 }}>
      {view === 'json' && <CodeBlock>{JSON.stringify(template, null, 2)}</CodeBlock>}
      {view === 'rendered' && <Rendered page={pages[index]} names={names} emptyText={texts.noPage} />}
    </Container>
  )

  // The scope goes around the bar as well as the page, so that `primary.main` and the other
  // colours of the bar are looked up inside it.
  return (
    <PreviewScope slug="" overrides={templatePalette(template.theme_key)}>
      <Box sx={{ bgcolor: 'background.default' }}>
        <Row justify="between" sx={{ px: 2, py: 1, bgcolor: 'primary.main', color: 'primary.contrastText' }}>
          <Typography sx={{ fontWeight: 'fontWeightBold', color: 'inherit' }}>
            {template.name || template.key || texts.unnamed}
          </Typography>
          <Paper elevation={0}>
            <SegmentedControl
              label={texts.view}
              value={view}
              onChange={setView}
              options={[
                { value: 'rendered', label: texts.rendered },
                { value: 'json', label: 'JSON' },
              ]}
            />
          </Paper>
        </Row>
        {pages.length > 0 ? (
          <TabStrip
            label={texts.pages}
            tabs={pages.map((page, place) => ({ key: String(place), label: pageTabLabel(page, place, names) }))}
            value={String(index)}
            onChange={(key) => setIndex(Number(key))}
          >
            {content}
          </TabStrip>
        ) : (
          content
        )}
      </Box>
    </PreviewScope>
  )
}

/**
 * `page` is optional because it comes from an index into a list that may be empty.
 */
interface RenderedProps {
  page?: SitePage
  names: WebsiteToolTexts['pages']
  emptyText: string
}

function Rendered({ page, names, emptyText }: RenderedProps) {
  if (!page) return <Typography>{emptyText}</Typography>
  // The slug as key mounts a new renderer for another page, so that state inside the sections of
  // the last page is not carried over.
  return (
    <>
      <Heading variant="h5" gutterBottom>
        {pageName(page, names)}
      </Heading>
      <PageRenderer key={page.slug} sections={labPageSections(page)} {...pageFrame(page)} />
    </>
  )
}
