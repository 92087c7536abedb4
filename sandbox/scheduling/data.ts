/*
 * Describes stored shift templates and audit entries and merges them, with a few extra shift
 * fields, into the store's table map and the shared shift type, so table names and rows are
 * type-checked together.
 */
import type { ShiftTemplate } from '@/scheduling/shared/shiftTemplate'
import type { OfTenant } from '../core/store'

export interface StoredShiftTemplate extends OfTenant, Required<ShiftTemplate> {
  start_time: string
  end_time: string
  /** 0 is Sunday. */
  days: number[]
}

export interface StoredShiftChange extends OfTenant {
  recruiter_id: number | null
  timestamp: string
  user: string
  action: string
}

declare module '../core/store' {
  interface Tables {
    shift_templates: StoredShiftTemplate
    shift_audit: StoredShiftChange
  }
}

declare module '../business/schedule' {
  interface StoredShift {
    role?: string
    availability_id?: number | null
    template_name?: string
  }
}
