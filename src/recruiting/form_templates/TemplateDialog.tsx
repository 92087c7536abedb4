/*
 * Lets staff create a form template or change a stored one, and saves the result. A new template
 * starts from the default draft, while a stored one is read by id and shown until the first edit
 * puts a local copy in its place. Saving checks the draft first, then either creates it or reads
 * the template again and joins the local edits with what is stored by then. Other parts of the app
 * learn of the save through the template signals.
 */
import { skipToken, useQuery } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { Loaded } from '@/core/ui/Loaded'
import { serializeFormFields } from '../forms/formFields'
import { formTemplateQueries, formTemplatesApi } from '../forms/formTemplatesApi'
import { TemplateInputs } from './TemplateInputs'
import {
  defaultTemplateDraft,
  jsonText,
  type TemplateDraft,
  templateBody,
  templateBodyOf,
  templateDraftOf,
  templatePartsOf,
} from './templateDraft'
import { announceTemplateCreated, announceTemplatesUpdated } from './templateSignals'

/**
 * The id asked for is spread last, so the draft carries it whatever the response holds.
 */
const readDraft = async (id: number) => templateDraftOf({ ...(await formTemplatesApi.get(id)), id })

/** A stored template, or the profession of a new one. */
export type TemplateToEdit = { id: number; professionKey?: undefined } | { id?: undefined; professionKey: string }

interface Props {
  template: TemplateToEdit
  professionKeysInUse: string[]
  onClose: () => void
}

export function TemplateDialog({ template: { id, professionKey }, professionKeysInUse, onClose }: Props) {
  // Under a key of its own: editing begins from a fresh read, never from the copy that the composer holds.
  const stored = useQuery({
    queryKey: ['form-template-draft', id],
    queryFn: id === undefined ? skipToken : () => readDraft(id),
  })
  // Stays undefined for a stored template until the first edit, so the dialog shows the query's
  // data up to then.
  const [edited, setEdited] = useState(id === undefined ? { ...defaultTemplateDraft, professionKey } : undefined)
  const draft = edited ?? stored.data
  /** What the edits began from: the template is read again while they stand. */
  const shown = useRef<TemplateDraft>(undefined)

  // The base is set by the first edit only. Later edits, or a new read of the template, must not
  // move it, or the join on saving would compare against the wrong starting point.
  function edit(next: TemplateDraft) {
    shown.current ??= draft
    setEdited(next)
  }

  const saving = useAction({
    async mutationFn(saved: TemplateDraft) {
      const body = templateBodyOf(saved)
      // Runs after templateBodyOf has accepted the draft, so a refused draft keeps its text as
      // typed. Both JSON texts then show what the body holds.
      setEdited({ ...saved, fieldsText: serializeFormFields(body.fields), schemaText: jsonText(body.schema) })
      if (saved.id !== null) {
        const latest = templatePartsOf(await readDraft(saved.id))
        // Base, edited and latest, in that order. Without any edit the draft is its own base and
        // so counts as unchanged.
        const joined = await joinEdits(templatePartsOf(shown.current ?? saved), templatePartsOf(saved), latest)
        return formTemplatesApi.update(saved.id, templateBody(joined))
      }
      const created = await formTemplatesApi.create(body)
      announceTemplateCreated({
        id: created?.id ?? null,
        professionKey: created?.profession_key || body.profession_key,
      })
    },
    once: true,
    invalidates: [formTemplateQueries],
    successText: id === undefined ? 'Template created' : 'Template updated',
    onSuccess: announceTemplatesUpdated,
  })

  return (
    <FormDialog
      title={id === undefined ? 'New Template' : 'Edit Template'}
      maxWidth="md"
      action={saving}
      failureText={errorMessage(saving.error, 'Failed to save template')}
      submitDisabled={!draft}
      onSubmit={() => draft && saving.run(draft, { onSuccess: onClose })}
      onClose={onClose}
    >
      {draft ? (
        <TemplateInputs draft={draft} onChange={edit} professionKeysInUse={professionKeysInUse} />
      ) : (
        <Loaded query={stored} what="template" failureText="Failed to load template" rows={6}>
          {() => null}
        </Loaded>
      )}
    </FormDialog>
  )
}
