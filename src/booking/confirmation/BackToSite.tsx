/*
 * A button that links to the site's home address and carries along whatever embedQuery takes from
 * the current query.
 */
import Button, { type ButtonProps } from '@mui/material/Button'
import { Link, useLocation } from 'react-router'
import { embedQuery } from '@/core/hosts/embed'
import { siteAddress } from '@/public_site/shared/siteAddress'

export const BackToSite = ({ slug, ...look }: { slug: string } & Pick<ButtonProps, 'variant' | 'sx'>) => (
  <Button {...look} component={Link} to={`${siteAddress(slug).homeHref}${embedQuery(useLocation().search)}`}>
    Back to site
  </Button>
)
