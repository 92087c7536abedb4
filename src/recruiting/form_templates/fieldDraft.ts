// One field of a form template while it is being added or edited.
import { isRecord } from '@/core/isRecord'
import { latinDigits } from '@/core/latinDigits'
import { toFieldKey } from '../forms/formFields'
import type { FormField, FormFieldConfig, FormFieldOption, FormFieldType } from '../forms/formTemplate'

/** The candidate's page asks for these itself. */
export const templateReservedFieldKeys = ['candidate_name', 'candidate_email', 'candidate_phone']

/** `multi_select` is not offered for new fields, but recommended templates bring it along. */
export const optionFieldTypes: FormFieldType[] = ['select', 'radio', 'checkbox', 'multi_select']
/**
 * For other types a placeholder left in the draft is dropped when the config is built.
 */
export const placeholderFieldTypes: FormFieldType[] = ['text', 'textarea', 'email', 'phone', 'number']
/**
 * A limit typed for any other type is ignored, even for those that take a placeholder.
 */
export const maxLengthFieldTypes: FormFieldType[] = ['text', 'textarea']

/**
 * Holds the input for every type at once, mostly as plain text, so a change of type does not have
 * to clear anything. buildFieldConfig later picks what fits the type.
 */
export interface FormFieldDraft {
  key: string
  label: string
  type: FormFieldType
  is_required: boolean
  placeholder: string
  helper_text: string
  /** One option a line. */
  optionsInput: string
  accept: string
  /**
   * Text as typed; it becomes a number only in buildFieldConfig.
   */
  max_length: string
  /** The key that the field had when editing began; it may keep it, reserved or not. */
  initialKey: string
  /** Until then the key follows the label. Answers are stored by key, so an existing field's never does. */
  keyEdited: boolean
}

export const emptyFieldDraft: FormFieldDraft = {
  key: '',
  label: '',
  type: 'text',
  is_required: true,
  placeholder: '',
  helper_text: '',
  optionsInput: '',
  accept: '',
  max_length: '',
  initialKey: '',
  keyEdited: false,
}

/**
 * Reads one option from each line, as value|label. Blank lines are removed before numbering, so
 * they leave no gaps in order_index. Parts after the second are dropped: "a|Alpha|more" gives
 * value a and label Alpha, while "b" alone serves as both.
 */
export const parseOptionLines = (text: string): FormFieldOption[] =>
  text
    .split(/\r?\n/)
    .filter((line) => line.trim())
    .map((line, order_index) => {
      const [value = '', label] = line.split('|').map((part) => part.trim())
      return { value, label: label || value, order_index }
    })

/**
 * Accepts options of unknown shape. The value falls back to the id and then the label, so { id: 4,
 * label: 'Four' } becomes "4|Four". Anything else gives an empty line, which formatOptionLines
 * removes.
 */
function optionLine(option: unknown): string {
  if (typeof option === 'string') return option
  if (!isRecord(option)) return ''
  const value = String(option.value ?? option.id ?? option.label ?? '')
  const label = String(option.label ?? '')
  return label && label !== value ? `${value}|${label}` : value
}

export const formatOptionLines = (options: unknown): string =>
  Array.isArray(options) ? options.map(optionLine).filter(Boolean).join('\n') : ''

/**
 * A max_length of 0 becomes an empty input, since 0 means no limit in buildFieldConfig too.
 */
export const fieldDraftOf = ({ key, label, type, is_required, config }: FormField): FormFieldDraft => ({
  key,
  label,
  type,
  is_required,
  placeholder: String(config.placeholder ?? ''),
  helper_text: String(config.helper_text ?? ''),
  optionsInput: formatOptionLines(config.options),
  accept: String(config.accept ?? ''),
  max_length: String(config.max_length || ''),
  initialKey: key,
  keyEdited: true,
})

/**
 * For a new field "Candidate Phone" also sets the key candidate_phone. Once keyEdited is true only
 * the label changes.
 */
export const withLabel = (draft: FormFieldDraft, label: string): FormFieldDraft => ({
  ...draft,
  label,
  key: draft.keyEdited ? draft.key : toFieldKey(label, ''),
})

/** Only what belongs to the draft's type, and only what is set. */
export function buildFieldConfig({ type, ...draft }: FormFieldDraft): FormFieldConfig {
  const placeholder = placeholderFieldTypes.includes(type) && draft.placeholder.trim()
  const helper_text = draft.helper_text.trim()
  const options = optionFieldTypes.includes(type) ? parseOptionLines(draft.optionsInput) : []
  const accept = type === 'file' && draft.accept.trim()
  // An empty input parses to NaN and "-3" to a negative number; neither is above 0, so no limit is
  // stored.
  const max_length = maxLengthFieldTypes.includes(type) ? Number.parseInt(latinDigits(draft.max_length), 10) : 0
  return {
    ...(placeholder && { placeholder }),
    ...(helper_text && { helper_text }),
    ...(options.length > 0 && { options }),
    ...(accept && { accept }),
    ...(max_length > 0 && { max_length }),
  }
}

export type FieldDraftErrors = Partial<Record<'label' | 'key' | 'optionsInput', string>>

/**
 * Compares the normalized key, the form in which it is stored: "My City!" clashes with a taken
 * my_city. takenKeys must not hold the field's own key, or an unchanged field would be refused.
 */
function keyProblem(draft: FormFieldDraft, takenKeys: string[], reservedKeys: string[]) {
  const key = toFieldKey(draft.key, '')
  if (!key) return 'Key is required'
  if (takenKeys.includes(key)) return 'Key must be unique'
  return reservedKeys.includes(key) && key !== draft.initialKey ? 'This key is reserved' : undefined
}

/**
 * An empty object means that the draft has no errors. Options made up of blank lines count as
 * none.
 */
export function fieldDraftErrors(draft: FormFieldDraft, takenKeys: string[], reservedKeys: string[]): FieldDraftErrors {
  const key = keyProblem(draft, takenKeys, reservedKeys)
  const lacksOptions = optionFieldTypes.includes(draft.type) && parseOptionLines(draft.optionsInput).length === 0
  return {
    ...(!draft.label.trim() && { label: 'Label is required' }),
    ...(key && { key }),
    ...(lacksOptions && { optionsInput: 'Provide at least one option' }),
  }
}

/**
 * Id, section and position come from the field being edited. A new field has no id yet and
 * position 0, until renumbered gives it its place in the list.
 */
export const fieldOfDraft = (draft: FormFieldDraft, edited?: FormField): FormField => ({
  id: edited?.id ?? null,
  section: edited?.section ?? null,
  key: toFieldKey(draft.key, ''),
  label: draft.label.trim(),
  type: draft.type,
  field_type: draft.type,
  is_required: draft.is_required,
  order_index: edited?.order_index ?? 0,
  config: buildFieldConfig(draft),
})

/** Makes the list's own order the fields' order. */
export const renumbered = (fields: FormField[]) =>
  fields.map((field, order_index) => (field.order_index === order_index ? field : { ...field, order_index }))

/**
 * Sorts a copy, and fields with equal positions keep their order. Positions 3, 1, 7 are sorted to
 * 1, 3, 7 and then numbered 0, 1, 2.
 */
export const sortFormFields = (fields: FormField[]) =>
  renumbered(fields.toSorted((a, b) => a.order_index - b.order_index))
