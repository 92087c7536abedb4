import Alert from '@mui/material/Alert'
import { fill } from '@/core/i18n/useTexts'
import { policyTitles } from '@/public_site/shared/policyTitles'

interface Props {
  slug: string
  /** Says that visitors see a standard page called {{title}} instead. */
  text: string
}

/** What visitors see in place of a policy page that is not online; nothing for any other page. */
export function StandardPolicyNote({ slug, text }: Props) {
  const name = slug.trim().toLowerCase()
  if (!Object.hasOwn(policyTitles, name)) return null
  return <Alert severity="info">{fill(text, { title: policyTitles[name] })}</Alert>
}
