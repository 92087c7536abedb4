/*
 * Holds the editable copy of a lead and saves what was changed in it. The record is turned into
 * form values, with the callback written in the viewer's zone; on submit the form is compared with
 * the stored values, and only the differences go to the back end, with the callback turned back
 * into UTC.
 */
import { useState } from 'react'
import { isoToZonedInput, zonedInputToUtcIso } from '@/core/dates/timezoneUtils'
import { useAction } from '@/core/http/useAction'
import { changedFields } from '@/core/ui/form/changedFields'
import { useStoredForm } from '@/core/ui/form/useStoredForm'
import { banner } from '../../common/banner'
import { askAboutCallback } from '../actions/changedLeads'
import { crmApi } from '../crmApi'
import { leadData } from '../crmQueries'
import type { LeadTexts, SalesLead } from '../records/salesLead'
import { leadTexts } from '../records/salesLead'
import { useLeadWords } from './useLeadWords'

type LeadEditForm = LeadTexts & { priority: number | null; callback_at: string }

/** The edited copy of a lead. A reload leaves it alone; it is filled anew when editing begins and after a save. */
export function useLeadEditor(lead: SalesLead, startsEditing: boolean) {
  const { zone } = useLeadWords()
  // Used for the first fill, for each new start of editing and for the saved reply, so all three
  // give the same shape and a missing priority counts as 0.
  const formOf = (record: SalesLead): LeadEditForm => ({
    ...leadTexts(record),
    priority: record.priority ?? 0,
    callback_at: isoToZonedInput(record.callback_at, zone),
  })
  const [isEditing, setIsEditing] = useState(startsEditing)
  const { form: editor, stored: loaded, takeSaved } = useStoredForm({ defaultValues: formOf(lead) })

  const save = useAction({
    // Undefined means unchanged, and such a key is left out of the request. A cleared priority
    // arrives as null and is sent as 0.
    mutationFn({ callback_at, priority, ...texts }: Partial<LeadEditForm>) {
      return crmApi.updateLead(lead.id, {
        ...texts,
        ...(priority !== undefined && { priority: priority ?? 0 }),
        ...(callback_at !== undefined && { callback_at: zonedInputToUtcIso(callback_at, zone) }),
      })
    },
    // An unchanged callback needs no question, so that check is skipped.
    questionBefore: async ({ callback_at }) =>
      callback_at === undefined ? null : askAboutCallback(lead.id, loaded.callback_at, callback_at, zone),
    invalidates: [leadData],
    successText: 'Lead updated.',
    failureText: 'Failed to update lead.',
    notice: banner,
  })

  return {
    isEditing,
    isSaving: save.isPending,
    control: editor.control,
    // Refills from the present lead, which also drops whatever a cancelled edit left behind.
    begin() {
      editor.reset(formOf(lead))
      setIsEditing(true)
    },
    cancel: () => setIsEditing(false),
    submit: editor.handleSubmit((form) =>
      save.run(changedFields(loaded, form), {
        onSuccess: (saved) => saved.lead && takeSaved(formOf(saved.lead), form),
      }),
    ),
  }
}

export type LeadEditor = ReturnType<typeof useLeadEditor>
