/*
 * Takes a code that brings back a session put away on this device, and then leads on to the next
 * page. A correct code either closes the tab, if it was opened for signing in, or passes the
 * restored token to the parent. Staff may sign in normally instead, and the client can return to
 * the payment page remembered with the session.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { Link, Navigate, useSearchParams } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { sessionPutAway, takeSessionBack } from '@/core/session/handedOver'
import { safeNextPath } from '@/core/session/landing'
import { closeSignInTab } from '@/core/session/signInTab'
import { sessionToken } from '@/core/session/storedSession'
import { pressedKey } from '@/core/ui/pressedKey'
import { FormSection } from './shared/FormSection'
import { ActionOutcome } from './shared/Outcome'
import { PasswordField } from './shared/PasswordField'

/** Leads staff back into a device on which a client has paid, and the client back to the payment. */
export function DeviceCodeForm({ setToken, onSignIn }: { setToken: (token: string) => void; onSignIn: () => void }) {
  const [query] = useSearchParams()
  const [code, setCode] = useState('')
  // Read once on mount, so the link back keeps its target even when the session is no longer put
  // away. Without a stored page it leads to the root.
  const [page = '/'] = useState(() => sessionPutAway()?.page)
  const opening = useAction({
    isRepeatable: true,
    async mutationFn() {
      // Empties the field for the next attempt. The check below still uses the typed value,
      // because this run holds the code from its own render.
      setCode('')
      // If a session is still put away after a failure, another try makes sense. If none is left,
      // no code can work any more and the message asks for a sign-in.
      if (!(await takeSessionBack(code)))
        throw new UserError(sessionPutAway() ? 'This is not the code.' : 'This is not the code either. Please sign in.')
      // The token is handed on only if the tab stays open.
      if (!closeSignInTab()) setToken(sessionToken())
    },
  })
  // Also when the code was given in another tab.
  const isOpen = Boolean(sessionToken())
  // The button keeps its loading state once a token exists, as the page is then about to change.
  // Without a usable next path the manager dashboard opens.
  return (
    <FormSection title="For staff">
      {isOpen && <Navigate replace to={safeNextPath(query.get('next')) || '/manager/dashboard'} />}
      <ActionOutcome of={{ error: opening.error }} fallback="The code could not be checked." />
      <PasswordField
        label="Code of this device"
        autoFocus
        autoComplete="one-time-code"
        value={code}
        onChange={({ target }) => setCode(target.value)}
        onKeyDown={(event) => pressedKey(event) === 'Enter' && opening.run()}
        slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      />
      <Button variant="contained" loading={opening.isPending || isOpen} onClick={() => opening.run()}>
        Go on
      </Button>
      <Button onClick={onSignIn}>Sign in instead</Button>
      <Button component={Link} to={page}>
        Back to the payment
      </Button>
    </FormSection>
  )
}
