/*
 * English wording for the employee profile form: choosing an employee by department, the labelled
 * fields, and the messages for loading and saving. The sections around the form have their texts
 * in manager.employeeRecord.
 */
import { section } from '../../section'

/**
 * Names in double braces are filled in by the caller and must survive rewording: page 2 with total
 * 5 reads "Page 2 of 5". The country keys are capitalised, unlike the other keys. Postal formats
 * are spelled out twice, for A1A 1A1 and for 12345 or 12345-6789, so keep the hints in step with
 * what the form accepts.
 */
export const employeeProfileTexts = section('manager.employeeProfiles', {
  title: 'Employee Profile',
  subtitle: 'Manage your employee details, payroll and contact information.',
  filters: { department: 'Filter by Department', allDepartments: 'All Departments', employee: 'Select Employee' },
  pagination: { page: 'Page {{page}} of {{total}}' },
  form: {
    firstName: 'First Name',
    lastName: 'Last Name',
    role: 'Public title / role',
    roleHint: 'Shown on public pages like services and the meeting link.',
    email: 'Email',
    phone: 'Phone',
    department: 'Department',
    hourlyRate: 'Hourly Rate ({{sign}})',
    insuranceNumber: 'Insurance Number',
    sin: 'SIN',
    hireDate: 'Hiring Date',
    street: 'Street Address',
    country: 'Country',
    countries: { Canada: 'Canada', USA: 'USA' },
    province: 'Province / State',
    city: 'City',
    postalCode: {
      label: 'Postal Code (A1A 1A1)',
      help: 'Format: A1A 1A1',
      hint: 'Format: A1A 1A1 (uppercase, with space)',
    },
    zipCode: { label: 'ZIP / Postal Code', hint: 'Format: 12345 or 12345-6789' },
  },
  actions: { save: 'Save Profile' },
  messages: {
    listFailed: 'Could not load recruiter list.',
    loadFailed: 'Could not load employee profile.',
    saved: 'Profile updated successfully.',
    saveFailed: 'Failed to update recruiter.',
  },
})
