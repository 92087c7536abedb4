/*
 * Offers the usable collections for copying into one training set. The dialog stores the chosen id
 * and derives the collection from the query's current data, which drives the submit button and the
 * summary alike. Submitting runs the copy request through useAction, which is told to invalidate
 * the pages of sets; on success onCopied receives the answer and onClose is called.
 */
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { everyPageOf } from '../admin/trainingApi'
import { ChipRow } from '../content/ChipRow'
import { itemKindSummary } from '../content/item'
import { Note } from '../content/Note'
import { isUsable, itemCountLabel, type TrainingProgram } from './program'
import { type ProgramAnswer, programsApi } from './programsApi'
import type { ItemPickers } from './useItemPickers'

interface Props {
  setId: number
  collections: ItemPickers['collections']
  onCopied: (answer: ProgramAnswer) => unknown
  onClose: () => void
}

/**
 * Joins name, item count and category with dots; filter drops an empty part, so a collection
 * without a category gets no trailing dot.
 */
const optionOf = (collection: TrainingProgram) => ({
  value: collection.id,
  label: [collection.name, itemCountLabel(collection), collection.category].filter(Boolean).join(' · '),
})

export function CopyCollectionDialog({ setId, collections, onCopied, onClose }: Props) {
  // Holds the id rather than the collection, so a reload of the list cannot leave an outdated copy
  // here. The empty value stands for no choice yet.
  const [chosenId, setChosenId] = useState<number | ''>('')
  // Until the query has data this is an empty list, which leaves nothing to choose and submitting
  // disabled.
  const eligible = collections.data?.items?.filter(isUsable) ?? []
  // Looked up anew at each render: if a reload drops the collection or it stops being usable,
  // `chosen` becomes undefined, the summary goes and the button is disabled.
  const chosen = eligible.find(({ id }) => id === chosenId)
  const copy = useAction({
    // The request is made from two ids, the set's and the collection's; the items themselves are
    // not passed along.
    mutationFn: (collectionId: number) => programsApi.copyCollectionIntoSet(setId, collectionId),
    invalidates: [everyPageOf('sets')],
    // The back end's own message wins, and the fixed text covers an answer without one.
    successText: (answer) => answer?.message || 'Collection copied into training set.',
    onSuccess: onCopied,
    once: true,
  })

  return (
    <FormDialog
      title="Add collection to training set"
      submitLabel="Copy collection"
      submitDisabled={!chosen}
      action={copy}
      failureText="Unable to add collection to training set."
      onSubmit={() => chosen && copy.run(chosen.id, { onSuccess: onClose })}
      onClose={onClose}
    >
      <Note>
        This copies the collection’s current items into the training set. Future collection edits will not silently
        change this set.
      </Note>
      <Loaded query={collections} what="collections" rows={1}>
        {() =>
          eligible.length ? (
            <SelectField<number | ''>
              label="Collection"
              options={eligible.map(optionOf)}
              value={chosenId}
              onChange={setChosenId}
            />
          ) : (
            <Note severity="warning">Create an active collection with at least one item first.</Note>
          )
        }
      </Loaded>
      {chosen && <CollectionSummary collection={chosen} />}
    </FormDialog>
  )
}

/**
 * Shows what is about to be copied before the user submits. The chips for category and kinds are
 * left out when there is nothing to put in them.
 */
function CollectionSummary({ collection }: { collection: TrainingProgram }) {
  // A collection that came without its items is summed up as an empty one, while the count chip
  // gets its text from the collection itself.
  const kinds = itemKindSummary(collection.items ?? [])
  return (
    <SectionCard title={collection.name}>
      <ChipRow>
        {collection.category && <StatusChip label={collection.category} />}
        <StatusChip label={itemCountLabel(collection)} />
        {kinds && <StatusChip label={kinds} />}
      </ChipRow>
      <Muted>Copy-on-add keeps this set stable if the collection changes later.</Muted>
    </SectionCard>
  )
}
