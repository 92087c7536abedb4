/*
 * Describes a shared learning resource and turns it into what the screens need: a status chip, a
 * line naming its audience, its dates as text and the values of the edit form. The functions are
 * pure and accept records with most fields absent, which end in fallbacks such as `Draft`, `No
 * audience` or `Not set`.
 */
import { formatDateTime } from '@/core/dates/formatDate'
import type { TrainingAsset } from '../content/asset'

interface AudienceMember {
  id: number
  name?: string
  email?: string
  department_name?: string
}

/** A library asset that is shared with an audience as optional reference material. */
export interface LearningResource {
  id: number
  asset_id?: number
  asset?: TrainingAsset | null
  title?: string
  description?: string
  title_override?: string
  description_override?: string
  category?: string
  /** The share's own category; `category` may be the asset's. */
  share_category?: string
  departments?: AudienceMember[]
  employees?: AudienceMember[]
  audience_preview?: {
    departments?: AudienceMember[]
    employees?: AudienceMember[]
    department_more_count?: number
    employee_more_count?: number
  } | null
  audience_summary?: string
  audience_type?: 'department' | 'employee' | 'mixed'
  audience_counts?: { departments?: number; employees?: number }
  is_published?: boolean
  is_archived?: boolean
  shared_by?: string
  shared_date?: string
  created_at?: string
  updated_at?: string
  targeted_employee_count?: number
  viewed_employee_count?: number
  unread_employee_count?: number
  /** For an employee: they have not opened it yet. */
  is_new?: boolean
}

/** Its state as the props of a `StatusChip`. */
export function resourceStatusChip({ is_archived, is_published }: LearningResource) {
  // Tested first, so a resource that is both archived and published reads as Archived.
  if (is_archived) return { label: 'Archived', color: 'default' } as const
  return is_published
    ? ({ label: 'Published', color: 'success' } as const)
    : ({ label: 'Draft', color: 'warning' } as const)
}

/**
 * The preview wins over the full list, and a count of zero or none gives way to the difference in
 * length: five members with three previewed give `A, B, C +2 more`. Without names the result is
 * empty even when there is a count, so the caller can drop it.
 */
function namesOf(all: AudienceMember[] | undefined, previewed: AudienceMember[] | undefined, moreCount?: number) {
  const shown = previewed ?? all ?? []
  const more = moreCount || (all?.length ?? 0) - shown.length
  const names = shown.map(({ name, email }) => name || email).join(', ')
  return names && more > 0 ? `${names} +${more} more` : names
}

export function audienceSummaryText({
  departments,
  employees,
  audience_preview: preview,
  audience_summary,
}: LearningResource) {
  // A department `Sales` and a preview of `Ann` with four more employees give `Sales · Ann +4
  // more`. Empty parts are filtered out, so no stray separator remains.
  const parts = [
    namesOf(departments, preview?.departments, preview?.department_more_count),
    namesOf(employees, preview?.employees, preview?.employee_more_count),
  ]
  return parts.filter(Boolean).join(' · ') || audience_summary || 'No audience'
}

export const formatTrainingDateTime = (timestamp: string | undefined) =>
  timestamp && !Number.isNaN(Date.parse(timestamp)) ? formatDateTime(timestamp) : 'Not set'

export const sharedAt = ({ shared_date, created_at }: LearningResource) =>
  formatTrainingDateTime(shared_date || created_at)

/**
 * A record without an id is a new share and starts as published; a stored one keeps its own flag.
 * The ids come from the full lists, not from `audience_preview`, which may hold fewer members.
 */
export const resourceFormOf = (resource: Partial<LearningResource>) => ({
  asset_id: (resource.asset_id || resource.asset?.id || '') as number | '',
  title_override: resource.title_override ?? '',
  description_override: resource.description_override ?? '',
  category: resource.share_category || resource.category || '',
  department_ids: resource.departments?.map(({ id }) => id) ?? [],
  employee_ids: resource.employees?.map(({ id }) => id) ?? [],
  is_published: resource.id ? Boolean(resource.is_published) : true,
  is_archived: Boolean(resource.is_archived),
})

export type ResourceForm = ReturnType<typeof resourceFormOf>
