import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import { Fragment, type ReactNode, useRef, useState } from 'react'
import { parseJsonArray } from '@/public_site/shared/sectionValues'
import { FieldGroup } from '../fields/FieldGroup'
import type { Update } from '../shared/sectionEditor'
import { RowKeys } from './RowKeys'

export interface ListProps {
  label: string
  /** The list as it is stored. */
  value: unknown
  onUpdate: Update<unknown>
}

export interface ListRow {
  entry: unknown
  /** Its place, from 1. */
  number: number
  /** Both stay bound to this row when others are added or removed. */
  update: Update<unknown>
  remove: () => void
  /** For the row's own button, which goes with the row: the focus stays in the list. */
  removeByButton: () => void
}

interface Props extends ListProps {
  addLabel: string
  newEntry: unknown
  readList?: (stored: unknown) => unknown[]
  children: (row: ListRow) => ReactNode
}

/** The rows of a stored list under its name, and the button that adds one. */
export function EntryList({ label, value, onUpdate, addLabel, newEntry, readList = parseJsonArray, children }: Props) {
  const [rowKeys] = useState(() => new RowKeys())
  const addButton = useRef<HTMLButtonElement>(null)
  const entries = readList(value)

  function changeList(change: (list: readonly unknown[]) => readonly unknown[]) {
    onUpdate((stored) => {
      const list = readList(stored)
      const changed = change(list)
      return changed === list ? stored : changed
    })
  }

  function rowAt(key: number, index: number): ListRow {
    const remove = () => changeList((list) => rowKeys.remove(list, key))
    return {
      entry: entries[index],
      number: index + 1,
      update: (change) => changeList((list) => rowKeys.change(list, key, change)),
      remove,
      removeByButton() {
        addButton.current?.focus({ preventScroll: true })
        remove()
      },
    }
  }

  return (
    <FieldGroup label={label}>
      {rowKeys.of(entries).map((key, index) => (
        <Fragment key={key}>{children(rowAt(key, index))}</Fragment>
      ))}
      <Button
        ref={addButton}
        size="small"
        variant="outlined"
        startIcon={<Add />}
        onClick={() => changeList((list) => rowKeys.append(list, structuredClone(newEntry)))}
        sx={{ alignSelf: 'flex-start' }}
      >
        {addLabel}
      </Button>
    </FieldGroup>
  )
}
