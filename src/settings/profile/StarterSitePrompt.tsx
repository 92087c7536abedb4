import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { type Control, useWatch } from 'react-hook-form'
import { appOrigin } from '@/core/hosts/origins'
import { localStore } from '@/core/storage'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Muted } from '@/core/ui/Muted'
import type { ProfileForm } from './profileForm'

const DISMISSED_KEY = 'company_profile_prompt_dismissed'

/** Asks for what the starter site needs. Only its button ends it for good; else it returns with the next visit. */
export function StarterSitePrompt({ control, slug }: { control: Control<ProfileForm>; slug?: string | null }) {
  const name = useWatch({ control, name: 'name' })
  const [isClosed, setIsClosed] = useState(() => localStore.get(DISMISSED_KEY) === 'true')
  if ((name && slug) || isClosed) return null

  function dismiss() {
    localStore.set(DISMISSED_KEY, 'true')
    setIsClosed(true)
  }

  return (
    <DetailDialog
      title="Complete Your Company Profile"
      onClose={() => setIsClosed(true)}
      actions={
        <Button variant="contained" onClick={dismiss}>
          Let’s do it
        </Button>
      }
    >
      <Typography>
        Add your company name and details so we can publish your starter site at{' '}
        <strong>{`${appOrigin}/<your-slug>`}</strong>.
      </Typography>
      <Muted>You can always edit these details later, but finishing this step now helps your team launch faster.</Muted>
    </DetailDialog>
  )
}
