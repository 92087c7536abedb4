/*
 * Button that opens a tracking address in a new tab, rendered only if the address passes the link
 * check.
 */
import Button from '@mui/material/Button'
import { isSafeLink } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'

export const TrackingLink = ({ href }: { href: string | null | undefined }) =>
  isSafeLink(href) && (
    <Button size="small" {...inNewTab(href)}>
      Open tracking link
    </Button>
  )
