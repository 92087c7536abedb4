import { useState } from 'react'
import type { DepartmentSyncResult } from './assignment'

type Choice = number | ''

export const NO_ASSIGNMENT_FILTERS = { department_id: '' as Choice, status: '', source_type: '' }
export const emptyDepartmentSetForm = {
  department_id: '' as Choice,
  /** As they stood when the department was chosen. */
  standing_set_ids: [] as number[],
  training_set_ids: [] as number[],
}
/** Its department only narrows the choice of employees. */
export const emptyAssignmentForm = {
  department_id: '' as Choice,
  employee_id: null as number | null,
  training_set_id: '' as Choice,
}

/** What the assignments tab keeps while another tab is open, say to add items to a set. */
export function useAssignmentState() {
  const [filters, setFilters] = useState(NO_ASSIGNMENT_FILTERS)
  const [departmentForm, setDepartmentForm] = useState(emptyDepartmentSetForm)
  const [employeeForm, setEmployeeForm] = useState(emptyAssignmentForm)
  const [syncResults, setSyncResults] = useState<Record<number, DepartmentSyncResult>>({})
  return {
    filters,
    setFilters,
    departmentForm,
    setDepartmentForm,
    employeeForm,
    setEmployeeForm,
    syncResults,
    setSyncResults,
  }
}

export type AssignmentState = ReturnType<typeof useAssignmentState>
