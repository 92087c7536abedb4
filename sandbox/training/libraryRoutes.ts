/*
 * Serves the manager's library: assets (documents and videos) and the resources that share an
 * asset with departments and employees. Bodies pass through changedAsset or changedResource, which
 * merge the allowed fields over a stored or blank row and refuse bad results before anything is
 * written. Reading goes the other way, from stored rows through trainingViews to filtered pages. A
 * file reaches an asset by a separate upload, and its download goes through the scan check in
 * cleanFileOf.
 */
import type { AssetForm } from '@/training/library/libraryApi'
import type { LearningResource, ResourceForm } from '@/training/resources/resource'
import { audiences, audienceType, reaches } from '../business/audience'
import { fileUrl, scanStatus, storedFileAnswer, storeUpload, uploadedFile } from '../business/files'
import { isActive } from '../business/staff'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { mentions, only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import {
  CAPABILITIES,
  NEW_ASSET,
  NEW_RESOURCE,
  type StoredAsset,
  type StoredResource,
  type Tenant,
  TRAINING,
} from './tables'
import { categoriesOf, countWhere, fitsQuery, trainingViews } from './views'

/** An asset's file, when there is one and it has passed its scan. */
export function cleanFileOf(backend: Backend, { find }: Tenant, assetId: unknown) {
  const file = find(
    'stored_files',
    find('training_assets', assetId).file_id ?? refuse(404, 'This document has no file yet.'),
  )
  return scanStatus(backend, file) === 'clean' ? file : refuse(403, 'This file has not passed the security check.')
}

/**
 * Merges body over asset and checks the merged result, so values kept from the stored row are
 * checked too. file_id is not among the picked fields; the upload route sets it.
 */
function changedAsset(asset: typeof NEW_ASSET, body: Partial<AssetForm>): typeof NEW_ASSET {
  // Minutes become whole seconds, so 1.5 is stored as 90. A body without duration_minutes gives 0
  // and not the stored duration.
  const duration_seconds = Math.round(Number(body.duration_minutes ?? 0) * 60)
  const saved = {
    ...asset,
    ...only(body, ['asset_type', 'title', 'description', 'external_url', 'category', 'is_active']),
    duration_seconds,
  }
  if (!saved.title.trim()) refuse(400, 'A title is required.')
  // Written as a negation so that NaN, from a duration that is not a number, is refused as well.
  if (!(duration_seconds >= 0)) refuse(400, 'The duration cannot be negative.')
  // An asset that is already a hosted video may be saved again; creating one, or turning another
  // type into one, is refused.
  if (saved.asset_type === 'video_hosted' && asset.asset_type !== 'video_hosted')
    refuse(400, CAPABILITIES.hosted_video_message)
  if (saved.asset_type === 'video_link' && !/^https?:\/\/\S+$/i.test(saved.external_url))
    refuse(400, 'An external video needs its full web address.')
  return saved
}

export function assetRoutes(manager: StaffRoutes, backend: Backend) {
  const path = `${TRAINING}/assets`

  manager.get(path, (request) => {
    const { query } = request
    const all = request.rows('training_assets').reverse()
    const passes = ({ is_active, asset_type, category, title, description, external_url, file_id }: StoredAsset) =>
      fitsQuery(query, { status: is_active ? 'active' : 'archived', asset_type, category }) &&
      mentions(
        query.search,
        title,
        description,
        category,
        external_url,
        file_id && request.find('stored_files', file_id).name,
      )
    // Just the rows of the requested page are turned into views. Categories come from the
    // unfiltered list, so the choices do not shrink as filters are applied.
    const { items, pagination } = pageOf(all.filter(passes), query)
    return { items: items.map(trainingViews(backend, request).asset), pagination, categories: categoriesOf(all) }
  })
  manager.post<AssetForm>(path, ({ add, body }) => add('training_assets', changedAsset(NEW_ASSET, body)))
  manager.put<AssetForm>(`${path}/:id`, ({ change, find, params, body }) =>
    change('training_assets', params.id, changedAsset(find('training_assets', params.id), body)),
  )

  manager.post(`${path}/:id/upload-document`, async ({ find, change, params, context, company }) => {
    if (find('training_assets', params.id).asset_type !== 'document') refuse(400, 'Only a document takes a file.')
    const upload = await uploadedFile(context)
    if (!CAPABILITIES.document_allowed_extensions.some((ending) => upload.name.toLowerCase().endsWith(ending)))
      refuse(400, 'This file type is not supported.')
    // 25 * 1024 ** 2 is 26,214,400 bytes; a file of exactly that size still passes.
    if (upload.size > CAPABILITIES.document_max_mb * 1024 ** 2) refuse(413, 'This file is too large.')
    change('training_assets', params.id, { file_id: (await storeUpload(backend, company.id, upload)).id })
  })

  // PDFs by their address and all else as bytes, so that both ways get used.
  manager.get(`${path}/:id/download`, (request) => {
    const file = cleanFileOf(backend, request, request.params.id)
    const { content_type } = file
    return content_type === 'application/pdf'
      ? { url: fileUrl(backend, file), content_type }
      : storedFileAnswer(backend, file)
  })
}

/**
 * The fields a body may set directly. asset_id has its own check in changedResource, and
 * viewer_ids, shared_by and created_at cannot be set by a body.
 */
const RESOURCE_FIELDS = [
  'title_override',
  'description_override',
  'category',
  'department_ids',
  'employee_ids',
  'is_published',
  'is_archived',
] as const

function changedResource<Row extends typeof NEW_RESOURCE>(row: Row, { body, find, now }: StaffRequest<ResourceForm>) {
  const { id: asset_id, is_active, asset_type } = find('training_assets', body.asset_id ?? row.asset_id)
  // Checked just when the asset changes, so a resource stays editable after its asset is archived.
  // A new row starts with asset_id 0, which makes its first asset count as a change.
  if (asset_id !== row.asset_id && (!is_active || asset_type === 'video_hosted'))
    refuse(400, 'An archived asset or a hosted video cannot be shared.')
  const saved = { ...row, ...only(body, RESOURCE_FIELDS), asset_id }
  if (!saved.department_ids.length && !saved.employee_ids.length) refuse(400, 'An audience is required.')
  return { ...saved, updated_at: now }
}

/**
 * Archived wins over published, so a row with both flags set reads as archived.
 */
export const resourceStatus = ({ is_archived, is_published }: StoredResource) =>
  is_archived ? 'archived' : is_published ? 'published' : 'draft'

export function resourceRoutes(manager: StaffRoutes, backend: Backend) {
  const path = `${TRAINING}/resources`

  manager.get(path, (request) => {
    const { query, rows } = request
    const views = trainingViews(backend, request)
    const { choices, describe } = audiences(request)

    function managerView(stored: StoredResource): LearningResource {
      const { employees, ...audience } = describe(stored)
      // People who opened the resource but are no longer active, or no longer in its audience, do
      // not count as viewed. With 10 targeted and 6 viewers, of whom one is inactive and one has
      // left the audience, 4 are viewed and 6 unread.
      const viewers = rows('staff', (member) => stored.viewer_ids.includes(member.id) && isActive(member))
      const viewed = countWhere(viewers, (member) => reaches(stored, member))
      const departmentName = (id: number | null) => choices.departments.find((department) => department.id === id)?.name
      // The order of the spreads matters: views.resource replaces the stored category with one
      // that falls back to the asset's, and share_category keeps the resource's own.
      return {
        ...stored,
        ...views.resource(stored),
        ...audience,
        share_category: stored.category,
        employees: employees.map((employee) => ({
          ...employee,
          department_name: departmentName(employee.department_id),
        })),
        audience_type: audienceType(stored),
        audience_counts: { departments: audience.departments.length, employees: employees.length },
        viewed_employee_count: viewed,
        unread_employee_count: audience.targeted_employee_count - viewed,
      }
    }

    const all = rows('learning_resources').reverse()
    // Without a status filter, archived rows are left out. The search runs after managerView
    // because title and description may come from the asset.
    const found = all
      .filter(
        (row) =>
          (query.status || !row.is_archived) &&
          fitsQuery(query, { status: resourceStatus(row), audience_type: audienceType(row) }),
      )
      .map(managerView)
      .filter(({ title, description, category }) => mentions(query.search, title, description, category))
    return { ...pageOf(found, query), context: choices, categories: categoriesOf(all) }
  })
  manager.post<ResourceForm>(path, (request) =>
    request.add(
      'learning_resources',
      changedResource({ ...NEW_RESOURCE, shared_by: request.me.full_name, created_at: request.now }, request),
    ),
  )
  manager.patch<ResourceForm>(`${path}/:id`, (request) => {
    const stored = request.find('learning_resources', request.params.id)
    return request.change('learning_resources', stored.id, changedResource(stored, request))
  })
}
