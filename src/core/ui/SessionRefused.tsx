import Alert from '@mui/material/Alert'
import { type Query, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import type { HttpError } from '../http/httpClient'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { type PageSession, watchSessions } from '../session/pageSession'
import { SignInButton } from './SignInButton'

/** The failure of a request whose session the back end no longer accepts, if it is one. */
export function refusalOf(error: unknown): RefusedError | undefined {
  const { refusedSession, cause } = (error ?? {}) as Partial<RefusedError>
  if (refusedSession) return error as RefusedError
  return cause ? refusalOf(cause) : undefined
}

interface RefusedError extends HttpError {
  refusedSession: PageSession
}

const hasFailed = ({ state }: Query) => state.status === 'error'

interface Props {
  error: RefusedError
  site?: string
  onRetry?: () => void
}

/** Leads to the sign-in page and back. Loads then run again by themselves; anything else is the user's to repeat. */
export function SessionRefused({ error, site, onRetry }: Props) {
  const { refusedSession: session, request } = error
  const token = useSyncExternalStore(watchSessions, session.get)
  const isBack = token !== '' && request.headers.get('Authorization') !== `Bearer ${token}`
  const texts = useReadyTexts(kitTexts).session
  const queryClient = useQueryClient()
  const goOn = useEffectEvent(() => {
    onRetry?.()
    // Small lists, such as a filter's, were refused too and have no room to say so.
    void queryClient.refetchQueries({ type: 'active', predicate: hasFailed }, { cancelRefetch: false })
  })
  useEffect(() => {
    if (isBack) goOn()
  }, [isBack])

  if (isBack) return <Alert severity="info">{texts.isBack}</Alert>
  return (
    <Alert severity="error" action={<SignInButton session={session} site={site} />}>
      {texts.over}
    </Alert>
  )
}
