import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import Paper from '@mui/material/Paper'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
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

const VIEWS = ['Rendered', 'JSON'].map((value) => ({ value, label: value }))

/** A whole template in its own palette, page by page or as JSON. */
export function TemplatePreview({ template }: { template: SiteTemplateDetail }) {
  const pages = templatePages(template)
  const [index, setIndex] = useState(() => homeIndex(pages))
  const [view, setView] = useState('Rendered')

  const content = (
    <Container maxWidth="lg" sx={{ py: 2 }}>
      {view === 'JSON' ? <CodeBlock>{JSON.stringify(template, null, 2)}</CodeBlock> : <Rendered page={pages[index]} />}
    </Container>
  )

  return (
    <PreviewScope slug="" overrides={templatePalette(template.theme_key)}>
      <Box sx={{ bgcolor: 'background.default' }}>
        <Row justify="between" sx={{ px: 2, py: 1, bgcolor: 'primary.main', color: 'primary.contrastText' }}>
          <Typography sx={{ fontWeight: 'fontWeightBold', color: 'inherit' }}>
            {template.name || template.key || 'Template'}
          </Typography>
          <Paper elevation={0}>
            <SegmentedControl label="View" value={view} onChange={setView} options={VIEWS} />
          </Paper>
        </Row>
        {pages.length > 0 ? (
          <TabStrip
            label="Pages"
            tabs={pages.map((page, place) => ({ key: String(place), label: pageTabLabel(page, place) }))}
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

function Rendered({ page }: { page?: SitePage }) {
  if (!page) return <Typography>No page selected.</Typography>
  return (
    <>
      <Heading variant="h5" gutterBottom>
        {pageName(page)}
      </Heading>
      <PageRenderer key={page.slug} sections={labPageSections(page)} {...pageFrame(page)} />
    </>
  )
}
