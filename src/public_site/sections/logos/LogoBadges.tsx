/*
 * Draws logos as a wrapping, centered row of text cards. Colors come either from the page's card
 * look or from a fixed dark card, as followsSiteTheme says.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { safeStyles } from '@/core/safety/css'
import { bodyColor, capitals, headingColor, pageCard } from '../parts/pageLook'
import type { LogosProps } from './logoCloudSettings'

/**
 * The text color has to be set here, because label and caption inherit theirs when the site's
 * theme is not followed.
 */
const ownCard = { color: '#e6edf7', background: '#0f1b33', border: '1px solid #24365c', borderRadius: '14px' }

/** Names as badges, without pictures. */
export function LogoBadges({ logos, settings: { showLabels, badgeStyle }, followsSiteTheme }: LogosProps) {
  // The stored badgeStyle passes through safeStyles and comes last in the sx list, so it wins over
  // the label's weight and color. The second line prefers the caption and falls back to the label
  // when showLabels asks for a line.
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 2 }}>
      {logos.map(({ label, caption }, index) => (
        <Box
          key={index}
          sx={{
            ...(followsSiteTheme ? pageCard : ownCard),
            minWidth: 220,
            maxWidth: '100%',
            px: 3,
            py: 2,
            textAlign: 'center',
            overflowWrap: 'anywhere',
          }}
        >
          <Typography
            sx={[
              { ...capitals, fontWeight: 800, color: followsSiteTheme ? headingColor : 'inherit' },
              safeStyles(badgeStyle),
            ]}
          >
            {String(label)}
          </Typography>
          {Boolean(showLabels || caption) && (
            <Typography variant="body2" sx={{ mt: 0.5, color: followsSiteTheme ? bodyColor : 'inherit' }}>
              {String(caption || label)}
            </Typography>
          )}
        </Box>
      ))}
    </Box>
  )
}
