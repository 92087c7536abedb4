/*
 * Shows the company profile as one form of several field groups and submits it through the
 * `saving` action that its parent supplies. The record is turned into form values by
 * `profileFormOf`, both at the start and after each save. A submit hands over the values last
 * taken as stored along with the edited ones. When a save changes details that are also written
 * down elsewhere, a notice with links to those places appears.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { Link as RouterLink } from 'react-router'
import type { Action } from '@/core/http/useAction'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { useStoredForm } from '@/core/ui/form/useStoredForm'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { isCanada } from '../fields/regions'
import { settingsTabPath } from '../hub/settingsPlaces'
import type { CompanyProfile } from '../shared/companyProfile'
import { LocationFields } from './LocationFields'
import { PaymentsSummary } from './PaymentsSummary'
import { PayrollFields } from './PayrollFields'
import { type ProfileForm, profileFormOf } from './profileForm'
import { StarterSitePrompt } from './StarterSitePrompt'
import type { ProfileEdit } from './useCompanyProfile'

/** What the website and others hold in texts of their own as well. */
const REPEATED = ['name', 'phone', 'address_street', 'address_city', 'address_zip'] as const

const elsewhere = {
  site: <Link component={RouterLink} to="/manage/website/builder" />,
  search: <Link component={RouterLink} to="/manager/website" />,
  reviews: <Link component={RouterLink} to={settingsTabPath('reviews')} />,
}

interface Props {
  stored: CompanyProfile
  /**
   * `run` takes the values shown as stored and the edited ones, and its success handler receives
   * the saved record.
   */
  saving: Action<CompanyProfile, ProfileEdit>
  isBusy: boolean
}

export function CompanyProfileForm({ stored, saving, isBusy }: Props) {
  const texts = useTexts(companyProfilePageTexts)
  // Two things are called stored here: the prop is the server's record, while `shown` holds the
  // form values that count as stored.
  const { form, stored: shown, isEdited, takeSaved } = useStoredForm({ defaultValues: profileFormOf(stored) })
  // Kept in this component only, so the notice is gone once the form is mounted anew.
  const [isOldElsewhere, setIsOldElsewhere] = useState(false)
  useUnsavedGuard(isEdited)

  function show(saved: CompanyProfile, edited: ProfileForm) {
    // Read from the server's answer and not from the input, so the comparison below sees what was
    // really saved.
    const values = profileFormOf(saved)
    // Once raised, the notice stays through later saves that change nothing. A field that was
    // empty before does not count, as there was no old text to repeat: a phone changed from one
    // number to another raises the notice, and a first phone number does not.
    setIsOldElsewhere((wasOld) => wasOld || REPEATED.some((field) => shown[field] && shown[field] !== values[field]))
    // Hands over the submitted values beside the saved ones, since the two can differ.
    takeSaved(values, edited)
  }

  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2}
      onSubmit={form.handleSubmit((edited) =>
        saving.run({ shown, edited }, { onSuccess: (saved) => show(saved, edited) }),
      )}
    >
      <StarterSitePrompt control={form.control} slug={stored.slug} />
      <LocationFields form={form} />
      <PayrollFields control={form.control} />
      <PaymentsSummary control={form.control} />
      <FailureAlert of={saving} fallback={texts.saveFailed} />
      {isOldElsewhere && (
        <Alert severity="info">
          <TaggedText text={texts.oldElsewhere} tags={elsewhere} />
          {isCanada(shown.country_code) && ` ${texts.oldContact}`}
        </Alert>
      )}
      <Button type="submit" variant="contained" loading={isBusy} sx={{ alignSelf: 'start' }}>
        {texts.save}
      </Button>
    </Stack>
  )
}
