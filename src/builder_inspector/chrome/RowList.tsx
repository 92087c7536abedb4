/*
 * Provides the frame shared by lists of editable rows, while the caller renders the fields of a
 * row. Items come in as props and stay unmodified: adding, editing and deleting build a new array
 * for `onChange`.
 */
import Add from '@mui/icons-material/Add'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { Muted } from '@/core/ui/Muted'
import { PanelGroup } from '../style_parts/PanelGroup'
import type { EnteredRows } from './useEnteredRows'

interface RowControls<Row> {
  index: number
  /** "Link 2", for the names of the row's buttons. */
  name: string
  /**
   * Merges the given fields into the row. Pass fields that change together in one call: two calls
   * from the same render start from the same list, and the second would lack the first one's
   * change.
   */
  set: (fields: Partial<Row>) => void
  deleteButton: ReactNode
}

interface Props<Row> extends EnteredRows<Row> {
  title: string
  helperText?: string
  /** What one row is called, with its {{number}}. */
  rowName: string
  addLabel: string
  emptyText: string
  /**
   * At this many rows the add button is disabled; a longer list that comes in is still shown
   * whole.
   */
  max: number
  blank: Row
  children: (row: Row, controls: RowControls<Row>) => ReactNode
}

/** A titled list whose rows are added, edited and deleted; every change reports the whole list. */
export function RowList<Row>({ items, onChange, title, helperText, rowName, children, ...list }: Props<Row>) {
  const texts = useTexts(brandingTexts).lists
  const addButton = (
    <Button
      size="small"
      startIcon={<Add />}
      disabled={items.length >= list.max}
      onClick={() => onChange([...items, list.blank])}
    >
      {list.addLabel}
    </Button>
  )

  return (
    <PanelGroup title={title} caption={helperText} action={addButton}>
      {items.length === 0 && <Muted>{list.emptyText}</Muted>}
      {items.map((row, index) => {
        const name = fill(rowName, { number: index + 1 })
        // `with` copies the list and swaps one place, so the other rows keep their identity.
        const set = (fields: Partial<Row>) => onChange(items.with(index, { ...row, ...fields }))
        const deleteButton = (
          <IconAction label={fill(texts.delete, { row: name })} onClick={() => onChange(items.toSpliced(index, 1))}>
            <DeleteOutlined fontSize="small" />
          </IconAction>
        )
        // Keyed by position, as rows carry no id. An edited row thus keeps its input and focus,
        // but state held inside a row's fields would stay with the position after a deletion.
        return (
          <Stack key={index} role="group" aria-label={name} useFlexGap spacing={1.75}>
            {children(row, { index, name, set, deleteButton })}
          </Stack>
        )
      })}
    </PanelGroup>
  )
}
