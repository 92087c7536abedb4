import type { ContactFields } from '@/core/http/endpoints/publicSiteApi'
import { isRecord } from '@/core/isRecord'

export interface FormField {
  name: string
  label: string
  type: string
  isRequired: boolean
  placeholder: string
}

/** What the visitor typed, by field name. */
export type FormValues = ReadonlyMap<string, string>

export const defaultFields = [
  { name: 'name', label: 'Full name', required: true },
  { name: 'email', label: 'Email', required: true },
  { name: 'phone', label: 'Phone' },
  { name: 'subject', label: 'Subject' },
  { name: 'message', label: 'Message', required: true },
]

const usualTypes = new Map([
  ['email', 'email'],
  ['phone', 'tel'],
  ['message', 'textarea'],
])
/** Types whose content is a text; a record may name any other. */
const textTypes = 'date datetime-local email month number search tel text textarea time url week'.split(' ')

function labelFrom(name: string): string {
  const words = name.replace(/[_-]+/g, ' ')
  return words.charAt(0).toUpperCase() + words.slice(1)
}

/** The inputs of a stored form. An entry may be a field's name alone. */
export function readFields(stored: unknown): FormField[] {
  if (!Array.isArray(stored)) return []
  const fields = stored.flatMap((entry: unknown) => {
    const field = typeof entry === 'string' ? { name: entry } : isRecord(entry) ? entry : {}
    const name = typeof field.name === 'string' ? field.name.trim() : ''
    if (!name) return []
    const type = String(field.type || usualTypes.get(name) || 'text').toLowerCase()
    return {
      name,
      label: String(field.label || labelFrom(name)),
      type: textTypes.includes(type) ? type : 'text',
      isRequired: field.required === true,
      placeholder: String(field.placeholder ?? ''),
    }
  })
  // The builder offers few names, so a question of the owner's own repeats one. It must not share that field's answer.
  return fields.map((field, index) => {
    const isRepeated = fields.findIndex(({ name }) => name === field.name) < index
    return isRepeated ? { ...field, name: `${field.name}-${index}` } : field
  })
}

/** What keeps a field from being sent; empty when nothing does. */
export function fieldFault({ name, type, isRequired }: FormField, values: FormValues): string {
  const value = values.get(name)?.trim() ?? ''
  if (!value) return isRequired ? 'Please fill in this field.' : ''
  return type === 'email' && !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value) ? 'Please enter a valid e-mail address.' : ''
}

const SENT_BY_NAME = ['name', 'email', 'message']

/** The back end takes three values; whatever else was filled in follows the message, one line each. */
export function contactRequest(fields: FormField[], values: FormValues): ContactFields {
  const value = (name: string) => values.get(name)?.trim() ?? ''
  const further = fields
    .filter(({ name }) => !SENT_BY_NAME.includes(name) && value(name))
    .map(({ name, label }) => `${label}: ${value(name)}`)
  return {
    name: value('name'),
    email: value('email'),
    message: [value('message'), further.join('\n')].filter(Boolean).join('\n\n'),
  }
}
