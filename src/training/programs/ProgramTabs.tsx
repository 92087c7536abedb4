/*
 * Builds the two admin tabs for sets and collections from one shared component that differs by
 * kind. A list of programs stands beside the panel of the selected one, and both lists and
 * selections are kept in admin under that kind. Choosing a card changes the selection, while its
 * edit button opens the program editor without selecting. A saved program goes to
 * selection.selectSaved. The collections tab adds a search and a category filter above its list.
 */
import { type ReactNode, useState } from 'react'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { ListWithDetails } from '../admin/ListWithDetails'
import { AddButton, CategoryFilter, ListSearch } from '../admin/listControls'
import { PagedRecords } from '../admin/PagedRecords'
import { ActiveChip } from '../admin/recordParts'
import { SelectableCard } from '../admin/SelectableCard'
import type { TabProps } from '../admin/useTrainingAdmin'
import { ProgramEditor } from './ProgramEditor'
import { ProgramPanel } from './ProgramPanel'
import { itemCountLabel, type ProgramKind, type TrainingProgram } from './program'
import { programTexts } from './programTexts'
import { useItemPickers } from './useItemPickers'

export const SetsTab = ({ admin }: TabProps) => <ProgramTab admin={admin} kind="sets" />

export function CollectionsTab({ admin }: TabProps) {
  // The wording follows the filters as sent, not what is being typed, so that it fits the list on
  // screen.
  const { search, category } = admin.libraryFilters.sent
  const noMatch = 'No collections match these filters. Try another category or create a new collection.'
  // Without a filter the text is undefined, which lets the default in ProgramTab apply. An empty
  // string would not do that and would leave the message blank.
  return (
    <ProgramTab admin={admin} kind="collections" emptyText={search || category ? noMatch : undefined}>
      <FilterBar>
        <ListSearch list={admin.lists.collections} filter={admin.libraryFilters} />
        <CategoryFilter admin={admin} />
      </FilterBar>
    </ProgramTab>
  )
}

interface Props extends TabProps {
  kind: ProgramKind
  emptyText?: string
  /** The list's filters. */
  children?: ReactNode
}

/**
 * The default for emptyText reads kind, so kind has to stay before it in the parameter list.
 */
function ProgramTab({ admin, kind, emptyText = programTexts[kind].empty, children }: Props) {
  const texts = programTexts[kind]
  const selection = admin.selected[kind]
  // While nothing is selected there is no record, so no panel is mounted. The panel is keyed by
  // the record's id: selecting another program remounts it and closes any dialog left open for the
  // previous one.
  const { record } = selection
  // Held here and not in the panel, so the pickers outlive the remount that comes with each new
  // selection.
  const pickers = useItemPickers(kind)
  // Null means closed, an empty object a new program, and a program from the list an edit.
  const [edited, setEdited] = useState<Partial<TrainingProgram> | null>(null)

  // Leads from choosing an item's content to the library, where the asset editor opens with the
  // document type already set.
  function createDocument() {
    admin.openTab('library')
    admin.editAsset({ asset_type: 'document' })
  }

  return (
    <ListWithDetails
      selectedId={record?.id}
      prompt={texts.prompt}
      details={
        record && (
          <ProgramPanel
            key={record.id}
            kind={kind}
            program={record}
            selection={selection}
            pickers={pickers}
            onCreateDocument={createDocument}
          />
        )
      }
    >
      <Row>
        <AddButton hint={texts.createHint} onClick={() => setEdited({})}>
          {texts.create}
        </AddButton>
      </Row>
      {children}
      <PagedRecords<ProgramKind> list={admin.lists[kind]} what={texts.what} emptyText={emptyText}>
        {(programs) =>
          programs.map((program) => (
            <SelectableCard
              key={program.id}
              title={program.name ?? ''}
              description={program.description}
              selected={program.id === record?.id}
              onSelect={() => selection.select(program)}
              onEdit={() => setEdited(program)}
            >
              <ActiveChip isActive={program.is_active} />
              {program.category && <StatusChip label={program.category} />}
              <StatusChip label={itemCountLabel(program)} />
              <StatusChip label={texts.chip} />
            </SelectableCard>
          ))
        }
      </PagedRecords>
      {edited && (
        <ProgramEditor
          kind={kind}
          program={edited}
          categories={admin.categories}
          onSaved={selection.selectSaved}
          onClose={() => setEdited(null)}
        />
      )}
    </ListWithDetails>
  )
}
