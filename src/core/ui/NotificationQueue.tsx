import GlobalStyles from '@mui/material/GlobalStyles'
import { closeSnackbar, enqueueSnackbar, SnackbarProvider } from 'notistack'
import { useEffect } from 'react'
import { type Notice, waitingNotices } from './notify'

const color = (variant: string, backgroundColor: string) => ({
  [`.notistack-MuiContent.notistack-MuiContent-${variant}`]: { backgroundColor },
})

/** The library's own shades are too light for white text. */
const readableColors = {
  ...color('success', '#2e7d32'),
  ...color('warning', '#a84300'),
  ...color('info', '#01579b'),
}

/** A report of several lines keeps them, and stays inside the window. */
const longTexts = {
  '#notistack-snackbar': { alignItems: 'safe center', whiteSpace: 'pre-line', maxHeight: '50vh', overflowY: 'auto' },
}

export function NotificationQueue({ waiting }: { waiting: Notice[] }) {
  useEffect(() => {
    if (waiting.length === 0) return
    for (const { text, alone, ...options } of waitingNotices.take()) {
      if (alone) closeSnackbar()
      enqueueSnackbar(text, options)
    }
  }, [waiting])

  return (
    <>
      <GlobalStyles styles={{ ...readableColors, ...longTexts }} />
      <SnackbarProvider maxSnack={3} anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }} />
    </>
  )
}
