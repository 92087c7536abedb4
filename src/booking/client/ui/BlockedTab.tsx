import Alert from '@mui/material/Alert'
import { ExternalLink } from '@/core/ui/ExternalLink'

/** Offers by hand what the browser did not let open by itself. */
export const BlockedTab = ({ href }: { href: string }) => (
  <Alert severity="info">
    Your browser did not open a new tab. <ExternalLink href={href}>Open it here</ExternalLink>
  </Alert>
)
