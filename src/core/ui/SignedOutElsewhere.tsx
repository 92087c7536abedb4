import Alert from '@mui/material/Alert'
import GlobalStyles from '@mui/material/GlobalStyles'
import { createPortal } from 'react-dom'
import type { PageSession } from '../session/pageSession'
import { SignInButton } from './SignInButton'

const ID = 'signed-out-elsewhere'

/** All else of the page stays hidden. */
const aloneInSight = {
  'body[hidden]': { display: 'block' },
  [`body[hidden] > :not(#${ID})`]: { display: 'none !important' },
}

/** The way on from a page that another tab has signed out, and that its user does not leave for the sake of unsaved work. */
export const SignedOutElsewhere = ({ session }: { session: PageSession }) =>
  createPortal(
    <Alert id={ID} severity="warning" action={<SignInButton session={session} />} sx={{ m: 2 }}>
      <GlobalStyles styles={aloneInSight} />
      You were signed out in another tab. Sign in again to go on; what you have entered here stays.
    </Alert>,
    document.body,
  )
