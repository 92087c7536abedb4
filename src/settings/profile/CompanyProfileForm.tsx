import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useForm } from 'react-hook-form'
import type { Action } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { CompanyProfile } from '../shared/companyProfile'
import { LocationFields } from './LocationFields'
import { PaymentsSummary } from './PaymentsSummary'
import { PayrollFields } from './PayrollFields'
import { type ProfileForm, profileBody, profileFormOf } from './profileForm'
import { StarterSitePrompt } from './StarterSitePrompt'

interface Props {
  stored: CompanyProfile
  saving: Action<CompanyProfile, CompanyProfile>
  isBusy: boolean
}

export function CompanyProfileForm({ stored, saving, isBusy }: Props) {
  const form = useForm({ defaultValues: profileFormOf(stored) })
  const save = (values: ProfileForm) =>
    saving.run(profileBody(stored, values), { onSuccess: (saved) => form.reset(profileFormOf(saved)) })

  return (
    <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={form.handleSubmit(save)}>
      <StarterSitePrompt control={form.control} slug={stored.slug} />
      <LocationFields form={form} />
      <PayrollFields control={form.control} />
      <PaymentsSummary control={form.control} />
      <FailureAlert error={saving.error} fallback="Failed to save company profile." />
      <Button type="submit" variant="contained" loading={isBusy} sx={{ alignSelf: 'start' }}>
        Save Company Profile
      </Button>
    </Stack>
  )
}
