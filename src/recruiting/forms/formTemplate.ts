/** In the order in which the field editor offers them. `file` is a legacy type that only stored fields carry. */
export const formFieldTypes = [
  { value: 'text', label: 'Short Text' },
  { value: 'textarea', label: 'Long Text' },
  { value: 'email', label: 'Email' },
  { value: 'phone', label: 'Phone' },
  { value: 'number', label: 'Number' },
  { value: 'date', label: 'Date' },
  { value: 'select', label: 'Dropdown' },
  { value: 'radio', label: 'Radio Group' },
  { value: 'checkbox', label: 'Checkbox Group' },
  { value: 'checkbox_single', label: 'Single Checkbox' },
  { value: 'file', label: 'File Upload' },
] as const

/** Stored templates may carry further types, such as `multi_select`. */
export type FormFieldType = (typeof formFieldTypes)[number]['value'] | (string & {})

export interface FormFieldOption {
  value: string
  label: string
  order_index: number
}

export interface FormFieldConfig {
  placeholder?: string
  helper_text?: string
  /** A plain text is value and label at once. */
  options?: (FormFieldOption | string)[]
  accept?: string
  max_length?: number
  /** Keeps the field off the candidate's form. */
  hidden?: boolean
  [setting: string]: unknown
}

export interface FormField {
  id: number | null
  section: string | null
  key: string
  label: string
  /** The type travels under both names. */
  type: FormFieldType
  field_type: FormFieldType
  is_required: boolean
  order_index: number
  config: FormFieldConfig
}

export type FormTemplateStatus = 'draft' | 'active' | 'archived'

/** What creating and updating a template sends. */
export interface FormTemplateBody {
  profession_key: string
  name: string
  description: string
  status: FormTemplateStatus
  locale: string
  email_subject: string
  email_body: string
  schema: Record<string, unknown>
  /** As their writer left them: read them through `normalizeFormField` or `normalizeIntakeField`. */
  fields: Partial<FormField>[]
}

export interface FormTemplate extends FormTemplateBody {
  id: number
  version?: string | number
  version_major?: number | null
  version_minor?: number | null
  created_at?: string
  updated_at?: string
}

/** A template as the list tells of it: with counts in place of its fields and submissions. */
export interface FormTemplateEntry
  extends Pick<FormTemplate, 'id' | 'name' | 'version' | 'profession_key' | 'status' | 'created_at' | 'updated_at'> {
  fields?: number
  submissions?: number
}

/** Stands in for the fields of a template that has none, since the back end stores no template without one. */
export const placeholderFormField: FormField = {
  id: null,
  section: null,
  key: '__placeholder',
  label: 'Placeholder',
  type: 'text',
  field_type: 'text',
  is_required: false,
  order_index: 0,
  config: { hidden: true },
}

/** Fields that the candidate's page asks for through inputs of its own, whatever the template says. */
export const candidateIdentityFieldKeys: ReadonlySet<string> = new Set([
  'candidate_name',
  'full_name',
  'name',
  'email',
  'email_address',
  'phone',
  'phone_number',
  'candidate_email',
  'candidate_phone',
  'candidate_position',
  'linkedin',
])
