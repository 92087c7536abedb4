/*
 * Lays out the logos in a responsive grid, one cell for each item of the list it is given. A cell
 * shows the picture when safeMediaUrl yields an address and falls back to words when it does not,
 * with an optional label line below either of them. Nothing is held between renders, so the result
 * follows from the props alone.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { CoverPicture } from '../../kit/CoverPicture'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, capitals, headingColor } from '../parts/pageLook'
import type { LogosProps } from './logoCloudSettings'

/** The plain wall of logos. */
export function LogoGrid({ logos, settings: { showLabels, monochrome }, followsSiteTheme }: LogosProps) {
  // Two, three or six equal columns by screen width, so seven logos on a wide screen make a row of
  // six and a row of one.
  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: { xs: 'repeat(2, 1fr)', sm: 'repeat(3, 1fr)', md: 'repeat(6, 1fr)' },
        gap: { xs: 3, md: 4 },
        alignItems: 'center',
        justifyItems: 'center',
      }}
    >
      {logos.map(({ src, label, caption }, index) => {
        // A falsy address selects the wording branch below, so no empty image is drawn.
        const picture = safeMediaUrl(src)
        // The label wins over the caption, and with neither the cell stays but is blank.
        const words = String(label || caption || '')
        // The zero minimum width and the free wrapping keep a long unbroken name from pushing its
        // column wider than the others.
        return (
          <Box
            key={index}
            sx={{
              width: '100%',
              minWidth: 0,
              textAlign: 'center',
              overflowWrap: 'anywhere',
              opacity: 0.9,
              transition: 'opacity 0.2s',
              '&:hover': { opacity: 1 },
            }}
          >
            {picture ? (
              <CoverPicture
                src={picture}
                alt={htmlToPlainText(label)}
                sx={{
                  height: 36,
                  objectFit: 'contain',
                  filter: monochrome ? 'grayscale(1)' : undefined,
                }}
              />
            ) : (
              <Typography sx={{ ...capitals, fontWeight: 700, color: followsSiteTheme ? headingColor : undefined }}>
                {words}
              </Typography>
            )}
            {Boolean(showLabels && label) && (
              <Typography
                variant="caption"
                component="p"
                sx={{ mt: 1, color: followsSiteTheme ? bodyColor : undefined }}
              >
                {String(label)}
              </Typography>
            )}
          </Box>
        )
      })}
    </Box>
  )
}
