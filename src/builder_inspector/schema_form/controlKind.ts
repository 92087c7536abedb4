/*
 * Picks the control that edits a schema field, going by its type, its hints and whether it stands
 * in a list entry. Kinds that look the same everywhere are settled first, then entries of lists
 * get their small controls, and only then do top-level fields get sliders, editors and builders.
 */
import { textOf } from '../schemas/fieldValues'
import type { FieldType, SchemaField } from '../schemas/sectionSchema'

type ControlKind =
  | 'select'
  | 'slider'
  | 'number'
  | 'numberBox'
  | 'switch'
  | 'color'
  | 'image'
  | 'video'
  | 'imageList'
  | 'stringList'
  | 'recordList'
  | 'record'
  | 'richText'
  | 'textArea'
  | 'plainText'
  | 'textOrColor'
  | 'border'
  | 'shadow'
  | 'gradient'

/** The kinds that have the same control wherever they stand. */
const EVERYWHERE = new Map<FieldType, ControlKind>([
  ['select', 'select'],
  ['boolean', 'switch'],
  ['image', 'image'],
  ['video', 'video'],
  ['imageArray', 'imageList'],
  ['objectArray', 'recordList'],
  ['object', 'record'],
])

const BUILDERS = ['border', 'color', 'shadow', 'gradient'] as const

/**
 * The words may stand anywhere in the name or label, in either case, so a list labelled "Team
 * photos" gets image controls even without a render hint.
 */
const isImageListField = ({ render, name, label }: SchemaField) =>
  render === 'imageArray' || /image|photo|gallery/i.test(`${name} ${label}`)

/**
 * Goes by the name or label first, then by the value: "#fff", "#a1b2c3" and anything that begins
 * with "rgba(" match, while "#ffff" does not, as only three or six digits count.
 */
export const looksLikeColorField = ({ name, label }: SchemaField, value: unknown): boolean =>
  /color/i.test(`${name} ${label}`) || /^(#([\da-f]{3}){1,2}$|(rgb|hsl)a?\()/i.test(textOf(value))

/** Entries of lists are many, so they get the smallest controls: no editors, builders or sliders. */
function entryControlKind({ type, minRows }: SchemaField): ControlKind {
  if (type === 'number') return 'numberBox'
  // Tested against undefined because a carried schema has the minRows member even when it is not
  // set.
  if (minRows !== undefined || type === 'richtext') return 'textArea'
  return type === 'arrayOfStrings' ? 'stringList' : 'plainText'
}

export function controlKindOf(field: SchemaField, isInList: boolean): ControlKind {
  const { type, ui, options } = field
  // The length matters: a carried schema gives every field an options list, and an empty one must
  // leave a string a text.
  const common = type === 'string' && options?.length ? 'select' : EVERYWHERE.get(type)
  if (common) return common
  if (isInList) return entryControlKind(field)
  switch (type) {
    case 'slider':
    case 'number':
    case 'color':
      return type
    case 'arrayOfStrings':
      return isImageListField(field) ? 'imageList' : 'stringList'
    case 'richtext':
    case 'richinline':
      return 'richText'
    case 'text':
      return ui === 'gradient' ? ui : 'textArea'
    case 'string':
      // Looking the hint up, instead of returning it, keeps a word that no builder handles from
      // becoming a control kind.
      return BUILDERS.find((builder) => builder === ui) ?? 'textOrColor'
    default:
      // Also catches the unknown types that a carried schema may name, since those are cast
      // without a check.
      return 'plainText'
  }
}
