import Alert from '@mui/material/Alert'
import Link from '@mui/material/Link'

/** Offers by hand what the browser did not let open by itself. */
export const BlockedTab = ({ href }: { href: string }) => (
  <Alert severity="info">
    Your browser did not open a new tab.{' '}
    <Link href={href} target="_blank" rel="noopener noreferrer">
      Open it here
    </Link>
  </Alert>
)
