/*
 * Renders questions with their answers, either always open or as native disclosures. `FaqSection`
 * puts a header above and passes its entries on to `FaqList`, which can also stand alone inside
 * other content. Open and closed is kept by the browser in the `details` element, so no React
 * state is involved.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { styled } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { hairline, MOTION_ALLOWED } from './looks'
import { MarketingSection } from './MarketingSection'
import { BodyText, SectionHeader } from './SectionHeader'
import type { FaqEntry } from './structuredData'

/**
 * The `& + &` margin applies only between neighbors, so the first entry adds no room above itself,
 * while the line below is drawn under the last one too.
 */
const OpenEntry = styled('div')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(1),
  paddingBottom: theme.spacing(2.5),
  borderBottom: hairline(theme),
  '& + &': { marginTop: theme.spacing(2.5) },
}))

/** The browser's own disclosure: it opens without script, and the browser's search finds what it holds. */
const FoldedEntry = styled('details')(({ theme }) => ({
  border: hairline(theme),
  borderRadius: 14,
  backgroundColor: theme.palette.background.paper,
  '& + &': { marginTop: theme.spacing(1.5) },
  '& > summary': {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing(2),
    padding: theme.spacing(2, 2.5),
    borderRadius: 14,
    cursor: 'pointer',
    listStyle: 'none',
    '&::-webkit-details-marker': { display: 'none' },
    '&:focus-visible': { outline: `2px solid ${theme.palette.primary.text}` },
  },
  '& > p': { padding: theme.spacing(0, 2.5, 2.5) },
  '&[open] > summary svg': { transform: 'rotate(180deg)' },
  [MOTION_ALLOWED]: { '& > summary svg': { transition: 'transform 0.2s' } },
}))

interface ListProps {
  entries: readonly FaqEntry[]
  /** Accordions, all closed at first and each opened by itself, in place of answers that are always shown. */
  collapsible?: boolean
  /**
   * Changes only the heading element; the size and weight are fixed in `heading`, so the looks
   * stay the same at each level.
   */
  level?: 'h2' | 'h3' | 'h4'
}

/**
 * The question serves as the React key, so it must be unique within `entries`. Switching
 * `collapsible` swaps the element type, which remounts the entries and closes any that were open.
 */
export function FaqList({ entries, collapsible, level = 'h3' }: ListProps) {
  const heading = (question: string) => (
    <Typography component={level} sx={{ fontSize: '1.0625rem', fontWeight: 700, lineHeight: 1.4 }}>
      {question}
    </Typography>
  )
  return (
    <div>
      {entries.map(({ question, answer }) =>
        collapsible ? (
          <FoldedEntry key={question}>
            <summary>
              {heading(question)}
              <ExpandMore />
            </summary>
            <BodyText>{answer}</BodyText>
          </FoldedEntry>
        ) : (
          <OpenEntry key={question}>
            {heading(question)}
            <BodyText>{answer}</BodyText>
          </OpenEntry>
        ),
      )}
    </div>
  )
}

interface SectionProps {
  eyebrow?: string
  title?: string
  intro?: string
  entries?: readonly FaqEntry[]
  collapsible?: boolean
}

/** The questions under their heading in a narrow column; nothing without entries. */
export function FaqSection({ eyebrow, title, intro, entries, collapsible }: SectionProps) {
  // Covers both a missing and an empty list, so no heading is left without questions. Further
  // down, questions are `h3` under a title and move up to `h2` when there is none.
  if (!entries?.length) return null
  return (
    <MarketingSection narrow>
      <SectionHeader eyebrow={eyebrow} title={title} subtitle={intro} />
      <FaqList entries={entries} collapsible={collapsible} level={title ? 'h3' : 'h2'} />
    </MarketingSection>
  )
}
