/*
 * Lays out a list of people or departments as rows of name, figure, caption and chips, and gives
 * the fallback name for rows without a department.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { type ChipText, FigureChips } from '../shared/Chips'

interface PersonRow {
  name: ReactNode
  figure: ReactNode
  caption?: ReactNode
  chips?: ChipText[]
}

/**
 * An empty name is treated like a missing one, so a heading is never blank.
 */
export const departmentOf = ({ department_name }: { department_name?: string | null }) =>
  department_name || 'Unassigned'

/** Employees or departments, each with one figure and its details. */
export function PersonRows({ rows, emptyText }: { rows: PersonRow[]; emptyText: string }) {
  if (!rows.length) return <Muted>{emptyText}</Muted>
  // Rows carry no id and names may be elements or repeat, so the position is the key. That holds
  // as long as a row keeps no state of its own.
  return (
    <Stack spacing={1.25} divider={<Divider />}>
      {rows.map(({ name, figure, caption, chips = [] }, index) => (
        <Stack key={index} spacing={0.5}>
          <Row justify="between" sx={{ typography: 'subtitle2', fontVariantNumeric: 'tabular-nums' }}>
            <span>{name}</span>
            <span>{figure}</span>
          </Row>
          {caption && <Muted variant="caption">{caption}</Muted>}
          <FigureChips items={chips} />
        </Stack>
      ))}
    </Stack>
  )
}
