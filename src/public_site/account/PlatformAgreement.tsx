import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import Link from '@mui/material/Link'
import { appOrigin } from '@/core/hosts/origins'

export const AGREEMENT_MISSING = 'You must accept the Korvanta User Agreement to create an account.'

interface Props {
  hasAgreed: boolean
  onChange: (hasAgreed: boolean) => void
}

/** The agreement is the platform's and stands on its own host, also when the site has a domain of its own. */
export const PlatformAgreement = ({ hasAgreed, onChange }: Props) => (
  <FormControlLabel
    control={<Checkbox checked={hasAgreed} onChange={(_event, checked) => onChange(checked)} />}
    label={
      <>
        I agree to the{' '}
        <Link href={`${appOrigin}/user-agreement`} target="_blank" rel="noopener noreferrer">
          Korvanta User Agreement
        </Link>
        .
      </>
    }
  />
)
