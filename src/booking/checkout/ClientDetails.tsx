/*
 * Shows who is buying: read-only fields for a signed-in client, or a small form for a guest with
 * buttons to log in or register. The component keeps no copy of the name or email, since each
 * keystroke goes up through onChange and comes back as the guest prop. A successful sign-in hands
 * its token up the same way. The check of a guest's details stands apart as a plain function, so
 * it can be called without rendering.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { Suspense, useState } from 'react'
import { type ClientDialogName, ClientDialogs } from '@/public_site/shared/ClientDialogs'
import { TextInput } from '@/sign_in/shared/TextInput'
import type { CheckoutClient } from './useCheckoutClient'

/**
 * Holds the text as typed, spaces included; whoever uses it trims it.
 */
export interface Guest {
  name: string
  email: string
}

interface Props {
  slug: string
  client: CheckoutClient | null
  guest: Guest
  /**
   * Carries just the field that changed, so the receiver has to merge it into the rest.
   */
  onChange: (changed: Partial<Guest>) => void
  onSignedIn: (token: string) => void
}

/** What is still missing or wrong; empty for a guest whom the business can reach. */
export function guestProblem({ name, email }: Guest): string {
  if (!name.trim() || !email.trim()) return 'Please enter your name and email.'
  // Asks for a single @ with text before it, no spaces, and a dot inside the domain: "shop.com"
  // after the @ passes, "shop" alone does not. It checks the form only, not whether the address
  // exists.
  const isAddress = /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(email.trim())
  return isAddress ? '' : 'Please check your email address. It should look like name@example.com.'
}

/** Who buys: the signed-in client, or a guest by name and e-mail address. */
export function ClientDetails({ slug, client, guest, onChange, onSignedIn }: Props) {
  const [dialog, setDialog] = useState<ClientDialogName | null>(null)
  // Turns true at the first opening and stays so. The dialogs are not rendered before they are
  // wanted, and afterwards stay mounted while dialog goes back to null.
  const [hasOpened, setHasOpened] = useState(false)
  const open = (name: ClientDialogName) => {
    setHasOpened(true)
    setDialog(name)
  }
  // The guest form sends nothing itself: preventDefault keeps Enter from reloading the page, and
  // noValidate turns off the browser's own messages.
  return (
    <Box component="section" aria-labelledby="client-details" sx={{ display: 'grid', gap: 2 }}>
      <Typography id="client-details" component="h2" sx={{ fontSize: '1.25rem', fontWeight: 700 }}>
        Your details
      </Typography>
      {client ? (
        <>
          <TextInput label="Full name" value={client.name} readOnly />
          <TextInput label="Email" value={client.email} readOnly />
        </>
      ) : (
        <Box
          component="form"
          noValidate
          onSubmit={(event) => event.preventDefault()}
          sx={{ display: 'grid', gap: 2, justifyItems: 'start' }}
        >
          <TextInput
            label="Your name"
            required
            autoComplete="name"
            value={guest.name}
            onChange={({ target }) => onChange({ name: target.value })}
          />
          <TextInput
            label="Your email"
            type="email"
            required
            autoComplete="email"
            value={guest.email}
            onChange={({ target }) => onChange({ email: target.value })}
          />
          <Box>
            <Button size="small" onClick={() => open('login')}>
              Already have an account? Log in
            </Button>
            <Button size="small" onClick={() => open('register')}>
              Don't have an account? Sign up
            </Button>
          </Box>
        </Box>
      )}
      <Suspense>
        {hasOpened && (
          <ClientDialogs isCheckout open={dialog} onOpen={setDialog} companySlug={slug} onSignedIn={onSignedIn} />
        )}
      </Suspense>
    </Box>
  )
}
