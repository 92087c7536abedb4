import Alert from '@mui/material/Alert'
import GlobalStyles from '@mui/material/GlobalStyles'
import { createPortal } from 'react-dom'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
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
      {useReadyTexts(kitTexts).session.endedElsewhere}
    </Alert>,
    document.body,
  )
