/*
 * Draws small sketches of a theme preset and of a starter pack from the colors in the preset data.
 * The pack preview resolves its parts, reuses the theme sketch and adds a second one with header,
 * labels and footer. Missing colors fall through a chain of related colors to a fixed one, so a
 * sparse preset still gives a full picture.
 */
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import { memo } from 'react'
import { type StarterPack, starterPackParts, type ThemePreset } from '@/builder/shared/presets'
import { presetTexts } from '@/core/i18n/resources/en/manager.visualBuilder.presets'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Bar, LogoBar, MenuBars, Sketch, Strip } from '../style_parts/sketch'

/**
 * Memoized by the identity of `preset`, so edits elsewhere in the panel need not redraw it. A
 * preset built anew at each render would defeat this.
 */
export const ThemePresetPreview = memo(function ThemePresetPreview({ preset }: { preset: ThemePreset }) {
  const { pageStyle, header, footer, accent } = preset
  // The page color also stands in below for a header, footer or secondary background that the
  // preset leaves out.
  const page = pageStyle.backgroundColor || '#ffffff'
  const text = pageStyle.headingColor || '#111827'
  // `||` and not `??`, so an empty string moves on to the next color too: button, then link, then
  // accent, then a fixed blue.
  const button = pageStyle.btnBg || pageStyle.linkColor || accent || '#2563eb'

  return (
    <Sketch background={page}>
      <Strip height={18} background={header.bg || page} color={text}>
        <LogoBar />
        <MenuBars />
      </Strip>
      <Stack spacing="5px" style={{ background: pageStyle.secondaryBackground || page, color: text, padding: 8 }}>
        <Bar width="66%" height={6} opacity={0.85} />
        <Bar width="88%" opacity={0.35} />
        <Bar width={38} height={11} background={button} borderRadius="var(--page-btn-radius, 10px)" />
      </Stack>
      <Strip height={9} background={footer.bg || page} />
    </Sketch>
  )
})

/**
 * Lets a long label wrap inside the narrow sketch: the height must be free as well, or the second
 * line would not fit in the chip.
 */
const chipSx = {
  height: 'auto',
  fontSize: 9.5,
  color: 'inherit',
  '& .MuiChip-label': { px: 0.5, whiteSpace: 'normal' },
}

/**
 * A pack refers to its theme, header mode and button style, and `starterPackParts` supplies them.
 * The last two are optional here, and each just loses its chip when absent.
 */
export const StarterPackPreview = memo(function StarterPackPreview({ pack }: { pack: StarterPack }) {
  const texts = useTexts(presetTexts)
  const { theme, headerMode, buttonStyle } = starterPackParts(pack)
  // Without a theme there are no colors to draw. The return has to stay below `useTexts`, since
  // hooks must run in the same order at each render.
  if (!theme) return null
  const { pageStyle, header, footer, navStyle, accent } = theme
  // The header's own text color wins here, unlike in the theme sketch, which starts from the
  // heading color. It colors both the header strip and the body under it.
  const text = header.text_color || pageStyle.headingColor || '#111827'

  return (
    <Stack spacing={0.75}>
      <ThemePresetPreview preset={theme} />
      <Sketch background="#ffffff">
        <Strip height={18} background={header.bg || pageStyle.backgroundColor || '#ffffff'} color={text}>
          <LogoBar />
          <Bar
            width={28}
            height={9}
            background={pageStyle.btnBg || navStyle.bg || accent || '#6366f1'}
            color={pageStyle.btnColor || navStyle.text || '#ffffff'}
          />
        </Strip>
        <Stack
          spacing={0.5}
          style={{ background: pageStyle.backgroundColor || '#fff', color: text }}
          sx={{ p: 0.5, alignItems: 'flex-start' }}
        >
          {headerMode && (
            <Chip dir="auto" variant="outlined" label={fill(texts.header, { name: headerMode.label })} sx={chipSx} />
          )}
          {buttonStyle && (
            <Chip dir="auto" variant="outlined" label={fill(texts.button, { name: buttonStyle.label })} sx={chipSx} />
          )}
        </Stack>
        <Strip
          height={14}
          background={footer.bg || pageStyle.backgroundColor || '#111827'}
          color={footer.text_color || pageStyle.btnColor || '#ffffff'}
        >
          <LogoBar />
          <MenuBars />
        </Strip>
      </Sketch>
    </Stack>
  )
})
