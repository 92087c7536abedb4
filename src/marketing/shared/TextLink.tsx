import MuiLink, { type LinkProps } from '@mui/material/Link'
import { Link } from 'react-router'

/** A link inside running text: `to` moves within the application, `href` is a plain anchor. */
export const TextLink = ({ to, ...link }: Omit<LinkProps, 'sx'> & { to?: string }) => (
  <MuiLink {...(to && { component: Link, to })} {...link} sx={{ fontWeight: 600, overflowWrap: 'anywhere' }} />
)
