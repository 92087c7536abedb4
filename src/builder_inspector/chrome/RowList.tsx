import Add from '@mui/icons-material/Add'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { IconAction } from '@/core/ui/IconAction'
import { Muted } from '@/core/ui/Muted'
import { PanelGroup } from '../style_parts/PanelGroup'
import type { EnteredRows } from './useEnteredRows'

interface RowControls<Row> {
  index: number
  /** "Link 2", for the names of the row's buttons. */
  name: string
  set: (fields: Partial<Row>) => void
  deleteButton: ReactNode
}

interface Props<Row> extends EnteredRows<Row> {
  title: string
  helperText?: string
  /** What one row is called. */
  noun: string
  addLabel: string
  emptyText: string
  max: number
  blank: Row
  children: (row: Row, controls: RowControls<Row>) => ReactNode
}

/** A titled list whose rows are added, edited and deleted; every change reports the whole list. */
export function RowList<Row>({ items, onChange, title, helperText, noun, children, ...list }: Props<Row>) {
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
        const name = `${noun} ${index + 1}`
        const set = (fields: Partial<Row>) => onChange(items.with(index, { ...row, ...fields }))
        const deleteButton = (
          <IconAction label={`Delete ${name}`} onClick={() => onChange(items.toSpliced(index, 1))}>
            <DeleteOutlined fontSize="small" />
          </IconAction>
        )
        return (
          <Stack key={index} role="group" aria-label={name} useFlexGap spacing={1.75}>
            {children(row, { index, name, set, deleteButton })}
          </Stack>
        )
      })}
    </PanelGroup>
  )
}
