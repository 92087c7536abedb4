import GlobalStyles from '@mui/material/GlobalStyles'
import { enqueueSnackbar, SnackbarProvider } from 'notistack'
import { useEffect } from 'react'
import { type Notice, waitingNotices } from './notify'

const colour = (variant: string, backgroundColor: string) => ({
  [`.notistack-MuiContent.notistack-MuiContent-${variant}`]: { backgroundColor },
})

/** The library's own shades are too light for white text. */
const readableColours = {
  ...colour('success', '#2e7d32'),
  ...colour('warning', '#a84300'),
  ...colour('info', '#01579b'),
}

export function NotificationQueue({ waiting }: { waiting: Notice[] }) {
  useEffect(() => {
    if (waiting.length === 0) return
    for (const { text, ...options } of waitingNotices.take()) enqueueSnackbar(text, options)
  }, [waiting])

  return (
    <>
      <GlobalStyles styles={readableColours} />
      <SnackbarProvider maxSnack={3} anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }} />
    </>
  )
}
