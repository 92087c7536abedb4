/*
 * English wording for the employee management page: the pointer to adding a member, the table of
 * pending conversions, and the filters over the active employees.
 */
import { section } from '../../section'

/**
 * Outcomes of approve and reject are not worded here but under conversions in
 * manager.employeeAccess, so change both places when the terms change. The rejection prompt calls
 * its reason optional.
 */
export const employeeManagementTexts = section('manager.employeeManagement', {
  title: 'Employee Management',
  addMemberTitle: 'Need to add a new team member?',
  addMemberDesc:
    'Use the dedicated Add Member workspace for the full onboarding form (address, department, payroll, compliance consent).',
  addMemberCta: 'Launch Add Member',
  pendingTitle: 'Pending Employee Conversions',
  pendingLoading: 'Loading...',
  pendingEmpty: 'No pending conversion requests.',
  table: { candidate: 'Candidate', email: 'Email', requested: 'Requested', actions: 'Actions' },
  approve: 'Approve',
  reject: 'Reject',
  rejectPrompt: 'Rejection reason (optional):',
  activeEmployees: 'Active Employees',
  department: 'Department',
  allDepartments: 'All Departments',
  clearFilter: 'Clear filter',
  showArchived: 'Show archived employees',
})
