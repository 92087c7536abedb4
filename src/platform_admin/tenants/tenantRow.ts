/*
 * Describes a tenant as the searches return it, and turns a list of tenants into CSV rows.
 */
import type { Cell } from '@/core/files/csv'

/** A tenant as the searches list it. */
export interface TenantRow {
  id: number
  name?: string
  email?: string | null
  slug?: string
  custom_domain?: string | null
  created_at?: string | null
  staff_count?: number
  manager_count?: number
  bookings_last_30?: number
  last_booking_at?: string | null
}

/** The date as the back end wrote it, in no zone of ours. */
export const datePart = (timestamp: string | null | undefined) => timestamp?.slice(0, 10) ?? ''

/**
 * The keys are the header and their order is the order of the columns, so renaming or moving one
 * changes the exported file.
 */
const CSV_COLUMNS: Record<string, (tenant: TenantRow) => Cell> = {
  Company: ({ name }) => name,
  Email: ({ email }) => email,
  Slug: ({ slug }) => slug,
  Domain: ({ custom_domain }) => custom_domain,
  // For example '2026-03-09T18:00:00Z' becomes '2026-03-09', and null becomes ''.
  Created: ({ created_at }) => datePart(created_at),
  Staff: ({ staff_count }) => staff_count ?? 0,
  Managers: ({ manager_count }) => manager_count ?? 0,
  Bookings_30d: ({ bookings_last_30 }) => bookings_last_30 ?? 0,
  Last_Booking: ({ last_booking_at }) => datePart(last_booking_at),
}

/**
 * The header comes first; an empty list gives the header alone.
 */
export const tenantCsvRows = (tenants: readonly TenantRow[]): Cell[][] => [
  Object.keys(CSV_COLUMNS),
  ...tenants.map((tenant) => Object.values(CSV_COLUMNS).map((cell) => cell(tenant))),
]
