/*
 * Tells the user that access was denied, with the status, and links to the login page with the way
 * back to this builder in `next`. In a support session it shows only a warning.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Link, useLocation } from 'react-router'
import { builderAuthTexts } from '@/core/i18n/resources/en/manager.visualBuilder.auth'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { useSupportSession } from '@/website/shared/supportSession'
import { useBuilder } from '../state/useBuilder'

export function BuilderSignInPrompt({ status }: { status: number }) {
  const { companyId } = useBuilder()
  const { tip } = useTexts(builderAuthTexts)
  const texts = useTexts(builderTexts).access
  // The path begins with a slash, so index 0 is empty and index 1 is the first segment:
  // `/acme/manage` gives `acme`.
  const site = useLocation().pathname.split('/')[1] ?? ''
  // `site` is encoded here and the whole address once more in the link. Without the second step
  // `&site=` would end the value of `next`.
  const back = `/manage/website/builder?company_id=${companyId}&site=${encodeURIComponent(site)}`
  // Hooks must not be added below this line, since this return would skip them in some renders.
  if (useSupportSession()) return <Alert severity="warning">{texts.supportOver}</Alert>
  return (
    <Stack spacing={2} sx={{ maxWidth: 520, mx: 'auto', py: 8, alignItems: 'center', textAlign: 'center' }}>
      <Heading isPageTitle>{texts.title}</Heading>
      <Typography>{fill(texts.denied, { status })}</Typography>
      <Button variant="contained" component={Link} to={`/login?next=${encodeURIComponent(back)}`}>
        {texts.login}
      </Button>
      <Muted variant="caption" component="p">
        {tip} <code dir="ltr">localStorage.setItem('company_id', '{companyId}')</code>
      </Muted>
    </Stack>
  )
}
