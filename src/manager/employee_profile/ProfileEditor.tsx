import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { meetingLink } from '@/booking/shared/meetingLink'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { employeeProfileTexts } from '@/core/i18n/resources/en/manager.employeeProfiles'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { Employee } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { DetailsCard } from './DetailsCard'
import { DocumentsCard } from './DocumentsCard'
import { PayrollSection } from './PayrollSection'
import { PublicBookingCard } from './PublicBookingCard'
import { saveEmployeeProfile } from './profileApi'
import { isAmerican, profileBody, profileFormOf, withAnswer } from './profileForm'
import { Snapshot } from './Snapshot'
import { useElection } from './useElection'

export function ProfileEditor({ employee, isManager }: { employee: Employee; isManager: boolean }) {
  const { actions, messages } = useTexts(employeeProfileTexts)
  const form = useForm({ defaultValues: profileFormOf(employee) })
  const record = form.watch()
  const election = useElection(employee.id, isManager && isAmerican(record.country))
  const [showsHelp, setShowsHelp] = useState(false)
  const help = { showsHelp, onToggleHelp: () => setShowsHelp(!showsHelp) }
  const slug = record.company_slug || record.company?.slug
  const link = slug && meetingLink({ id: record.id, public_meet_token: record.public_meet_token }, slug)

  const saving = useAction({
    async mutationFn(edited: Employee) {
      const answer = await saveEmployeeProfile(employee.id, profileBody(edited))
      // What was typed while the answer was on its way stays.
      const isUntouched = JSON.stringify(form.getValues()) === JSON.stringify(edited)
      if (answer && isUntouched) form.reset(withAnswer(edited, answer))
      await election.save().catch((cause) => {
        throw new UserError('Profile saved, but the 401(k) election could not be saved.', { cause })
      })
    },
    invalidates: [allEmployeeQueries],
    successText: messages.saved,
  })

  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2}
      onSubmit={form.handleSubmit((edited) => saving.run(edited))}
    >
      <Snapshot record={record} link={link} />
      <DetailsCard form={form} />
      <PublicBookingCard form={form} link={link} {...help} />
      <DocumentsCard employee={employee} isManager={isManager} {...help} />
      {isManager && <PayrollSection form={form} election={election} />}
      <FailureAlert error={saving.error} fallback={messages.saveFailed} words="fixed" />
      <Button type="submit" variant="contained" loading={saving.isPending} sx={{ alignSelf: 'start' }}>
        {actions.save}
      </Button>
    </Stack>
  )
}
