/*
 * Holds the profile form of one employee and saves it together with the retirement election. The
 * watched form values feed the snapshot at the top, while the cards below edit the same form
 * object. A submit reads the record again, joins the edits into it, stores it, and then stores the
 * election. Whether anything is still unsaved goes to the parent through the hasEdits ref.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { type RefObject, useEffect, useState } from 'react'
import { meetingLink } from '@/booking/shared/meetingLink'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { UserError, withReason } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { employeeProfileTexts } from '@/core/i18n/resources/en/manager.employeeProfiles'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { useStoredForm } from '@/core/ui/form/useStoredForm'
import type { Employee } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { DetailsCard } from './DetailsCard'
import { DocumentsCard } from './DocumentsCard'
import { PayrollSection } from './PayrollSection'
import { PublicBookingCard } from './PublicBookingCard'
import { readProfile, saveEmployeeProfile } from './profileApi'
import { isAmerican, profileBody, profileFormOf, withAnswer } from './profileForm'
import { Snapshot } from './Snapshot'
import { useElection } from './useElection'

interface Props {
  employee: Employee
  isManager: boolean
  /** Says whether there is anything that "Save Profile" would still have to store. */
  hasEdits: RefObject<boolean>
}

export function ProfileEditor({ employee, isManager, hasEdits }: Props) {
  const { actions, messages } = useTexts(employeeProfileTexts)
  const { electionFailed } = useTexts(employeeRecordTexts)
  const { form, stored, isEdited: isTyped, takeSaved } = useStoredForm({ defaultValues: profileFormOf(employee) })
  // Watching the whole form renders this component on each change, so the snapshot and the link
  // follow what is typed, not only what is stored.
  const record = form.watch()
  // The country comes from the form, so typing "USA" enables the election queries before the
  // profile is saved.
  const election = useElection(employee.id, isManager && isAmerican(record.country))
  const [showsHelp, setShowsHelp] = useState(false)
  const help = { showsHelp, onToggleHelp: () => setShowsHelp(!showsHelp) }
  const slug = record.company_slug || record.company?.slug
  const link = slug && meetingLink({ id: record.id, public_meet_token: record.public_meet_token }, slug)

  const saving = useAction({
    async mutationFn(edited: Employee) {
      // The record is read again straight from the server, not from the query cache, so that the
      // join sees what is stored now and not only what was there when the form opened.
      const latest = await joinEdits(stored, edited, profileFormOf(await readProfile(employee.id)))
      const answer = await saveEmployeeProfile(employee.id, profileBody(latest))
      // Comes before the election: if that fails, the profile is already stored and the form has
      // taken it over. An empty answer counts as one that changes nothing.
      takeSaved(withAnswer(latest, answer ?? {}), edited)
      // With no edited election this resolves without a request. A failure gets its own text,
      // since the general one would suggest that the profile was not saved either.
      await election.save().catch((cause) => {
        throw new UserError(electionFailed, { cause })
      })
    },
    invalidates: [allEmployeeQueries],
    successText: messages.saved,
  })

  const isEdited = election.isEdited || isTyped()
  // A ref lets the parent look at the current state without being rendered again. The cleanup
  // resets it, so an editor that has gone leaves no unsaved edits behind.
  useEffect(() => {
    hasEdits.current = isEdited
    return () => {
      hasEdits.current = false
    }
  }, [hasEdits, isEdited])

  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2}
      onSubmit={form.handleSubmit((edited) => focusHalfTyped() || saving.run(edited))}
    >
      <Snapshot record={record} link={link} />
      <DetailsCard form={form} hasWage={typeof stored.hourly_rate === 'number'} />
      <PublicBookingCard form={form} link={link} {...help} />
      <DocumentsCard employee={employee} isManager={isManager} {...help} />
      {isManager && <PayrollSection form={form} election={election} />}
      <FailureAlert of={saving} fallback={withReason(messages.saveFailed, saving.error)} words="fixed" />
      <Button type="submit" variant="contained" loading={saving.isPending} sx={{ alignSelf: 'start' }}>
        {actions.save}
      </Button>
    </Stack>
  )
}
