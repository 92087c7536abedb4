// The requests on shift templates, for the shift page, the services hub and the time entries page.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { ShiftTemplate } from './shiftTemplate'

export type ShiftTemplateBody = Omit<ShiftTemplate, 'id'>

export interface TemplateAssignment {
  recruiter_ids: number[]
  start_date: string
  end_date: string
  /** 0 = Monday, unlike the template's own `days`. */
  days_of_week: number[]
  override: boolean
}

const TEMPLATES = '/api/shift-templates'
const template = (id: number) => `${TEMPLATES}/${pathSegment(id)}`

export const listShiftTemplates = remembered(async () =>
  listIn<ShiftTemplate>((await apiClient.get(TEMPLATES)).data, 'templates'),
)

export const shiftTemplatesQuery = queryOptions({ queryKey: ['shift-templates'], queryFn: () => listShiftTemplates() })

/** A loaded template as it is stored by now. */
export const reloadShiftTemplate = async (template: ShiftTemplate) =>
  (await listShiftTemplates()).find(({ id }) => id === template.id) ?? template

export const createShiftTemplate = (body: ShiftTemplateBody) =>
  createOrFind(
    () => bodyOf(apiClient.post(TEMPLATES, body)),
    listShiftTemplates,
    ({ name }) => name === body.name,
  )

/** How the shift page's editor saves. */
export const putShiftTemplate = (id: number, body: ShiftTemplateBody) => bodyOf(apiClient.put(template(id), body))

/** How the services hub's editor saves: its whole form, id included. */
export const patchShiftTemplate = (body: ShiftTemplate) => bodyOf(apiClient.patch(template(body.id), body))

export const deleteShiftTemplate = (id: number) => bodyOf(apiClient.delete(template(id)))

export const assignShiftTemplate = (id: number, assignment: TemplateAssignment) =>
  bodyOf(apiClient.post(`${template(id)}/assign`, assignment))
