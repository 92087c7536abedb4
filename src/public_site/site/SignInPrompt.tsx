/*
 * Invites a client to sign in and holds the dialogs for it. The two buttons choose which dialog is
 * open, the dialogs can switch among themselves through the same setter, and a successful sign-in
 * hands its token to `enter`, which starts the session.
 */
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Container from '@mui/material/Container'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Suspense, useState } from 'react'
import { notify } from '@/core/ui/notify'
import { SESSION_NOT_KEPT, startClientSession } from '../account/clientSession'
import { ClientDialogs } from '../shared/ClientDialogs'

/** What a client's page shows to somebody who is not signed in. */
export function SignInPrompt({ siteSlug, homeHref }: { siteSlug: string; homeHref: string }) {
  // One value for all dialogs, so two can never be open at once; null unmounts them.
  const [dialog, setDialog] = useState<'login' | 'register' | 'forgot' | null>(null)

  // The third argument is the bookings page under `homeHref`. A falsy result means that no session
  // was started, and the person is told so instead of being left with a silent button.
  function enter(token: string) {
    if (!startClientSession(token, siteSlug, `${homeHref}?page=my-bookings`))
      notify(SESSION_NOT_KEPT, { variant: 'error' })
  }

  return (
    <Container maxWidth="sm" sx={{ py: { xs: 6, md: 12 } }}>
      <Card sx={{ p: { xs: 3, md: 5 }, textAlign: 'center' }}>
        <Typography variant="h4" component="h1" sx={{ mb: 1, color: 'var(--page-heading-color)' }}>
          My Bookings
        </Typography>
        <Typography sx={{ color: 'var(--page-body-color)' }}>
          Please sign in to view your bookings and manage appointments.
        </Typography>
        <Stack direction="row" sx={{ justifyContent: 'center', gap: 2, mt: 3 }}>
          <Button variant="contained" onClick={() => setDialog('login')}>
            Login
          </Button>
          <Button variant="outlined" onClick={() => setDialog('register')}>
            Sign Up
          </Button>
        </Stack>
      </Card>
      <Suspense>
        {dialog && <ClientDialogs open={dialog} onOpen={setDialog} companySlug={siteSlug} onSignedIn={enter} />}
      </Suspense>
    </Container>
  )
}
