import type { schemaTexts } from '@/core/i18n/resources/en/manager.visualBuilder.schemas'
import type { PageStyle } from '@/public_site/shared/pageStyle'

/** A section's props, an entry of one of its lists, or a record within it. */
export type Values = Record<string, unknown>

/** What a section's look depends on while it does not say otherwise. */
export interface FormScope {
  /** The section's own props. */
  props: Values
  pageStyle: PageStyle
  /** The corner radius of the site's theme in px. */
  themeRadius: number
  /** The page's: "boxed", or "full" for sections from edge to edge. */
  layout?: string | null
}

export type FieldType =
  | 'string'
  | 'text'
  | 'richtext'
  | 'richinline'
  | 'number'
  | 'slider'
  | 'boolean'
  | 'select'
  | 'color'
  | 'image'
  | 'video'
  | 'imageArray'
  | 'arrayOfStrings'
  | 'objectArray'
  | 'object'

type Paths<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${Paths<Texts[Key]>}`
}[keyof Texts & string]

export type SchemaTextKey = Paths<typeof schemaTexts.english>

/** One editable prop: where it is stored, and how it is offered. */
export interface SchemaField {
  name: string
  type: FieldType
  label: string
  /** The label's translation. */
  labelKey?: SchemaTextKey
  /** What a new section gets, and what the control shows while the prop is absent. */
  default?: unknown
  /** What the renderer does without the prop, where that is not `default`. The control then shows this. */
  whenUnset?: string | number | boolean | ((scope: FormScope) => unknown)
  options?: readonly string[]
  min?: number
  max?: number
  step?: number
  help?: string
  /** An example of the expected text. */
  placeholder?: string
  /** A remark for whoever maintains the schema. */
  description?: string
  /** The builder for a text that holds CSS. */
  ui?: 'color' | 'gradient' | 'shadow' | 'border'
  shadowType?: 'box' | 'text'
  render?: 'imageArray' | 'slider'
  minRows?: number
  /** How many entries a list is meant to hold at least; nothing enforces it. */
  minItems?: number
  /** The fields of a record, or of each entry of a list. */
  fields?: readonly SchemaField[]
  /** The field that an entry stored as a plain text stands for. */
  textEntry?: string
  /** What every entry needs in order to be drawn. */
  newEntry?: Values
  /** Older names that the renderer falls back on. They are shown likewise, and removed by a write. */
  aliases?: readonly string[]
  /** A record, and the key in it, that the renderer prefers to the prop whenever the section has that record. */
  within?: readonly [record: string, key: string]
  /** For a value that is not stored as it is shown. */
  storage?: 'json' | 'cornerPixels' | 'tileColumns'
}

/** The form of one type of section. */
export interface SectionSchema {
  title: string
  /** Guidance under the fields. */
  note?: string
  noteKey?: SchemaTextKey
  /** The field whose alignment the texts follow; `align`, else `titleAlign`, when absent. */
  alignedBy?: string
  fields: readonly SchemaField[]
}
