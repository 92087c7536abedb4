import Box from '@mui/material/Box'
import { type Palette, useTheme } from '@mui/material/styles'
import { resolveCssVar, writableCssVars } from '@/public_site/shared/cssVars'
import { menuButtonSx } from '@/public_site/shared/menuButtonSx'
import { type NavStyle, navStyleCssVars } from '@/public_site/shared/navStyle'
import { colorOver, readableColor } from '@/public_site/shared/siteColors'

const SAMPLE_LABELS = ['Home', 'Services', 'Reviews']
const ACTIVE_LABEL = 'Services'

const TINT = 'rgba(148,163,184,0.08)'

/** A nav style may refer to the site's colors; in the editor the back office's stand in for them. */
export const standInSiteVars = ({ primary, text }: Palette) => ({
  '--korv-primary': primary.main,
  '--korv-text': text.primary,
})

interface Props {
  tokens: NavStyle
  highlightActive?: boolean
  /** Small enough for a preset's card. */
  isMiniature?: boolean
}

/** A picture of the menu as the site's header draws it: its buttons answer the pointer, and lead nowhere. */
export function NavStylePreview({ tokens, highlightActive = true, isMiniature }: Props) {
  const { palette } = useTheme()
  const vars = writableCssVars({ ...navStyleCssVars(tokens), ...standInSiteVars(palette) })
  // The industry presets are made for light sites, whatever palette the back office has.
  const paper = isMiniature ? '#ffffff' : colorOver(palette.background.paper, palette.background.default)
  const ground = tokens.variant === 'underline' ? paper : colorOver(TINT, paper)
  const buttonSx = menuButtonSx(tokens, ground, vars)
  const brandColor = resolveCssVar('var(--nav-btn-text, var(--korv-text))', vars)

  return (
    <Box
      aria-hidden
      dir="ltr"
      style={{ ...vars, textAlign: 'left' }}
      sx={{
        zoom: isMiniature ? 0.55 : 1,
        p: 1.5,
        overflow: 'hidden',
        border: 1,
        borderColor: 'divider',
        borderRadius: '8px',
        bgcolor: ground,
      }}
    >
      <Box
        sx={{
          mb: 1,
          color: readableColor(brandColor, ground),
          fontWeight: tokens.font_weight,
          textTransform: tokens.text_transform,
          fontFamily: 'var(--nav-brand-font-family, inherit)',
          fontSize: 'var(--nav-brand-font-size, 20px)',
          lineHeight: 1.2,
        }}
      >
        Brand / Company
      </Box>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: `${tokens.item_spacing}px`, fontSize: 13 }}>
        {SAMPLE_LABELS.map((label) => (
          <Box key={label} sx={buttonSx(highlightActive && label === ACTIVE_LABEL)}>
            {label}
          </Box>
        ))}
      </Box>
    </Box>
  )
}
