/*
 * Draws a simplified header from the current settings and lets the logo's width be dragged.
 * Settings and theme come in as props; a drag sends the new width out through `onLogoResize`, and
 * the logo is redrawn when that width returns as a prop. Sizes pass through the same ranges as the
 * fields, both when drawn and when dragged. The menu items are samples, not the site's own.
 */
import Box from '@mui/material/Box'
import { type PointerEvent, useRef } from 'react'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { useTexts } from '@/core/i18n/useTexts'
import { type Alignment, clampOrDefault, type HeaderSettings } from '@/public_site/shared/siteChrome'
import { headerRanges } from './chromeChoices'
import { previewColors } from './previewColors'
import type { ThemeTokens } from './themeTokens'

const SAMPLE_ITEMS = ['Home', 'Services', 'Pricing', 'Contact']
const TINT = 'color-mix(in srgb, currentColor 16%, transparent)'
/**
 * Measures the preview, not the window: the outer box is the size container. In a narrow panel on
 * a wide screen, logo and menu therefore stay stacked.
 */
const WIDE = '@container (min-width: 640px)'

/**
 * The sketch does not tell the "far" alignments from the plain ones; both go to the same edge.
 */
const justify: Record<Alignment, string> = {
  'far-left': 'flex-start',
  left: 'flex-start',
  center: 'center',
  right: 'flex-end',
  'far-right': 'flex-end',
}
const row = (alignment: Alignment) =>
  ({ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 0.75, justifyContent: justify[alignment] }) as const

/**
 * The lower bound serves as the default too, so a width or padding that cannot be used is drawn at
 * its minimum.
 */
function within(field: keyof typeof headerRanges, value: number) {
  const { min, max } = headerRanges[field]
  return clampOrDefault(value, min, max, min)
}

/**
 * Turns two settings into one place. A position other than "inline" is returned as it is, and the
 * caller draws a separate row for "above" and "below". Inline icons go beside the menu items by
 * alignment: "far-left" maps to `flex-start` and gives "before", "right" gives "after", and
 * "center" gives "centered".
 */
function socialPlace({ social_position: position, social_alignment: alignment }: HeaderSettings) {
  if (position !== 'inline') return position
  if (alignment === 'center') return 'centered'
  return justify[alignment] === 'flex-start' ? 'before' : 'after'
}

interface Props {
  header: HeaderSettings
  theme: ThemeTokens
  companySlug: string
  onLogoResize: (width: number) => void
}

/** A schematic header, whose logo is resized by dragging. The "Logo size" slider does the same by keyboard. */
export function HeaderPreview({ header, theme, companySlug, onLogoResize }: Props) {
  const texts = useTexts(brandingTexts).header
  const place = socialPlace(header)
  // Without a brand text the slug is made readable: "acme-dental_group" becomes "acme dental
  // group". A slug of separators alone trims to nothing and falls through to the sample.
  const brand = header.text || companySlug.replace(/[-_\s]+/g, ' ').trim() || 'Brand headline'
  const iconRow = (
    <Box sx={row(header.social_alignment)}>
      <SocialIcons />
    </Box>
  )

  // The fixed left-to-right direction keeps the handle on the logo's right edge, where moving
  // right means wider, also when the manager's language runs the other way.
  return (
    <Box
      role="img"
      dir="ltr"
      aria-label={texts.preview}
      style={previewColors('header', header, theme)}
      sx={{ containerType: 'inline-size', border: 1, borderColor: 'divider', borderRadius: '8px', fontSize: 12 }}
    >
      <Box
        style={{ paddingBlock: within('padding_y', header.padding_y), paddingInline: header.full_width ? 0 : 24 }}
        sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1, mx: 1 }}
      >
        {place === 'above' && iconRow}
        <Box sx={{ display: 'flex', flexDirection: 'column', gap: 1.5, [WIDE]: { flexDirection: 'row' } }}>
          <Box sx={{ ...row(header.logo_alignment), gap: 1.5, overflowWrap: 'anywhere', [WIDE]: { width: '30%' } }}>
            <LogoBox width={header.logo_width} onResize={onLogoResize} />
            {header.show_brand_text && <strong>{brand}</strong>}
          </Box>
          <Box sx={{ ...row(header.nav_alignment), flexGrow: 1 }}>
            {place === 'before' && <SocialIcons marginInlineEnd="12px" />}
            {SAMPLE_ITEMS.map((item) => (
              <Box key={item} sx={{ px: 1, py: 0.25, borderRadius: 999, background: TINT }}>
                {item}
              </Box>
            ))}
            {place === 'after' && <SocialIcons marginInlineStart="12px" />}
            {place === 'centered' && <SocialIcons marginInline="auto" />}
          </Box>
        </Box>
        {place === 'below' && iconRow}
      </Box>
    </Box>
  )
}

const SocialIcons = (margin: { marginInline?: string; marginInlineStart?: string; marginInlineEnd?: string }) => (
  <div style={{ display: 'flex', gap: 6, ...margin }}>
    {['first', 'second', 'third'].map((icon) => (
      <div key={icon} style={{ width: 22, height: 22, borderRadius: '50%', background: TINT }} />
    ))}
  </div>
)

function LogoBox({ width, onResize }: { width: number; onResize: (width: number) => void }) {
  const texts = useTexts(brandingTexts).header
  // Pointer position and width at the start of a drag. A ref suits them, since they are not drawn
  // and must outlast the renders that the drag causes.
  const start = useRef({ x: 0, width })

  function beginDrag(event: PointerEvent) {
    event.preventDefault()
    // Captured, the pointer reports to the handle wherever it goes, and lets go by itself.
    event.currentTarget.setPointerCapture(event.pointerId)
    start.current = { x: event.clientX, width }
  }

  function drag({ currentTarget, pointerId, clientX }: PointerEvent) {
    // Moves also arrive when the pointer merely hovers over the handle. Without capture there is
    // no drag, and they are ignored.
    if (!currentTarget.hasPointerCapture(pointerId)) return
    // Counted from the start of the drag, not from the last move, so rounding does not add up.
    // Started at x 300 with width 160, a pointer at 342.4 gives 202.4, rounded to 202 and then
    // kept in range.
    onResize(within('logo_width', Math.round(start.current.width + clientX - start.current.x)))
  }

  // `touchAction: 'none'` on the handle matters: without it a touch browser may take the gesture
  // for scrolling and cancel the pointer mid-drag.
  return (
    <Box
      style={{ width: within('logo_width', width) }}
      sx={{ position: 'relative', maxWidth: '100%', height: 46, borderRadius: '6px', background: TINT }}
    >
      <Box
        title={texts.resizeLogo}
        onPointerDown={beginDrag}
        onPointerMove={drag}
        sx={{
          position: 'absolute',
          top: 8,
          insetInlineEnd: -6,
          width: 10,
          height: 30,
          borderRadius: 999,
          background: 'currentColor',
          cursor: 'ew-resize',
          touchAction: 'none',
        }}
      />
    </Box>
  )
}
