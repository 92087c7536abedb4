// A form template while it is being edited. Its fields are held twice, as a list and as JSON text, and kept in step.
import { UserError } from '@/core/http/errorMessage'
import { isRecord } from '@/core/isRecord'
import { type FieldsByKey, parseFormFields, serializeFormFields, toFieldKey } from '../forms/formFields'
import {
  type FormField,
  type FormTemplate,
  type FormTemplateBody,
  type FormTemplateStatus,
  placeholderFormField,
} from '../forms/formTemplate'
import type { RecommendedIntakeTemplate } from '../forms/recommendedTemplates'

export const templateStatusOptions: { value: FormTemplateStatus; label: string }[] = [
  { value: 'draft', label: 'Draft' },
  { value: 'active', label: 'Active' },
  { value: 'archived', label: 'Archived' },
]

export const templateStatusFilterOptions = [{ value: '', label: 'All' }, ...templateStatusOptions]

/**
 * Shared by the alert under the field editor and the error that refuses saving, so both say the
 * same.
 */
export const INVALID_FIELDS_JSON = 'Fields JSON is invalid'

interface DraftFields {
  /** While the text is invalid, the last list that could be read. */
  fields: FormField[]
  /** Keeps the stored ids when the text is read again. */
  fieldsByKey: FieldsByKey
  fieldsText: string
  isFieldsTextInvalid: boolean
}

export interface TemplateDraft extends DraftFields {
  /**
   * Null until the template is stored; the dialog chooses between create and update by it.
   */
  id: number | null
  professionKey: string
  name: string
  description: string
  status: FormTemplateStatus
  locale: string
  emailSubject: string
  emailBody: string
  /**
   * Kept as typed and parsed only on saving. Any fields or sections in it are replaced then by
   * ones built from the field list.
   */
  schemaText: string
}

export const jsonText = (value: unknown) => JSON.stringify(value, null, 2)

/**
 * Rebuilds list, lookup, text and flag together so that they agree. It writes its own text and
 * clears the flag, so a caller that wants another value for either must set it after the spread.
 */
export const draftFieldsOf = (fields: FormField[]): DraftFields => ({
  fields,
  fieldsByKey: new Map(fields.map((field) => [field.key, field])),
  fieldsText: serializeFormFields(fields),
  isFieldsTextInvalid: false,
})

/**
 * Invalid text changes only the text and the flag, so the list survives half-typed JSON. Valid
 * text replaces the list but stays as typed, because writing the serialized form back would
 * reformat it under the user's hands. The lookup is rebuilt as well, so it then knows just the
 * keys of the latest valid text.
 */
export function withFieldsText(draft: TemplateDraft, fieldsText: string): TemplateDraft {
  const { fields, error } = parseFormFields(fieldsText.trim(), draft.fieldsByKey)
  return error
    ? { ...draft, fieldsText, isFieldsTextInvalid: true }
    : { ...draft, ...draftFieldsOf(fields), fieldsText }
}

const firstFields = [
  {
    section: null,
    key: 'candidate_name',
    label: 'Candidate Name',
    type: 'text',
    is_required: true,
    order_index: 0,
    config: {},
  },
]

/**
 * The fieldsText after the spread replaces the serialized one, so the editor starts with the short
 * form of firstFields.
 */
export const defaultTemplateDraft: TemplateDraft = {
  id: null,
  professionKey: '',
  name: '',
  description: '',
  status: 'active',
  locale: 'en',
  emailSubject: '',
  emailBody: '',
  schemaText: jsonText({ fields: [] }),
  ...draftFieldsOf(parseFormFields(firstFields).fields),
  fieldsText: jsonText(firstFields),
}

/**
 * Fields that can't be read set the flag after the spread, which would otherwise clear it; saving
 * is then refused until the fields are replaced or their text is mended. A missing status becomes
 * draft here, whereas a new template starts as active.
 */
export function templateDraftOf(template: FormTemplate): TemplateDraft {
  const { fields, error } = parseFormFields(template.fields)
  return {
    id: template.id,
    professionKey: template.profession_key || '',
    name: template.name || '',
    description: template.description || '',
    status: template.status || 'draft',
    locale: template.locale || 'en',
    emailSubject: template.email_subject || '',
    emailBody: template.email_body || '',
    schemaText: jsonText(template.schema || {}),
    ...draftFieldsOf(fields),
    isFieldsTextInvalid: Boolean(error),
  }
}

/** Profession, status and locale stay, and so do the ids of fields whose keys come again. */
export const withRecommended = (draft: TemplateDraft, recommended: RecommendedIntakeTemplate): TemplateDraft => ({
  ...draft,
  name: recommended.name,
  description: recommended.description,
  emailSubject: recommended.emailSubject,
  emailBody: recommended.emailBody,
  schemaText: jsonText(recommended.schema),
  ...draftFieldsOf(parseFormFields(recommended.fields, draft.fieldsByKey).fields),
})

/**
 * Compares text and not meaning: apart from space at either end, the same JSON in another layout
 * counts as different. Name, description and email texts are not looked at.
 */
export const hasSameDefinition = (one: TemplateDraft, other: TemplateDraft) =>
  one.schemaText.trim() === other.schemaText.trim() && one.fieldsText.trim() === other.fieldsText.trim()

/**
 * Blank text, null and arrays count as an empty schema. Broken JSON such as "{" and bare values
 * such as "5" are refused with the same message.
 */
function typedSchema(schemaText: string): Record<string, unknown> {
  const invalid = new UserError('Schema must be valid JSON.')
  let schema: unknown
  try {
    schema = JSON.parse(schemaText.trim() || '{}')
  } catch {
    throw invalid
  }
  if (!schema || Array.isArray(schema)) return {}
  if (!isRecord(schema)) throw invalid
  return schema
}

/**
 * Keys must be present and unique, as answers are stored by key. An empty list becomes the
 * placeholder field, so a saved template has at least one.
 */
function checkedFields({ fields }: TemplateDraft): FormField[] {
  const keys = new Set<string>()
  for (const { key } of fields) {
    if (!key) throw new UserError('Each field requires a key.')
    if (keys.has(key)) throw new UserError(`Duplicate field key: ${key}`)
    keys.add(key)
  }
  return fields.length > 0 ? fields : [placeholderFormField]
}

/** What was filled in, with the questions as a list. Throws a `UserError` that names the first thing to mend. */
export function templatePartsOf(draft: TemplateDraft) {
  const { name, description, status, locale } = draft
  const profession_key = draft.professionKey.trim()
  // Trimming the name serves this check only, and it is sent as typed; the profession key is sent
  // trimmed.
  if (!name.trim() || !profession_key) throw new UserError('Name and profession are required.')
  if (draft.isFieldsTextInvalid) throw new UserError(INVALID_FIELDS_JSON)
  // Takes the derived copies out, so edits are joined on a single list of fields and templateBody
  // builds the copies again from the result.
  const { fields: _fields, sections: _sections, ...schema } = typedSchema(draft.schemaText)
  return {
    profession_key,
    name,
    description,
    status,
    locale,
    email_subject: draft.emailSubject,
    email_body: draft.emailBody,
    schema,
    fields: checkedFields(draft),
  }
}

/** What saving sends. */
export function templateBody(parts: ReturnType<typeof templatePartsOf>): FormTemplateBody {
  const { name, description, fields } = parts
  // The copies inside the schema go without id and section, and repeat is_required as required.
  const schemaFields = fields.map(({ id: _id, section: _section, ...field }) => ({
    ...field,
    required: field.is_required,
  }))
  // The name "Front desk" gives the section key front_desk; a name that yields no key falls back
  // to questionnaire.
  const section = { key: toFieldKey(name) || 'questionnaire', title: name, description, fields: schemaFields }
  return { ...parts, schema: { ...parts.schema, fields: schemaFields, sections: [section] } }
}

/**
 * For use when nothing has to be joined. The dialog takes the two steps apart to merge the stored
 * version in between.
 */
export const templateBodyOf = (draft: TemplateDraft) => templateBody(templatePartsOf(draft))
