/*
 * Serves the staff's work on form templates and the submissions made from them. Bodies for
 * creating and editing pass through one check, which keeps the editable keys and gives new form
 * fields their ids. An edit overwrites the template in place and raises its minor version, while a
 * delete only archives it. Submissions are read through submissionView, so staff see the same
 * shape that it builds elsewhere.
 */
import type { Hono } from 'hono'
import { normalizeFormField } from '@/recruiting/forms/formFields'
import type { FormTemplateBody } from '@/recruiting/forms/formTemplate'
import { staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { isOn, only } from '../core/lists'
import { refuse } from '../core/session'
import { inDays } from './candidates'
import type { Given, StoredFormTemplate } from './data'
import { submissionView } from './submissions'

const TEMPLATES = '/api/form-templates'
const SUBMISSIONS = '/api/candidate-forms/submissions'
/**
 * Only these keys are taken from a request body. Version numbers, company_id and timestamps are
 * set by the routes themselves.
 */
const EDITABLE = [
  'profession_key',
  'name',
  'description',
  'status',
  'locale',
  'email_subject',
  'email_body',
  'schema',
  'fields',
] as const

/** Gives the fields that are new an id. */
function storedFields(given: FormTemplateBody['fields']) {
  const fields = given.map((field, index) => normalizeFormField(field, index))
  // Zero is the floor, so a form in which no field has an id starts at 1.
  const lastId = Math.max(0, ...fields.map(({ id }) => id ?? 0))
  // New ids lie above the highest one in use, and adding the index keeps them apart. If the ids
  // are 3, none, 7, none, the highest is 7 and the new ones become 9 and 11. Gaps are normal;
  // existing ids stay, whatever the order of the fields.
  return fields.map((field, index) => ({ ...field, id: field.id ?? lastId + index + 1 }))
}

/**
 * The defaults come first and the caller's values replace them. The fields are set last, because
 * the spread would otherwise put back the list without its new ids.
 */
export const addFormTemplate = (backend: Backend, fields: Given<StoredFormTemplate, 'name' | 'fields'>) =>
  backend.store.table('form_templates').insert({
    profession_key: 'general',
    description: '',
    status: 'active',
    locale: 'en',
    email_subject: '',
    email_body: '',
    schema: {},
    version_major: 1,
    version_minor: 0,
    created_at: inDays(backend),
    updated_at: fields.created_at ?? inDays(backend),
    ...fields,
    fields: storedFields(fields.fields),
  })

/**
 * The version text is put together on reading and never stored. Minor 9 is followed by minor 10,
 * so 1.9 leads to 1.10, which does not sort as a number.
 */
const withVersion = (template: StoredFormTemplate) => ({
  ...template,
  version: `${template.version_major}.${template.version_minor}`,
})

/**
 * An edit needs the name and at least one field just as a new template does, even when neither
 * changes. Both are written after the picked keys, so the trimmed name and the numbered fields
 * win.
 */
function checked(body: Partial<FormTemplateBody>) {
  const name = body.name?.trim() || refuse(400, 'Name is required.')
  const fields = body.fields?.length ? body.fields : refuse(400, 'A template needs at least one field.')
  return { ...only(body, EDITABLE), name, fields: storedFields(fields) }
}

/** The staff's side of the intake forms: templates, questionnaires, and what candidates have handed in. */
export function templateRoutes(app: Hono, backend: Backend) {
  const hr = staffRoutes(app, backend, 'can_manage_onboarding', 'can_manage_onboarding_limited')
  // A filter that is absent or empty lets every row pass. Templates and submissions share this
  // test because both carry status and profession_key.
  const matches = (
    { status, profession }: Record<string, string | undefined>,
    row: { status: string; profession_key: string },
  ) => (!status || row.status === status) && (!profession || row.profession_key === profession)

  // Archived templates need include_archived, even when the status filter asks for them. In the
  // list, fields is a count rather than the fields themselves, and submissions counts every
  // status.
  hr.get(TEMPLATES, ({ rows, query }) =>
    rows(
      'form_templates',
      (row) => matches(query, row) && (row.status !== 'archived' || isOn(query.include_archived)),
    ).map((template) => ({
      ...only(withVersion(template), ['id', 'name', 'version', 'profession_key', 'status', 'created_at', 'updated_at']),
      fields: template.fields.length,
      submissions: rows('form_submissions', ({ template_id }) => template_id === template.id).length,
    })),
  )
  hr.get(`${TEMPLATES}/:id`, ({ find, params }) => withVersion(find('form_templates', params.id)))
  hr.post<FormTemplateBody>(TEMPLATES, ({ company, body }) =>
    withVersion(addFormTemplate(backend, { ...checked(body), company_id: company.id })),
  )
  // Reads the current minor version first, then stores it plus one. The major version is left
  // alone.
  hr.put<FormTemplateBody>(`${TEMPLATES}/:id`, ({ find, change, params, body, now }) => {
    const { id, version_minor } = find('form_templates', params.id)
    return withVersion(
      change('form_templates', id, { ...checked(body), version_minor: version_minor + 1, updated_at: now }),
    )
  })
  // The row stays, so submissions still find their template and it can be opened by id.
  hr.delete(`${TEMPLATES}/:id`, ({ change, params, now }) => {
    change('form_templates', params.id, { status: 'archived', updated_at: now })
  })

  hr.get('/api/questionnaires/available', ({ rows, query }) => ({
    items: rows(
      'questionnaires',
      ({ status, form_kind }) => status === 'published' && (!query.form_kind || form_kind === query.form_kind),
    ),
  }))

  // Latest change first. The times are compared as text, which relies on one common ISO format.
  hr.get(SUBMISSIONS, ({ rows, query }) => ({
    items: rows('form_submissions', (row) => matches(query, row))
      .sort((a, b) => b.updated_at.localeCompare(a.updated_at))
      .map((submission) => submissionView(backend, submission)),
  }))
  // Converted counts as handed in, so the candidate's link stays readable past its expiry.
  hr.post(`${SUBMISSIONS}/:id/convert`, ({ change, params, now }) => {
    change('form_submissions', params.id, { status: 'converted', updated_at: now })
  })
}
