/*
 * Shows where the company works: an introduction with a note on payroll coverage, then one grid
 * that holds office cards followed by figures. The texts supply the cards, while the note is fixed
 * and the head office's city comes from the shared company details.
 */
import Public from '@mui/icons-material/Public'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { aboutPageTexts } from '@/core/i18n/resources/en/landing.aboutPage'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { CardGrid } from '../shared/blocks/CardGrid'
import { IconTile } from '../shared/blocks/IconTile'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import { headquartersAddress } from '../shared/companyDetails'

/**
 * Kept in English whatever the page's language, which is why it is rendered in a span with
 * lang="en": a screen reader can then pronounce it properly.
 */
const COVERAGE_NOTE =
  'Our payroll covers Canada outside Québec and the United States, federally and in the supported states. Further regions follow the public roadmap in the docs.'

export function GlobalOperations() {
  const { example, globalPresence } = useTexts(aboutPageTexts)
  const { title, intro, offices, stats } = globalPresence
  // Put on the office cards and the figures alike, to mark them as examples; the introduction
  // above has no such tag.
  const madeUp = <Tag>{example}</Tag>
  // An office's key is its heading before the city is filled in, so the raw headings must differ.
  // Offices and stats are separate arrays, so a key may occur in both without a clash.
  return (
    <MarketingSection tone="tinted">
      <SectionHeader eyebrow={title} />
      <Stack sx={{ gap: 3 }}>
        <MarketingCard centered>
          <IconTile round size={72}>
            <Public fontSize="large" />
          </IconTile>
          <SectionHeader title={intro} subtitle={<span lang="en">{COVERAGE_NOTE}</span>} small />
        </MarketingCard>
        <CardGrid columns={{ md: 3 }}>
          {offices.map(({ heading, body }) => (
            <MarketingCard
              key={heading}
              lead={madeUp}
              title={fill(heading, { city: headquartersAddress.addressLocality })}
              body={body}
              centered
            />
          ))}
          {stats.map(({ label, value }) => (
            <MarketingCard key={label} lead={madeUp} centered>
              <Typography variant="h3" component="p" color="primary">
                {value}
              </Typography>
              <BodyText small>{label}</BodyText>
            </MarketingCard>
          ))}
        </CardGrid>
      </Stack>
    </MarketingSection>
  )
}
