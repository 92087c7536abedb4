/*
 * Renders a small button that takes its link properties from `signInTabLink` for the given session
 * and site. `onClick` comes after that spread, so the caller's value replaces any handler in it,
 * even when undefined.
 */
import Button from '@mui/material/Button'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import type { PageSession } from '../session/pageSession'
import { signInTabLink } from '../session/signInTab'

interface Props {
  session: PageSession
  site?: string
  onClick?: () => void
}

/** Signs in for a page that keeps what was typed into it. */
export const SignInButton = ({ session, site, onClick }: Props) => (
  <Button
    color="inherit"
    size="small"
    {...signInTabLink(session, site)}
    onClick={onClick}
    sx={{ whiteSpace: 'nowrap' }}
  >
    {useReadyTexts(kitTexts).signIn}
  </Button>
)
