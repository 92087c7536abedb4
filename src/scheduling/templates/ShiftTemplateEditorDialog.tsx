/*
 * Lets a user write a new shift template or change one picked from the list below the form. The
 * typed values live in `form`, while `loaded` keeps the template as it was when picked. Saving
 * first rereads the stored template, then either creates a new one or merges the edits with what
 * is stored now. Deleting the template under edit clears `form.id`, so the same save then creates
 * one from the values still typed.
 */
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { TimeField } from '@/core/dates/TimeField'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { BreakStrategyFields } from '../fields/BreakStrategyFields'
import { textField } from '../fields/textField'
import { editBreakForm } from '../shared/breakPolicy'
import { type ShiftTemplate, toTemplateListEntry } from '../shared/shiftTemplate'
import {
  createShiftTemplate,
  putShiftTemplate,
  reloadShiftTemplate,
  shiftTemplatesQuery,
} from '../shared/shiftTemplatesApi'
import { WeekdayChecks } from '../shared/WeekdayChecks'
import { shiftTemplateWeekdays } from '../shared/weekdays'
import { ExistingTemplates } from './ExistingTemplates'
import { formOfTemplate, newTemplateForm, type TemplateForm, templateBody } from './templateForm'

const HINTS = { breakStart: 'Optional default pause', breakMinutes: 'Used when start/end empty' }

/**
 * The picked and the reread template both become forms by this one route, so the merge compares
 * values of the same shape.
 */
const formOf = (template: ShiftTemplate) => formOfTemplate(toTemplateListEntry(template))

/** The shift page's editor: one template with its break rule, above the list of all. */
export function ShiftTemplateEditorDialog({ onClose }: { onClose: () => void }) {
  // A list already in the cache is shown as it is when the dialog opens; without cached data the
  // query still loads.
  const templates = useQuery({ ...shiftTemplatesQuery, refetchOnMount: false })
  const [form, setForm] = useState(newTemplateForm)
  // Stays as picked while the form changes, because the merge needs the values the edits started
  // from.
  const [loaded, setLoaded] = useState<ShiftTemplate>()
  const labelInput = useRef<HTMLInputElement>(null)
  const change = (fields: Partial<TemplateForm>) => setForm((current) => ({ ...current, ...fields }))
  const save = useAction({
    // Runs ahead of the write and hands its result on as `stored`. Undefined means there is
    // nothing to update, either for a new template or after the edited one was deleted.
    read: async () => (form.id !== null && loaded ? reloadShiftTemplate(loaded) : undefined),
    async mutationFn(_, stored) {
      // `templateBody` throws on missing fields while the argument is being built, so an
      // incomplete form sends no create request.
      if (!loaded || !stored) return createShiftTemplate(templateBody(form))
      // The merge gets three versions: as picked, as typed and as stored now. `stored` also
      // supplies the type and role, which the form does not hold.
      return putShiftTemplate(stored.id, templateBody(await joinEdits(formOf(loaded), form, formOf(stored)), stored))
    },
    invalidates: [shiftTemplatesQuery],
    successText: 'Template saved successfully.',
    once: true,
  })

  // Both states must change together: a form from one template with `loaded` from another would
  // give the merge a wrong starting point.
  function edit(template: ShiftTemplate) {
    setLoaded(template)
    setForm(formOf(template))
    labelInput.current?.focus()
  }

  return (
    <FormDialog
      title="Shift Template Editor"
      submitLabel="Save Template"
      action={save}
      failureText="Error saving template."
      onSubmit={() => save.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
    >
      <TextField label="Template Label" inputRef={labelInput} {...textField(form, change, 'label')} />
      <AutoGrid min={150}>
        <TimeField label="Start Time" {...textField(form, change, 'start')} />
        <TimeField label="End Time" {...textField(form, change, 'end')} />
      </AutoGrid>
      <Section title="Break strategy (template)">
        <BreakStrategyFields form={form} onChange={(fields) => setForm(editBreakForm(form, fields))} hints={HINTS} />
      </Section>
      <Muted variant="caption">
        These defaults flow into shift assignments and employee clock breaks, so values here should mirror your labour
        policy.
      </Muted>
      <WeekdayChecks
        label="Select Days"
        days={shiftTemplateWeekdays}
        value={form.days}
        onChange={(days) => change({ days })}
      />
      <Divider />
      <ExistingTemplates
        templates={templates}
        editedId={form.id}
        onEdit={edit}
        onDeleted={(id) => setForm((current) => (current.id === id ? { ...current, id: null } : current))}
      />
    </FormDialog>
  )
}
