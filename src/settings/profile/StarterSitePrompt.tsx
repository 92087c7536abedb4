/*
 * Shows a dialog about the starter site while the form has no name or the company has no slug.
 * Both ways of closing hide it through the component's state, and the button also stores a flag
 * that is read at the next mount.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { type Control, useWatch } from 'react-hook-form'
import { appOrigin } from '@/core/hosts/origins'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { localStore } from '@/core/storage'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Muted } from '@/core/ui/Muted'
import type { ProfileForm } from './profileForm'

const DISMISSED_KEY = 'company_profile_prompt_dismissed'

/** Asks for what the starter site needs. Only its button ends it for good; else it returns with the next visit. */
export function StarterSitePrompt({ control, slug }: { control: Control<ProfileForm>; slug?: string | null }) {
  const texts = useTexts(companyProfilePageTexts).starterSite
  const name = useWatch({ control, name: 'name' })
  // The store is read once, at mount; anything but the text 'true' counts as not dismissed.
  const [isClosed, setIsClosed] = useState(() => localStore.get(DISMISSED_KEY) === 'true')
  // The name is the form's present one, saved or not, while the slug comes from the caller. One of
  // them missing is enough to ask.
  if ((name && slug) || isClosed) return null

  function dismiss() {
    localStore.set(DISMISSED_KEY, 'true')
    setIsClosed(true)
  }

  return (
    <DetailDialog
      title={texts.title}
      onClose={() => setIsClosed(true)}
      actions={
        <Button variant="contained" onClick={dismiss}>
          {texts.start}
        </Button>
      }
    >
      <Typography>
        <TaggedText text={fill(texts.text, { origin: appOrigin })} />
      </Typography>
      <Muted>{texts.note}</Muted>
    </DetailDialog>
  )
}
