/*
 * Applies a shift template, a break length or a paid flag to several time entries at once. On
 * opening it reads the stored shifts to learn which breaks are paid now; that answer sets the
 * switch and later decides for entries the user leaves as they are. Submitting may raise a
 * question about approved hours and then sends at most two bulk requests, one for paid breaks and
 * one for unpaid ones.
 */
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useForm, useWatch } from 'react-hook-form'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormSelect, FormSwitch } from '@/core/ui/form/FormFields'
import { storedShifts } from '@/scheduling/shared/shiftsApi'
import { shiftTemplatesQuery } from '@/scheduling/shared/shiftTemplatesApi'
import { allTimeEntryQueries, bulkAdjustTimeEntries, storedEntries } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { approvedHoursQuestion, changedHoursNote } from './decidedHours'

interface BreakForm {
  templateId: number | ''
  breakMinutes: number | null
  /** Null leaves each entry's break as it is. */
  breakPaid: boolean | null
}

interface Props {
  entries: readonly TimeEntry[]
  onApplied: () => void
  onClose: () => void
}

export function BreakTemplateDialog({ entries, onApplied, onClose }: Props) {
  const { data: templates = [], error, refetch } = useQuery(shiftTemplatesQuery)
  // Whoever only changes the minutes leaves paid breaks paid, and unpaid ones unpaid.
  const paidSoFar = useQuery({
    queryKey: ['paid-breaks', entries.map(({ id }) => id)],
    queryFn: async () => (await storedShifts(entries)).filter(({ break_paid }) => break_paid).map(({ id }) => id),
    enabled: entries.length > 0,
  })
  // Empty until the stored shifts have been read. The null state of the switch needs that data, so
  // an undecided form does not fall back on a set that was never filled.
  const paidIds = new Set<TimeEntry['id']>(paidSoFar.data)
  // Without data, whether the read is pending or failed, the switch starts as paid. With data for
  // 3 entries, 3 paid ids give true, 1 gives null for a mixed selection and 0 gives false.
  const areAllPaid = !paidSoFar.data || paidIds.size === entries.length
  const arePaid = areAllPaid || (paidIds.size ? null : false)
  // The form is filled again when `arePaid` changes after the read. `keepDirtyValues` protects
  // what the user has already altered by then.
  const { control, handleSubmit, setValue } = useForm<BreakForm>({
    values: { templateId: '', breakMinutes: null, breakPaid: arePaid },
    resetOptions: { keepDirtyValues: true },
  })
  const staysAsItIs = useWatch({ control, name: 'breakPaid' }) === null
  const adjustment = useAction({
    read: () => storedEntries(entries),
    questionBefore: (_, stored) => approvedHoursQuestion(stored),
    async mutationFn({ templateId, breakMinutes, breakPaid }: BreakForm) {
      // The paid flag is one value per request, so a mixed selection has to be split by it. The
      // requests run in turn, and a failure in the first keeps the second from being sent.
      for (const break_paid of [true, false]) {
        // With entries 1, 2 and 3, of which only 2 is paid, and the switch left at null, the first
        // round takes [2] and the second [1, 3]. With the switch on, the first round takes all
        // three and the second is skipped.
        const shift_ids = entries.map(({ id }) => id).filter((id) => (breakPaid ?? paidIds.has(id)) === break_paid)
        if (!shift_ids.length) continue
        // `??` lets a break of 0 minutes through as a real override, while a blank field becomes
        // undefined.
        await bulkAdjustTimeEntries({
          shift_ids,
          template_id: templateId || undefined,
          break_minutes: breakMinutes ?? undefined,
          break_paid,
        })
      }
      return `Template applied to selected entries.${await changedHoursNote(entries)}`
    },
    invalidates: [allTimeEntryQueries],
    successText: (text) => text,
    onSuccess: onApplied,
    once: true,
    isRepeatable: true,
  })

  // Picking a template moves the switch to that template's paid flag, and going back to no
  // template restores what the entries have now. `shouldDirty` lets a value that differs from the
  // default survive when the form is filled again.
  function takeOverPaid({ target }: { target: { value: BreakForm['templateId'] } }) {
    const template = templates.find(({ id }) => id === target.value)
    setValue('breakPaid', template ? Boolean(template.break_paid) : arePaid, { shouldDirty: true })
  }

  return (
    <FormDialog
      title="Apply break template"
      action={adjustment}
      failureText="Bulk update failed."
      submitLabel="Apply"
      busyLabel="Applying..."
      submitDisabled={!entries.length || paidSoFar.isLoading}
      onSubmit={handleSubmit((form) => adjustment.run(form, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <Typography variant="body2">
        {`Use a saved shift template or override break minutes for the ${countOf(entries.length, 'selected entry', 'selected entries')}. Existing approvals stay in place.`}
      </Typography>
      <FailureAlert error={error} fallback="Failed to load shift templates." onRetry={refetch} />
      <FailureAlert
        of={paidSoFar}
        fallback="It could not be read whether these breaks are paid. Check the switch below."
        words="fixed"
        onRetry={paidSoFar.refetch}
      />
      <FormSelect
        control={control}
        name="templateId"
        rules={{ onChange: takeOverPaid }}
        label="Shift template"
        helperText="Optional — pulls break window + paid/unpaid from the template."
        options={[
          { value: '', label: 'No template' },
          ...templates.map(({ id, name }) => ({ value: id, label: name })),
        ]}
      />
      <FormNumber
        control={control}
        name="breakMinutes"
        min={0}
        label="Break minutes override"
        helperText="Leave blank to keep the template default. Example: 30"
      />
      <FormSwitch
        control={control}
        name="breakPaid"
        label="Break is paid"
        helperText={
          staysAsItIs
            ? 'Some of these breaks are paid, others are not. They stay so unless you press this.'
            : 'Off, the break is taken off the paid hours.'
        }
      />
    </FormDialog>
  )
}
