/*
 * Lays out one vendor comparison from its data, from the overview table to an optional quote. The
 * overview, differentiators and fit guide appear on each page, and the other sections only where
 * the comparison has them. The kind of page changes two headings and nothing else here, so both
 * kinds show the same facts.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { alpha } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { CardGrid } from '../shared/blocks/CardGrid'
import { brandColor } from '../shared/blocks/looks'
import { CardSurface, MarketingCard } from '../shared/blocks/MarketingCard'
import { BodyText, Eyebrow } from '../shared/blocks/SectionHeader'
import { Paragraphs, TitledSection } from '../shared/TitledSection'
import { ComparisonTable } from './ComparisonTable'
import type { ComparisonPageType } from './comparedVendors'
import { variants } from './comparisonFraming'
import type { VendorComparison } from './vendorComparison'

/** The tables, differentiators, fit guide and quote of a comparison. */
export function ComparisonBody({
  comparison,
  pageType,
}: {
  /**
   * Titles of differentiators and scenarios of the fit matrix serve as React keys, so each must be
   * unique within its list.
   */
  comparison: VendorComparison
  /**
   * Looks up the headings above the differentiators and the fit guide in variants.
   */
  pageType: ComparisonPageType
}) {
  // The last five of these, except summaryTable's neighbour differentiators, may be absent, and a
  // section's heading is dropped together with its content.
  const { differentiators, bridgeSection, summaryTable, complianceSafeguards, featureGrid, testimonial } = comparison
  return (
    <>
      <ComparisonTable {...comparison.executiveOverview} />
      <TitledSection title={variants[pageType].differentiatorsHeading}>
        <CardGrid columns={{ md: 2 }}>
          {differentiators.map(({ title, body }) => (
            <MarketingCard key={title} title={title} body={body} />
          ))}
        </CardGrid>
      </TitledSection>
      {bridgeSection && (
        <TitledSection title={bridgeSection.title}>
          <Paragraphs texts={bridgeSection.paragraphs} />
        </TitledSection>
      )}
      {summaryTable && <ComparisonTable {...summaryTable} />}
      {complianceSafeguards && (
        <TitledSection title="Compliance & HR safeguards">
          <ComparisonTable {...complianceSafeguards} />
        </TitledSection>
      )}
      {featureGrid && (
        <TitledSection title="At-a-glance feature comparison">
          <ComparisonTable {...featureGrid} />
        </TitledSection>
      )}
      <TitledSection title={variants[pageType].fitHeading}>
        <FitGuide rows={comparison.fitMatrix} />
      </TitledSection>
      {testimonial && (
        <CardSurface sx={{ bgcolor: (theme) => alpha(brandColor(theme), 0.08) }}>
          <Eyebrow>Real-world perspective</Eyebrow>
          <Typography variant="subtitle1" component="blockquote">
            “{testimonial.quote}”
          </Typography>
          <BodyText small>— {testimonial.attribution}</BodyText>
        </CardSurface>
      )}
    </>
  )
}

/**
 * The recommendation is set into "Choose ….", so it should read on from that verb and bring no
 * full stop of its own. Though declared below its user, this constant is ready in time, since it
 * is read at rendering and not while the module loads.
 */
const FitGuide = ({ rows }: { rows: VendorComparison['fitMatrix'] }) => (
  <CardSurface>
    <Stack divider={<Divider />} sx={{ gap: 2 }}>
      {rows.map(({ scenario, recommendation }) => (
        <div key={scenario}>
          <Eyebrow>If you are…</Eyebrow>
          <Typography sx={{ fontWeight: 600 }}>{scenario}</Typography>
          <BodyText small>Choose {recommendation}.</BodyText>
        </div>
      ))}
    </Stack>
  </CardSurface>
)
