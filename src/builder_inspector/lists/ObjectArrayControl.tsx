/*
 * Joins EntryList, which owns the rows, to a form drawn by the caller: the form gets each entry as
 * a record, and its changes go back through the row's update.
 */
import type { ReactNode } from 'react'
import type { SchemaField, Values } from '../schemas/sectionSchema'
import type { Update } from '../shared/sectionEditor'
import { EntryBox } from './EntryBox'
import { EntryList, type ListProps } from './EntryList'
import { changeRecordEntry, readRecordEntry } from './listEntries'

interface Props extends ListProps {
  /**
   * Its `newEntry` starts an added row and fills gaps in a changed one; `textEntry` names the key
   * for a bare text.
   */
  field: SchemaField
  addLabel: string
  removeWith: 'icon' | 'text'
  /** Draws the form of one entry. */
  children: (values: Values, onUpdate: Update<Values>) => ReactNode
}

/** A list of records, each in a small form of its own. */
export const ObjectArrayControl = ({ field, removeWith, children, ...list }: Props) => (
  <EntryList {...list} newEntry={field.newEntry ?? {}}>
    {(row) => (
      <EntryBox label={list.label} row={row} removeWith={removeWith}>
        {children(readRecordEntry(row.entry, field), (change) =>
          row.update((entry) => changeRecordEntry(entry, field, change)),
        )}
      </EntryBox>
    )}
  </EntryList>
)
