import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import type { Action } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { CompanyProfile } from '../shared/companyProfile'
import { LocationFields } from './LocationFields'
import { PaymentsSummary } from './PaymentsSummary'
import { PayrollFields } from './PayrollFields'
import { profileFormOf } from './profileForm'
import { StarterSitePrompt } from './StarterSitePrompt'
import type { ProfileEdit } from './useCompanyProfile'

interface Props {
  stored: CompanyProfile
  saving: Action<CompanyProfile, ProfileEdit>
  isBusy: boolean
}

export function CompanyProfileForm({ stored, saving, isBusy }: Props) {
  const [shown, setShown] = useState(() => profileFormOf(stored))
  const form = useForm({ defaultValues: shown })
  const { isDirty } = form.formState
  useUnsavedGuard(() => isDirty)

  function show(saved: CompanyProfile) {
    const values = profileFormOf(saved)
    setShown(values)
    form.reset(values)
  }

  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2}
      onSubmit={form.handleSubmit((edited) => saving.run({ shown, edited }, { onSuccess: show }))}
    >
      <StarterSitePrompt control={form.control} slug={stored.slug} />
      <LocationFields form={form} />
      <PayrollFields control={form.control} />
      <PaymentsSummary control={form.control} />
      <FailureAlert of={saving} fallback="Failed to save company profile." />
      <Button type="submit" variant="contained" loading={isBusy} sx={{ alignSelf: 'start' }}>
        Save Company Profile
      </Button>
    </Stack>
  )
}
