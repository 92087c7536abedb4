/*
 * Renders a centered link to the marketing site's /en page.
 */
import Link from '@mui/material/Link'
import { marketingUrl } from '@/core/hosts/origins'

export const BackToWebsite = () => (
  <Link href={marketingUrl('/en')} sx={{ alignSelf: 'center' }}>
    Back to website
  </Link>
)
