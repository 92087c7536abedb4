/*
 * Tells the user that a support session is active and what that means for saving; renders nothing
 * outside of one.
 */
import Alert from '@mui/material/Alert'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { useSupportSession } from './supportSession'

export function SupportSessionNotice() {
  const { support } = useTexts(websiteToolTexts)
  if (!useSupportSession()) return null
  return (
    <Alert severity="info" sx={{ mb: 2 }}>
      <div>{support.active}</div>
      <div>{support.saving}</div>
    </Alert>
  )
}
