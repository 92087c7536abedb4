/*
 * Reads how many photos shifts have, and sends one photo with its note and location. The
 * summaries' key begins with that of allMyTimeQueries, so invalidating those queries after an
 * upload refreshes the counts too.
 */
import { queryOptions } from '@tanstack/react-query'
import { formOf } from '@/core/files/upload'
import { apiClient } from '@/core/http/apiClient'
import { keptFresh } from '@/core/http/keptFresh'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { LocationEvidence } from '@/time/shared/punchLocations'
import { allMyTimeQueries } from '../timeClockApi'

export interface ShiftPhotoSummary {
  /**
   * May be absent, so readers need an answer for an unknown count.
   */
  count?: number
  latest_uploaded_at?: string | null
}

const photosOf = (shiftId: number) => `/employee/shifts/${pathSegment(shiftId)}/field-photos`

/** Undefined when the request fails. */
export const getPhotoSummary = (shiftId: number) =>
  bodyOf(apiClient.get<ShiftPhotoSummary>(photosOf(shiftId))).catch(() => undefined)

/** By shift id; a shift whose request fails is left out. */
export const photoSummariesQuery = (shiftIds: readonly number[]) =>
  queryOptions({
    queryKey: [...allMyTimeQueries.queryKey, 'photos', shiftIds],
    // Requests run side by side, and getPhotoSummary turns a failure into undefined, so one bad
    // shift does not reject the others.
    queryFn: async (): Promise<Record<number, ShiftPhotoSummary | undefined>> =>
      Object.fromEntries(await Promise.all(shiftIds.map(async (id) => [id, await getPhotoSummary(id)]))),
    ...keptFresh,
  })

/**
 * Location fields are flattened for the form: permission_state becomes location[permission_state].
 * Without a location none are added.
 */
export function uploadShiftPhoto(shiftId: number, file: File, note: string, { location }: LocationEvidence) {
  const place = Object.entries(location ?? {}).map(([name, value]) => [`location[${name}]`, value])
  return apiClient.post(photosOf(shiftId), formOf({ file, note, ...Object.fromEntries(place) }))
}
