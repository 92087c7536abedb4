import Box from '@mui/material/Box'
import { memo, Suspense } from 'react'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { clampNumber } from '../kit/clampNumber'
import { HeadingTagsContext } from '../kit/headings'
import { PageStyleContext } from '../kit/PageStyleContext'
import { useSectionFrame } from '../kit/useSectionFrame'
import { pageScopeSx } from '../renderer/pageScopeSx'
import { sectionSettings, splitPage } from '../renderer/pageSections'
import { headingTags, titleSection } from '../renderer/pageTitle'
import { SectionBoundary } from '../renderer/SectionBoundary'
import { useReadyRenderers } from '../renderer/sectionCode'
import { sectionSx } from '../renderer/sectionSx'
import { useLinkedSection } from '../renderer/useLinkedSection'
import { InAppLinks } from './InAppLinks'
import { pageOverlay, pageStyleCssVars } from './pageStyle'
import type { SiteSection } from './siteRecords'

interface Props {
  sections?: readonly SiteSection[] | null
  /** "boxed", or "full" for sections from edge to edge. */
  layout?: string | null
  /** Stored pages carry it; the rhythm is the same for all of them. */
  sectionSpacing?: unknown
  /** Room beside the sections in px: a number, or one each for `xs`, `md` and `lg`. */
  defaultGutterX?: unknown
  /** Whether one of the sections names the page, as on the site itself. */
  hasPageTitle?: boolean
  /** The sections are taken out of a longer page: the last one keeps its own room below. */
  isExcerpt?: boolean
}

/** The body of a tenant's page: its sections in order, in the look that the page's style gives them. */
export const PageRenderer = memo(function PageRenderer(props: Props) {
  const { sections, layout, defaultGutterX, hasPageTitle, isExcerpt } = props
  const { style, drawn } = splitPage(sections)
  const renderers = useReadyRenderers(drawn)
  const { sectionBaseSx, frame } = useSectionFrame({ layout, defaultGutterX: defaultGutterX ?? style.gutterX })
  const overlay = pageOverlay(style)
  const pageTitle = hasPageTitle && titleSection(drawn)
  const isLoading = renderers.length < drawn.length
  useLinkedSection(isLoading)
  const roomBelow = clampNumber(Number(style.pageBottomSpacing) || 0, 0, 240)

  return (
    <InAppLinks>
      <PageStyleContext value={style}>
        <Box className="page-scope" aria-busy={isLoading} style={pageStyleCssVars(style)} sx={pageScopeSx(style)}>
          {overlay && (
            <Box
              aria-hidden
              style={{ background: overlay }}
              sx={{ position: 'absolute', inset: 0, pointerEvents: 'none' }}
            />
          )}
          <Box sx={{ position: 'relative', display: 'flex', flexDirection: 'column', gap: { xs: 2.5, md: 4 } }}>
            {renderers.map((Renderer, index) => {
              const section = drawn[index] as SiteSection
              const settings = sectionSettings(section, style)
              const isLast = !isExcerpt && index === drawn.length - 1
              return (
                <SectionBoundary key={section.id ?? index} section={section}>
                  <Box
                    component="section"
                    id={section.id}
                    sx={sectionSx(sectionBaseSx, section, style, isLast ? roomBelow : undefined)}
                  >
                    {frame(
                      <HeadingTagsContext value={headingTags(section, section === pageTitle)}>
                        <Suspense>
                          <Renderer {...settings} />
                        </Suspense>
                      </HeadingTagsContext>,
                      settings,
                    )}
                  </Box>
                </SectionBoundary>
              )
            })}
            {/* What follows the page stays out of sight until all of it is there, so that it never moves. */}
            {isLoading && <Box sx={{ minHeight: '100vh' }}>{renderers.length === 0 && <LoadingPage />}</Box>}
          </Box>
        </Box>
      </PageStyleContext>
    </InAppLinks>
  )
})
