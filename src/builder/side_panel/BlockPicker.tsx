/*
 * Shows a grid of the blocks in the library, each with a button that adds it to the page and,
 * where a picture exists, a thumbnail that opens it larger. Adding goes through the shared builder
 * state and then moves the canvas to the new section. The only state held here is which block is
 * being previewed.
 */
import Add from '@mui/icons-material/Add'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import ButtonBase from '@mui/material/ButtonBase'
import { memo, useState } from 'react'
import { sectionTexts } from '@/core/i18n/resources/en/manager.visualBuilder.sections'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { scrollToCanvasSection } from '../canvas/canvasScrolling'
import { type LibraryBlockKey, libraryBlockKeys } from '../library/blockLibrary'
import { blockPreviewImages } from '../library/blockPreviews'
import { appendLibraryBlock } from '../operations/editing'
import { useBuilder } from '../state/useBuilder'

const picture = { display: 'block', width: '100%', border: 1, borderColor: 'divider', borderRadius: '8px' }
/**
 * Crops the picture to one fixed ratio, so that thumbnails line up whatever their height. The crop
 * keeps the top edge, while the dialog uses `picture` and shows the whole image.
 */
const thumbnail = { ...picture, aspectRatio: '104 / 68', objectFit: 'cover', objectPosition: 'top' }
const tile = { display: 'flex', flexDirection: 'column', justifyContent: 'flex-end', gap: 0.5 }

/** The blocks that can be added to a page, most of them with a picture. */
export const BlockPicker = memo(function BlockPicker() {
  const builder = useBuilder()
  // Two texts are named differently from their blocks, `carousel` for `galleryCarousel` and
  // `services` for `serviceGrid`, and are renamed below. The `Record` type demands a label for
  // each library key, so a block added without one fails to compile.
  const { carousel, services, ...labelsByKey } = useTexts(sectionTexts).add
  const labels: Record<LibraryBlockKey, string> = { ...labelsByKey, galleryCarousel: carousel, serviceGrid: services }
  const texts = useTexts(builderTexts).sections
  // Serves as the alternative text of both the thumbnail and the large picture. The thumbnail's
  // button has no other text, so this is also its accessible name.
  const previewOf = (key: LibraryBlockKey) => fill(texts.preview, { block: labels[key] })
  // Holds a key rather than a flag, so one dialog serves all blocks; null keeps it closed.
  const [previewed, setPreviewed] = useState<LibraryBlockKey | null>(null)
  // The block is appended first, as the inner call, and its result tells the canvas where to
  // scroll.
  const add = (key: LibraryBlockKey) => scrollToCanvasSection(builder, appendLibraryBlock(builder, key))

  return (
    <AutoGrid min={140} keepEmpty sx={{ gap: 1.5 }}>
      {libraryBlockKeys.map((key) => (
        <Box key={key} sx={tile}>
          {blockPreviewImages[key] && (
            <ButtonBase focusRipple onClick={() => setPreviewed(key)} sx={{ borderRadius: '8px' }}>
              <Box component="img" src={blockPreviewImages[key]} alt={previewOf(key)} loading="lazy" sx={thumbnail} />
            </ButtonBase>
          )}
          <Button
            size="small"
            variant="outlined"
            startIcon={<Add />}
            onClick={() => add(key)}
            sx={{ flex: 1, justifyContent: 'start', textAlign: 'start', lineHeight: 1.25 }}
          >
            {labels[key]}
          </Button>
        </Box>
      ))}
      {previewed && (
        <DetailDialog title={labels[previewed]} maxWidth="md" onClose={() => setPreviewed(null)}>
          <Box component="img" src={blockPreviewImages[previewed]} alt={previewOf(previewed)} sx={picture} />
        </DetailDialog>
      )}
    </AutoGrid>
  )
})
