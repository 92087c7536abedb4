import Alert from '@mui/material/Alert'
import Link from '@mui/material/Link'
import { Link as RouterLink } from 'react-router'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useSupportQuerySuffix } from '@/website/shared/supportSession'
import { useBuilder } from '../state/useBuilder'

/** A note whose `<managerLink>` leads to the website manager, and whose `<seoLink>` to its SEO card. */
export function WebsiteManagerNote({ text }: { text: string }) {
  const manager = `/manager/website${useSupportQuerySuffix(useBuilder().companyId)}`
  const link = (to: string) => <Link component={RouterLink} to={to} color="inherit" underline="always" />
  return (
    <Alert severity="info" role="note">
      <TaggedText text={text} tags={{ managerLink: link(manager), seoLink: link(`${manager}#seo`) }} />
    </Alert>
  )
}
