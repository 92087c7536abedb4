/*
 * Lays out any kind of entry as wrapped tiles and, when the settings enable it, opens an entry in
 * a lightbox. Callers supply the drawing functions, while tileLook and lightboxRules turn raw
 * settings into sizes and rules. The index in open links the two halves: a tile's button sets it,
 * and the Lightbox reads it and changes it through onChange. Entries should arrive already
 * filtered, because indexes, names and the lightbox count all refer to this list.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { type ReactNode, useState } from 'react'
import { Lightbox } from '../../kit/Lightbox'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { SectionHeader } from '../parts/SectionHeader'
import { lightboxRules, type MediaGridSettings, tileLook } from './mediaTiles'

export interface MediaSectionSettings extends MediaGridSettings {
  title?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
}

interface Props<Entry> {
  settings: MediaSectionSettings
  /**
   * Tiles are keyed by index, so their order is their identity between renders.
   */
  entries: Entry[]
  /** The picture or video in its tile, whose shape may be given as width divided by height. */
  drawTile: (entry: Entry, ratio: number | undefined, opensLarge: boolean) => ReactNode
  /**
   * Drawn beside the button and not inside it, so a caption may hold links of its own.
   */
  drawCaption?: (entry: Entry) => ReactNode
  /**
   * Called with the entry at the open index, or with the first one while nothing is open.
   */
  drawLarge: (entry: Entry) => ReactNode
  /** What the button that shows an entry large is called. */
  nameOf: (entry: Entry, position: number) => string
  /**
   * Placed between the tiles and the lightbox, such as a button below the grid.
   */
  children?: ReactNode
}

/** Tiles in rows, each of which opens large when the owner wants that. */
export function MediaGrid<Entry>({ settings, entries, nameOf, children, ...draw }: Props<Entry>) {
  // Null means closed; 0 is the first entry, so test for null and not for truthiness.
  const [open, setOpen] = useState<number | null>(null)
  const { gap, width, ratio, borderRadius, border, isLifted } = tileLook(settings)
  const { isEnabled, ...rules } = lightboxRules(settings)
  // Undefined for an empty list, in which case drawLarge is not called.
  const shown = entries[open ?? 0]

  // The gap is published as a CSS variable because the tile widths from tileLook subtract the same
  // value. In a clickable tile the button is static, so its stretched ::after is placed against
  // the relative outer box and covers the whole tile; giving the button a position would shrink
  // the clickable area to the media.
  return (
    <SectionContainer maxWidth={settings.maxWidth}>
      <SectionHeader title={settings.title} align={textAlign(settings.titleAlign)} />
      <Box
        sx={{
          '--tile-gap': gap,
          display: 'flex',
          flexWrap: 'wrap',
          justifyContent: 'center',
          gap: 'var(--tile-gap)',
        }}
      >
        {entries.map((entry, index) => {
          // The last argument tells the drawing function that a button will surround the media, so
          // it can leave out controls of its own.
          const media = draw.drawTile(entry, ratio, isEnabled)
          return (
            <Box
              key={index}
              sx={{
                position: 'relative',
                flexBasis: width,
                maxWidth: width,
                borderRadius,
                border,
                overflow: 'hidden',
                boxShadow: '0 8px 24px rgba(15,23,42,0.12)',
                transition: 'transform 0.2s, box-shadow 0.2s',
                '&:hover': isLifted
                  ? { transform: 'translateY(-4px)', boxShadow: '0 16px 32px rgba(15,23,42,0.18)' }
                  : {},
                '&:has(:focus-visible)': { outline: '2px solid currentColor', outlineOffset: 2 },
              }}
            >
              {isEnabled ? (
                <ButtonBase
                  aria-label={nameOf(entry, index + 1)}
                  onClick={() => setOpen(index)}
                  // The whole tile answers, also its caption.
                  sx={{
                    position: 'static',
                    display: 'block',
                    width: '100%',
                    '&::after': { content: '""', position: 'absolute', inset: 0 },
                  }}
                >
                  {media}
                </ButtonBase>
              ) : (
                media
              )}
              {draw.drawCaption?.(entry)}
            </Box>
          )
        })}
      </Box>
      {children}
      <Lightbox index={open} count={entries.length} onChange={setOpen} {...rules}>
        {shown && draw.drawLarge(shown)}
      </Lightbox>
    </SectionContainer>
  )
}
