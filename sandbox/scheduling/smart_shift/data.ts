/*
 * Declares the records that smart shift planning keeps, and merges them into the store's tables
 * and the staff member, so that calls naming a table get its row type. It has no effect at run
 * time.
 */
import type {
  AvailabilityException,
  AvailabilityRule,
  CoverageRow,
  SchedulingPreference,
  ShiftSuggestion,
  SmartShiftRun,
} from '@/scheduling/shared/smartShiftRecords'
import type { OfTenant } from '../../core/store'

/**
 * Keeps the zone and break policy because applying a suggestion rebuilds its span and break
 * without the coverage row.
 */
export interface StoredSuggestion extends ShiftSuggestion {
  timezone: string
  break_policy: CoverageRow['shifts'][number]['break_policy']
}

export interface StoredRun extends OfTenant, SmartShiftRun {
  suggestions: StoredSuggestion[]
}

declare module '../../core/store' {
  interface Tables {
    availability_rules: OfTenant & AvailabilityRule
    availability_exceptions: OfTenant & AvailabilityException
    smart_shift_runs: StoredRun
    smart_shift_policies: OfTenant & { hide_employee_availability_tab: boolean }
  }
}

declare module '../../business/staff' {
  interface StaffMember {
    scheduling_preference?: SchedulingPreference
    availability_override?: boolean
  }
}
