import type { Cell } from '@/core/files/csv'
import { saveWorkbook } from '@/core/files/saveWorkbook'
import { isRecord } from '@/core/isRecord'
import type { PlacedEntry } from './calendarEntries'

function cellOf(value: unknown): Cell {
  if (Array.isArray(value)) return value.map(cellOf).join(', ')
  return isRecord(value) ? JSON.stringify(value) : (value as Cell)
}

/** One row an entry, and a column for every field that any of them has. */
export function exportSchedule(entries: PlacedEntry[]) {
  const records = entries.map(({ startMs: _, endMs: __, ...fields }): Record<string, unknown> => fields)
  const columns = [...new Set(records.flatMap(Object.keys))]
  const rows = records.map((record) => columns.map((name) => cellOf(record[name])))
  return saveWorkbook('schedule.xlsx', [columns, ...rows], 'Schedule')
}
