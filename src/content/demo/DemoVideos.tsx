/*
 * Shows the demo videos in a grid, each with a heading, an optional description and the browser's
 * own player. The list comes from the settings already filtered to entries with an address, so
 * each player has a source. Position alone decides the look: the first entry gets the larger
 * heading and the full row.
 */
import PlayCircleOutlined from '@mui/icons-material/PlayCircleOutlined'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { cardTitleLook } from '@/marketing/shared/blocks/looks'
import { CardSurface } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { demoSettings } from './demoSettings'

/**
 * `minmax(0, 1fr)` lets a column shrink below the natural width of its video. The first child
 * spans from the first grid line to the last, so the others pair up beneath it.
 */
const grid = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
  gap: 4,
  '& > :first-of-type': { gridColumn: '1 / -1' },
}

/**
 * The fixed ratio reserves the height before the video's metadata arrives, so the page does not
 * jump. `mt: 'auto'` pushes the player to the bottom, which lines up players in one row when their
 * descriptions differ in length.
 */
const frame = { width: '100%', aspectRatio: '16 / 9', mt: 'auto', borderRadius: 2, bgcolor: 'action.hover' }

/** The main walkthrough at full width, above the short ones. */
export const DemoVideos = () => (
  <CardSurface>
    <Box sx={grid}>
      {demoSettings.videos.map(({ heading, description, src }, index) => (
        <Stack key={heading} sx={{ gap: 1.5 }}>
          <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
            <PlayCircleOutlined color="primary" />
            <Typography
              component={index ? 'h3' : 'h2'}
              sx={{ ...cardTitleLook, fontSize: index ? '1.0625rem' : '1.5rem' }}
            >
              {heading}
            </Typography>
          </Stack>
          {description && <BodyText small>{description}</BodyText>}
          <Box component="video" src={src} controls preload="metadata" aria-label={heading} sx={frame}>
            Your browser does not support the video tag.
          </Box>
        </Stack>
      ))}
    </Box>
  </CardSurface>
)
