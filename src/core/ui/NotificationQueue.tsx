import GlobalStyles from '@mui/material/GlobalStyles'
import { closeSnackbar, enqueueSnackbar, type SnackbarKey, SnackbarProvider } from 'notistack'
import { useEffect } from 'react'
import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { type PageSession, refusedSession } from '../session/pageSession'
import { heardPlace } from './announce'
import { type Notice, waitingNotices } from './notify'
import { SignInButton } from './SignInButton'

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

/** A dialog that fills a phone has its buttons where the messages would stand. */
const aboveDialogButtons = {
  'body:has(.MuiDialog-paperFullScreen .MuiDialogActions-root) .notistack-SnackbarContainer': { marginBottom: 56 },
}

const lastOnTopic = new Map<string, SnackbarKey>()

const closeStyle = {
  border: 0,
  padding: '0 8px',
  background: 'none',
  color: 'inherit',
  fontSize: 22,
  cursor: 'pointer',
}

const closeButton = (key: SnackbarKey) => (
  <button
    type="button"
    aria-label={readyTexts(kitTexts).closeMessage}
    style={closeStyle}
    onClick={() => closeSnackbar(key)}
  >
    ×
  </button>
)

/** Trying again would not help; the message stays until the user goes to sign in. */
const signInButton = (session: PageSession) => (key: SnackbarKey) => (
  <SignInButton session={session} onClick={() => closeSnackbar(key)} />
)

function show({ text, alone, topic, closable, ...options }: Notice) {
  if (alone) closeSnackbar()
  if (topic && lastOnTopic.has(topic)) closeSnackbar(lastOnTopic.get(topic))
  const session = options.variant === 'error' ? refusedSession() : undefined
  const action = session ? signInButton(session) : closable && closeButton
  // A failure waits for whoever looks at another window. A success would lie over a dialog's frame for as long as it is used.
  const disableWindowBlurListener = options.variant === 'success'
  const key = enqueueSnackbar(text, { ...options, persist: Boolean(session), action, disableWindowBlurListener })
  if (topic) lastOnTopic.set(topic, key)
}

export function NotificationQueue({ waiting }: { waiting: Notice[] }) {
  useEffect(() => {
    if (waiting.length > 0) waitingNotices.take().forEach(show)
  }, [waiting])

  return (
    <>
      <GlobalStyles styles={{ ...readableColors, ...longTexts, ...aboveDialogButtons }} />
      <SnackbarProvider
        domRoot={heardPlace()}
        maxSnack={3}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
      />
    </>
  )
}
