/*
 * Wraps the questionnaire endpoints; both lists share one helper that takes the entries out of the
 * body, and the calls on a single record build their path from its id in one place.
 */
import { apiClient, putWithMethodOverride } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'

/** A document that an invitation can ask for besides its intake form. */
export interface Questionnaire {
  id: number
  name: string
  description?: string
  form_kind?: string
  status?: string
}

/**
 * Each property is optional, so an update can name just what changes. The id is left out because
 * it travels in the path.
 */
type QuestionnaireBody = Partial<Omit<Questionnaire, 'id'>>
type QuestionnaireFilter = Pick<Questionnaire, 'form_kind' | 'status'>

const QUESTIONNAIRES = '/api/questionnaires'
const questionnaire = (id: number) => `${QUESTIONNAIRES}/${pathSegment(id)}`

const getList = async (path: string, params: QuestionnaireFilter) =>
  listIn<Questionnaire>(await bodyOf(apiClient.get(path, { params })), 'items')

export const questionnairesApi = {
  list: (filter: QuestionnaireFilter = {}) => getList(QUESTIONNAIRES, filter),
  /** Those that an invitation may carry. */
  available: (filter: QuestionnaireFilter = {}) => getList(`${QUESTIONNAIRES}/available`, filter),
  create: (body: QuestionnaireBody) => bodyOf(apiClient.post<Questionnaire>(QUESTIONNAIRES, body)),
  // Being async, this turns an error thrown while the path is built into a rejected promise, so
  // callers handle it like a failed request.
  update: async (id: number, body: QuestionnaireBody) =>
    bodyOf(putWithMethodOverride<Questionnaire>(questionnaire(id), body)),
  // Publishing and archiving have endpoints of their own and send an empty object, so the caller
  // passes no status.
  publish: async (id: number) => bodyOf(apiClient.post<Questionnaire>(`${questionnaire(id)}/publish`, {})),
  archive: async (id: number) => bodyOf(apiClient.post<Questionnaire>(`${questionnaire(id)}/archive`, {})),
  remove: async (id: number) => bodyOf(apiClient.delete(questionnaire(id))),
}
