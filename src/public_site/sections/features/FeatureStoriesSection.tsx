/*
 * Shows stories as a grid of cards between two rows of pills, the legend above and the metrics
 * below. readStory turns a stored record into a story or null, and without a single story the
 * whole section is left out, legend and metrics included. The `card` record is read twice, by
 * sectionColors for the colors and by storySizes for the measures, and both results go unchanged
 * to the cards.
 */
import Box from '@mui/material/Box'
import { parseRecords } from '../../kit/lists'
import { type TextAlign, textAlign } from '../../kit/textAlign'
import { panel } from '../parts/panel'
import { plainTexts } from '../parts/stored'
import { sectionColors } from './ownColors'
import { PanelHeader } from './PanelHeader'
import { PillRow } from './PillRow'
import { StoryCard } from './StoryCard'
import { readStory, storySizes, storySwatches } from './story'

interface Props {
  followSiteTheme?: unknown
  title?: unknown
  caption?: unknown
  legend?: unknown
  stories?: unknown
  metrics?: unknown
  titleAlign?: unknown
  legendAlign?: unknown
  card?: unknown
}

/**
 * Pills are flex items, which text-align doesn't move along the row, so the alignment is
 * translated to a justify-content value. 'right' becomes 'flex-end', and what is neither 'center'
 * nor 'right' starts at the left.
 */
const inRow = (alignment: TextAlign) =>
  alignment === 'center' ? 'center' : alignment === 'right' ? 'flex-end' : 'flex-start'

export function FeatureStoriesSection(props: Props) {
  // The null check also narrows the type, so StoryCard gets a Story without a cast.
  const stories = parseRecords(props.stories)
    .map(readStory)
    .filter((story) => story !== null)
  if (!stories.length) return null

  const colors = sectionColors(storySwatches, props.followSiteTheme, props.card)
  const sizes = storySizes(props.card)
  // Places the metrics row as well as the heading; the legend has an alignment of its own that is
  // centered by default.
  const alignment = textAlign(props.titleAlign)

  return (
    <Box sx={{ ...panel, background: colors.section }}>
      <Box sx={{ maxWidth: sizes.maxWidth, mx: 'auto', px: { xs: 2, md: 6, lg: 8 }, py: { xs: 8, md: 12 } }}>
        <PanelHeader
          title={props.title}
          caption={props.caption}
          align={alignment}
          titleColor={colors.title}
          captionColor={colors.caption}
        />
        <PillRow
          texts={plainTexts(props.legend)}
          justifyContent={inRow(textAlign(props.legendAlign, 'center'))}
          sx={{ columnGap: 1, rowGap: 1.2, mb: 3 }}
          pill={{
            px: 1.75,
            py: 0.65,
            background: colors.legend,
            color: colors.legendText,
            fontSize: 12,
            letterSpacing: '.18em',
            textTransform: 'uppercase',
          }}
        />
        <Box
          sx={{
            display: 'grid',
            gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: sizes.gridMd, lg: sizes.gridLg },
            gap: { xs: sizes.gapXs, md: sizes.gap },
          }}
        >
          {stories.map((story, index) => (
            <StoryCard key={index} story={story} colors={colors} sizes={sizes} />
          ))}
        </Box>
        <PillRow
          texts={plainTexts(props.metrics)}
          justifyContent={inRow(alignment)}
          sx={{ gap: 1.5, mt: 4 }}
          pill={{
            px: 1.75,
            py: 0.7,
            background: colors.metric,
            color: colors.metricText,
            border: '1px solid rgba(255,255,255,0.2)',
            fontSize: 13,
            letterSpacing: '.02em',
          }}
        />
      </Box>
    </Box>
  )
}
