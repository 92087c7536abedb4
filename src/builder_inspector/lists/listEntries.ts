import { isRecord } from '@/core/isRecord'
import { parseJsonArray } from '@/public_site/shared/sectionValues'
import { textOf, withValues } from '../schemas/fieldValues'
import type { SchemaField, Values } from '../schemas/sectionSchema'

/** A list of texts, which may be stored as JSON text, or as one text with a line or a comma for each. */
export function readTextList(stored: unknown): unknown[] {
  const list = parseJsonArray(stored)
  if (list.length > 0 || typeof stored !== 'string' || stored.trim() === '[]') return list
  return stored
    .split(/[\n,]/)
    .map((text) => text.trim())
    .filter(Boolean)
}

export const imageAddressOf = (entry: unknown): string =>
  textOf(isRecord(entry) ? entry.assetKey || entry.url || entry.src : entry)

/** The entry with another picture. Its `assetKey` goes, since that would be drawn instead. */
export const withImageAddress = (entry: unknown, url: string): unknown =>
  isRecord(entry) ? withValues(entry, { url, assetKey: undefined }) : url

/** An entry of a record list as the renderer reads it. */
export function readRecordEntry(entry: unknown, { textEntry }: Pick<SchemaField, 'textEntry'>): Values {
  if (isRecord(entry)) return entry
  return textEntry && typeof entry === 'string' ? { [textEntry]: entry } : {}
}

/** An entry keeps its stored form until it is changed; it is then a record with all that the renderer needs. */
export function changeRecordEntry(entry: unknown, field: SchemaField, change: (values: Values) => Values): unknown {
  const values = readRecordEntry(entry, field)
  const changed = change(values)
  return changed === values ? entry : { ...field.newEntry, ...changed }
}
