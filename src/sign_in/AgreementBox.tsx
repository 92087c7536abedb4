/*
 * Renders the checkbox with which a user agrees to the legal documents, with links to each in its
 * label. The parent holds the state, and the box only reports changes.
 */
import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import Link from '@mui/material/Link'

/**
 * Opens in a new tab, so the page with the checkbox stays open behind it.
 */
const DocumentLink = ({ to, children }: { to: string; children: string }) => (
  <Link href={to} target="_blank" rel="noopener">
    {children}
  </Link>
)

interface Props {
  hasAgreed: boolean
  onChange: (hasAgreed: boolean) => void
}

export const AgreementBox = ({ hasAgreed, onChange }: Props) => (
  <FormControlLabel
    control={<Checkbox checked={hasAgreed} onChange={(_event, checked) => onChange(checked)} />}
    label={
      <>
        I agree to the <DocumentLink to="/user-agreement">User Agreement</DocumentLink>,{' '}
        <DocumentLink to="/terms">Terms of Service</DocumentLink>,{' '}
        <DocumentLink to="/privacy">Privacy Policy</DocumentLink> and{' '}
        <DocumentLink to="/data-processing">Data Processing Addendum</DocumentLink>.
      </>
    }
  />
)
