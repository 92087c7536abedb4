/*
 * Shows the dialog that adds an item to a set or collection, or edits an existing one. The fields
 * start from itemFormOf(item), and the watched type decides which further fields and notes appear.
 * On submit, an existing item is first read again and its newest state joined with the edits; a
 * new item is sent as filled in. The program answer then goes to onSaved, and a successful run
 * also closes the dialog through onClose.
 */
import { useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { DescriptionField } from '../admin/editorFields'
import { everyPageOf } from '../admin/trainingApi'
import { loadRecord } from '../admin/useSelectedRecord'
import { withChosen } from '../admin/withChosen'
import { isViewOnly } from '../content/asset'
import type { TrainingItemType } from '../content/item'
import { Note } from '../content/Note'
import { type ContentChoice, ItemContentField } from './ItemContentField'
import { type ItemForm, itemFormOf } from './itemForm'
import { type ProgramAnswer, programsApi } from './programsApi'
import { programTexts } from './programTexts'

/**
 * The type parameter ties the keys to TrainingItemType, so a misspelled type does not compile.
 */
const TYPE_OPTIONS = optionsOf<TrainingItemType>({
  video: 'Existing video',
  document: 'Existing document',
  quiz: 'Existing quiz',
  acknowledgement: 'Acknowledgement',
  live_session: 'Live session stub',
})

interface Props extends ContentChoice {
  programId: number
  onSaved: (answer: ProgramAnswer) => unknown
  onClose: () => void
}

export function ItemEditor({ programId, onSaved, onClose, ...choice }: Props) {
  // An item without an id means a new one: it changes the title, skips the fresh read and turns
  // the save into a create.
  const { kind, item } = choice
  const texts = programTexts[kind].items
  // The defaults come from the item at mount, so a different item needs a newly mounted dialog.
  const { control, handleSubmit, reset } = useForm<ItemForm>({ defaultValues: itemFormOf(item) })
  const [type, isRequired, assetId] = useWatch({ control, name: ['item_type', 'is_required', 'asset_id'] })
  const isSession = type === 'live_session'
  // The item's own asset is handed over beside the picker's list, which may still be loading. With
  // no asset chosen, assetId is an empty string that equals no numeric id, so asset is undefined.
  const asset = withChosen(choice.pickers.assets.data?.items, item.asset).find(({ id }) => id === assetId)
  const save = useAction({
    // For a new item this gives undefined, so there is nothing to join. If the item is no longer
    // in the loaded record, the item the dialog was opened with stands in as the latest state.
    read: async () =>
      item.id && itemFormOf((await loadRecord(kind, programId))?.items?.find(({ id }) => id === item.id) ?? item),
    async mutationFn(form: ItemForm, latest) {
      // All three states come from itemFormOf and so have the same fields and the same defaults:
      // as opened, as submitted and as stored now. The base is the item prop and not the form's
      // defaults, because choosing another type resets those to a blank form of that type.
      const edited = latest ? await joinEdits(itemFormOf(item), form, latest) : form
      return programsApi.saveItem(kind, programId, item.id, edited)
    },
    invalidates: [everyPageOf(kind)],
    successText: texts.saved,
    onSuccess: onSaved,
    once: true,
  })

  return (
    <FormDialog
      title={item.id ? texts.editTitle : texts.createTitle}
      submitLabel="Save item"
      action={save}
      failureText={texts.saveFailure}
      onSubmit={handleSubmit((form) => save.run(form, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <SelectField
        label="Item type"
        options={TYPE_OPTIONS}
        value={type}
        onChange={(item_type) => reset(itemFormOf({ item_type }))}
      />
      <ItemContentField {...choice} control={control} type={type} />
      {isSession && (
        <Note>
          This is a placeholder only. It does not create a Team Meeting, Jitsi room, attendance workflow, or completion
          action yet.
        </Note>
      )}
      <FormText control={control} name="title_override" label={isSession ? 'Session title' : 'Title override'} />
      <DescriptionField control={control} name="description_override" label="Description override" />
      {type === 'acknowledgement' && (
        <FormText
          control={control}
          name="acknowledgement_text"
          label="Acknowledgement text"
          helperText="Example: I have read and understood this training."
          multiline
          minRows={3}
        />
      )}
      {isSession && (
        <AutoGrid>
          <FormText control={control} name="scheduled_at" label="Scheduled date/time" placeholder="2026-05-01 14:00" />
          <FormText control={control} name="meeting_link" label="Meeting link" placeholder="Paste meeting URL later" />
        </AutoGrid>
      )}
      <FormSwitch control={control} name="is_required" label={isRequired ? 'Required item' : 'Optional item'} />
      {isRequired && isViewOnly(asset) && (
        <Note severity="warning">
          Whether this link is watched cannot be checked, so a required item may stay open for everybody. Make it
          optional, or link to a single video on YouTube or Vimeo.
        </Note>
      )}
      {kind === 'sets' && item.id && !isSession && (
        <Note>
          Whoever has completed this item may stay completed. If everybody has to do the new content, add a new item and
          remove this one.
        </Note>
      )}
    </FormDialog>
  )
}
