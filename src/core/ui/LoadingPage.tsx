import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'

/** Stands in for a page that is on its way; visible only when that takes longer than a moment. */
export function LoadingPage({ label }: { label?: string }) {
  const { loading } = useReadyTexts(kitTexts)
  return (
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
      <CircularProgress aria-label={label ?? loading} />
    </Box>
  )
}
