/*
 * Shows the selected program with its header, its buttons for adding content and its items. The
 * header comes from the program prop, while the items come from the selection's details query, so
 * the header can be there before the items are. Two pieces of local state decide which dialog is
 * mounted: the item editor or the copying of a collection. Both dialogs pass their answer to
 * selection.update, which keeps the panel in step with what was saved.
 */
import { useState } from 'react'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { AddButton } from '../admin/listControls'
import { ActiveChip, Description } from '../admin/recordParts'
import type { SelectedRecord } from '../admin/useSelectedRecord'
import type { TrainingItem } from '../content/item'
import { Note } from '../content/Note'
import { CopyCollectionDialog } from './CopyCollectionDialog'
import type { ContentChoice } from './ItemContentField'
import { ItemEditor } from './ItemEditor'
import { ProgramItems } from './ProgramItems'
import type { ProgramKind, TrainingProgram } from './program'
import { programTexts } from './programTexts'

/**
 * The item is left out because the panel supplies it from its own state; the rest of the choice is
 * passed through to the item editor unchanged.
 */
interface Props extends Omit<ContentChoice, 'item'> {
  program: TrainingProgram
  selection: SelectedRecord<ProgramKind>
}

export function ProgramPanel({ program, selection, ...choice }: Props) {
  const { kind, pickers } = choice
  const texts = programTexts[kind]
  // Copying a collection is offered for sets only. Both buttons that open the copy dialog depend
  // on this, so it cannot open for a collection.
  const isSet = kind === 'sets'
  // Null keeps the editor closed. An empty object opens it for a new item, which itemFormOf turns
  // into a video; a shortcut presets the type, for example { item_type: 'quiz' }; and a complete
  // item opens it for editing. Closing sets null again, which unmounts the editor, so the next
  // opening starts with fresh form defaults.
  const [edited, setEdited] = useState<Partial<TrainingItem> | null>(null)
  // Separate from the edited item, since a copy brings in a whole collection and has no item to
  // start from.
  const [isCopying, setIsCopying] = useState(false)

  return (
    <SectionCard
      title={program.name}
      description={<Description text={program.description} length={150} />}
      actions={
        <>
          {program.category && <StatusChip label={program.category} />}
          <ActiveChip isActive={program.is_active} />
          {isSet && (
            <AddButton hint="Copy a reusable group of content into this set." onClick={() => setIsCopying(true)}>
              Add collection
            </AddButton>
          )}
          <AddButton variant="outlined" hint={texts.items.addHint} onClick={() => setEdited({})}>
            Add item
          </AddButton>
        </>
      }
    >
      {!isSet && (
        <Note>
          Collections are templates. Adding a collection into a Training Set copies the current items; future collection
          edits do not silently change existing sets.
        </Note>
      )}
      <Row sx={{ gap: 0.5 }}>
        {texts.shortcuts.map(({ type, label, hint }) => (
          <AddButton
            key={type}
            size="small"
            variant="text"
            startIcon={null}
            hint={hint}
            onClick={() => setEdited({ item_type: type })}
          >
            {label}
          </AddButton>
        ))}
        {isSet && (
          <AddButton
            size="small"
            variant="outlined"
            startIcon={null}
            hint="Copy all current items from a reusable collection into this set. Future collection edits do not update this set automatically."
            onClick={() => setIsCopying(true)}
          >
            Collection group
          </AddButton>
        )}
      </Row>
      <Loaded query={selection.details} what="items" failureText={texts.loadFailure}>
        {({ items }) =>
          items?.length ? (
            <ProgramItems kind={kind} items={items} selection={selection} onEdit={setEdited} />
          ) : (
            <EmptyState>{texts.items.empty}</EmptyState>
          )
        }
      </Loaded>
      {edited && (
        <ItemEditor
          {...choice}
          item={edited}
          programId={program.id}
          onSaved={selection.update}
          onClose={() => setEdited(null)}
        />
      )}
      {isCopying && (
        <CopyCollectionDialog
          setId={program.id}
          collections={pickers.collections}
          onCopied={selection.update}
          onClose={() => setIsCopying(false)}
        />
      )}
    </SectionCard>
  )
}
