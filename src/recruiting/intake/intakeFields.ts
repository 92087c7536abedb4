/*
 * Turns a template's raw field definitions into the sections that the page draws.
 * `normalizeIntakeField` settles the different names a property may have, so the later steps deal
 * with one shape; `buildIntakeSections` then filters, sorts and groups the result. `controlOf` is
 * separate from that and picks a field's control from its type and options.
 */
import { isRecord } from '@/core/isRecord'
import { candidateIdentityFieldKeys, type FormFieldConfig } from '../forms/formTemplate'

export interface IntakeOption {
  value: string | number
  label: string
}

/** A template's field as the candidate's page draws it, whichever editor wrote it. */
export interface NormalizedIntakeField {
  key: string
  /**
   * In lower case, as the lookup in `CONTROLS` needs it.
   */
  type: string
  label: string
  helperText: string
  /**
   * Null rather than an empty text, so that `??` falls through to the default title.
   */
  section: string | null
  isRequired: boolean
  options: IntakeOption[]
  orderIndex: number
  config: FormFieldConfig
}

export interface IntakeSection {
  title: string
  fields: NormalizedIntakeField[]
}

function readOption(option: unknown): IntakeOption {
  if (!isRecord(option)) return { value: option as IntakeOption['value'], label: String(option) }
  // `??` keeps a value of 0. `{ id: 7, name: 'B' }` gives value 7 with label `B`, and a lone label
  // serves as both.
  const value = (option.value ?? option.id ?? option.key ?? option.name ?? option.label ?? '') as IntakeOption['value']
  return { value, label: String(option.label ?? option.name ?? value) }
}

/**
 * A plain object is read as value to label: `{ a: 'Alpha' }` gives value `a` with label `Alpha`.
 */
function readOptions(options: unknown): IntakeOption[] {
  if (Array.isArray(options)) return options.map(readOption)
  return isRecord(options) ? Object.entries(options).map(([value, label]) => ({ value, label: String(label) })) : []
}

/** Nothing for a definition without a key. Unlike in the editor, a field is optional unless it says otherwise. */
export function normalizeIntakeField(field: unknown): NormalizedIntakeField | null {
  if (!isRecord(field) || !(field.key || field.id)) return null
  const key = String(field.key || field.id)
  const config: FormFieldConfig = isRecord(field.config) ? field.config : {}
  // `||` passes over empty texts, while `??` keeps an order of 0 and lets an empty `options` list
  // win over the one in `config`.
  return {
    key,
    type: String(field.type || field.field_type || 'text').toLowerCase(),
    label: String(field.label || key),
    helperText: String(field.help_text || field.description || config.helper_text || ''),
    section: String(field.section || field.group || '') || null,
    isRequired: Boolean(field.is_required || field.required),
    options: readOptions(field.options ?? config.options),
    orderIndex: Number(field.order_index ?? field.order ?? 0),
    config,
  }
}

function isAsked({ key, config }: NormalizedIntakeField): boolean {
  // Lower case is for comparing only; answers are stored under the key as the template spells it.
  const name = key.toLowerCase()
  return !candidateIdentityFieldKeys.has(name) && !name.startsWith('__placeholder') && config.hidden !== true
}

/** The template's own questions, in their order and grouped by section. */
export function buildIntakeSections(definitions: unknown): IntakeSection[] {
  const fields = (Array.isArray(definitions) ? definitions : [])
    .map(normalizeIntakeField)
    .filter((field) => field !== null)
    .filter(isAsked)
    .sort((a, b) => a.orderIndex - b.orderIndex)
  // Sections follow their first field: with A at 1, B at 2 and A at 3, section A comes first and
  // holds 1 and 3. Fields of equal order keep the template's.
  const titleOf = ({ section }: NormalizedIntakeField) => section ?? 'Candidate details'
  return [...new Set(fields.map(titleOf))].map((title) => ({
    title,
    fields: fields.filter((field) => titleOf(field) === title),
  }))
}

export type IntakeControl = 'line' | 'lines' | 'dropdown' | 'multiDropdown' | 'radios' | 'checkboxes' | 'checkbox'

const CONTROLS = new Map<string, IntakeControl>([
  ['textarea', 'lines'],
  ['longtext', 'lines'],
  ['select', 'dropdown'],
  ['multi_select', 'multiDropdown'],
  ['multiselect', 'multiDropdown'],
  ['checkboxes', 'multiDropdown'],
  ['checkbox_group', 'multiDropdown'],
  ['radio', 'radios'],
  ['checkbox', 'checkboxes'],
  ['checkbox_single', 'checkbox'],
  ['boolean', 'checkbox'],
])

/**
 * `checkbox` with options gives a group, without them a single box. An unknown type becomes a
 * `line`.
 */
export function controlOf({ type, options }: NormalizedIntakeField): IntakeControl {
  const control = CONTROLS.get(type) ?? 'line'
  if (options.length > 0) return control
  if (control === 'checkboxes') return 'checkbox'
  // A choice among nothing could not be answered.
  return control === 'radios' ? 'line' : control
}
