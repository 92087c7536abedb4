/*
 * Lays out one list entry as a tile, its texts, its controls and a line for a failure. It knows
 * nothing of assignments or resources: the caller passes chips and buttons as nodes, and the
 * latest action, whose error is shown. An asset decides what the tile says, and plainTile steps in
 * when there is none.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import type { ComponentProps, ReactNode } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { documentKindOf, isDocument, type TrainingAsset } from '../content/asset'
import { ChipRow } from '../content/ChipRow'
import { MediaTile } from '../content/MediaTile'
import { detectVideoProvider } from '../content/videoLinks'
import { clampedTo } from '../shorten'
import { ACTION_FAILURE } from './myTrainingApi'

interface Props {
  title: string | undefined
  description: string
  asset: TrainingAsset | null | undefined
  /** The tile of content that has no asset. */
  plainTile: { icon: ReactNode; label: string }
  tileCaption?: string
  chips: ReactNode
  /** The latest thing done with it, whose failure stands here. */
  latest: ComponentProps<typeof FailureAlert>['of']
  /** Its status and buttons. */
  children: ReactNode
}

/**
 * A document is labelled by its kind in capitals, so a kind of "pdf" reads "PDF". Anything else
 * takes the name of the provider found in its link, or "Video" when none is recognised.
 */
const tileLabel = (asset: TrainingAsset, title: string | undefined) =>
  isDocument(asset)
    ? documentKindOf(asset, { title }).toUpperCase()
    : detectVideoProvider(asset.external_url) || 'Video'

/** A training item or a learning resource: its tile, its texts and what can be done with it. */
export const ContentRow = ({ title, description, asset, plainTile, tileCaption, chips, latest, children }: Props) => (
  <Box component="li" aria-label={title} sx={rowSx}>
    <MediaTile
      {...(asset ? { asset, label: tileLabel(asset, title) } : plainTile)}
      caption={tileCaption}
      sx={{ height: 92, borderRadius: 1 }}
    />
    <Stack spacing={0.75}>
      <Heading variant="subtitle1" title={title} sx={clampedTo(2)}>
        {title}
      </Heading>
      <ChipRow>{chips}</ChipRow>
      {description && <Muted sx={clampedTo(2)}>{description}</Muted>}
    </Stack>
    <Stack spacing={0.75} sx={actionsSx}>
      {children}
    </Stack>
    <FailureAlert of={latest} fallback={ACTION_FAILURE} />
  </Box>
)

/**
 * Below md there are two columns, for tile and texts; from md a third of 340px holds the buttons.
 * The alert is a direct child and gets its full width through this selector.
 */
const rowSx = {
  display: 'grid',
  gap: 1.5,
  columnGap: { md: 2 },
  gridTemplateColumns: { xs: '104px minmax(0, 1fr)', md: '148px minmax(0, 1fr) 340px' },
  '& > .MuiAlert-root': { gridColumn: '1 / -1' },
}

/**
 * With only two columns the buttons would fall into the 104px one under the tile, so there they
 * span the whole row.
 */
const actionsSx = {
  gridColumn: { xs: '1 / -1', md: 'auto' },
  alignItems: { xs: 'start', md: 'end' },
  justifyContent: 'center',
  textAlign: { md: 'end' },
}
