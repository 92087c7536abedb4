import { isRecord } from '@/core/isRecord'
import { numberOr, tileColumns } from '@/public_site/shared/sectionValues'
import type { FormScope, SchemaField, Values } from './sectionSchema'

export const recordOf = (value: unknown): Values => (isRecord(value) ? value : {})

export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

/** The record with these members, without those given as undefined; the same record when that changes nothing. */
export function withValues<Record extends object>(record: Record, changes: Partial<Record>): Record {
  const changed = Object.entries(changes).filter(([key, value]) => !Object.is((record as Values)[key], value))
  if (changed.length === 0) return record
  const members = Object.entries({ ...record, ...changes })
  return Object.fromEntries(members.filter(([, value]) => value !== undefined)) as Record
}

const screenSizeOf = ({ name }: SchemaField) => name.replace('columns', '').toLowerCase() as 'xs' | 'sm' | 'md'

function storedValue(record: Values, { name, within, aliases = [] }: SchemaField): unknown {
  const preferred = within && record[within[0]]
  if (within && isRecord(preferred)) return preferred[within[1]]
  return record[name] || (aliases.map((alias) => record[alias]).find(Boolean) ?? record[name])
}

/** A stored number, which may be written as text, with or without "px". */
function numberOf(stored: unknown): number | undefined {
  const number = numberOr(textOf(stored).replace(/px$/i, ''), Number.NaN)
  return Number.isNaN(number) ? undefined : number
}

/** The stored value as its control shows it; undefined when it counts as not set. */
function shownValue(stored: unknown, { type, storage }: SchemaField, { themeRadius }: FormScope): unknown {
  // The renderers count a bare number in the theme's corner radius.
  if (storage === 'cornerPixels' && typeof stored === 'number') return stored * themeRadius
  if (storage === 'json' && isRecord(stored)) return JSON.stringify(stored, null, 2)
  if (type === 'number' || type === 'slider') return numberOf(stored)
  return type === 'select' && stored === '' ? undefined : stored
}

/** What a field's control shows: the stored value as the renderer reads it, else what the renderer does without one. */
export function readField(record: Values, field: SchemaField, scope: FormScope): unknown {
  if (field.storage === 'tileColumns') return tileColumns(record)[screenSizeOf(field)]
  const { whenUnset } = field
  return (
    shownValue(storedValue(record, field), field, scope) ??
    (typeof whenUnset === 'function' ? whenUnset(scope) : whenUnset) ??
    field.default
  )
}

/** The record with a field's value in the place and form in which the renderer reads it. */
export function writeField(record: Values, field: SchemaField, value: unknown): Values {
  const { name, within, storage, aliases = [] } = field
  if (storage === 'tileColumns' && (record.columns ?? '') !== '') {
    const columns = isRecord(record.columns) ? record.columns : tileColumns(record)
    return withValues(record, { columns: withValues<Values>(columns, { [screenSizeOf(field)]: value }) })
  }
  const stored = storage === 'cornerPixels' && value !== undefined ? `${value}px` : value
  const preferred = within && record[within[0]]
  if (within && isRecord(preferred))
    return withValues(record, { [within[0]]: withValues(preferred, { [within[1]]: stored }) })
  return withValues(record, { ...Object.fromEntries(aliases.map((alias) => [alias, undefined])), [name]: stored })
}

/** Changes a list or record as it is by now. One that comes back as it was is not written. */
export function updateField(record: Values, field: SchemaField, change: (current: unknown) => unknown): Values {
  const current = storedValue(record, field) ?? field.default
  const changed = change(current)
  return changed === current ? record : writeField(record, field, changed)
}
