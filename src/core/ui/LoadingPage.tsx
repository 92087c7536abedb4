import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'

/** Stands in for a page that is on its way; visible only when that takes longer than a moment. */
export const LoadingPage = ({ label = 'Loading' }: { label?: string }) => (
  <Box
    sx={{
      display: 'grid',
      placeItems: 'center',
      minHeight: '60vh',
      opacity: 0,
      animation: 'appear 0.2s 0.25s forwards',
      '@keyframes appear': { to: { opacity: 1 } },
    }}
  >
    <CircularProgress aria-label={label} />
  </Box>
)
