/*
 * Checks which path a user lands on after signing in, with one table row for each case. The rows
 * are variations of one manager, and the test's name is made from the input and the expected path.
 */
import { expect, test } from 'vitest'
import { signInLanding } from './signInLanding'

/**
 * Rows spread this and name only what differs, so a change here shifts the expected paths of many
 * rows.
 */
const manager = {
  user: { id: 1, is_manager: true },
  role: 'manager',
  next: '',
  companyId: '12',
  site: 'bella',
  isApp: false,
} as const

// The two recruiter rows with a `next` differ in what the user may do: without a permission the
// manager page is dropped for "/employee", with `can_manage_shifts` it opens.
test.each([
  [manager, '/manager/dashboard?view=CompanyProfile&company_id=12'],
  [{ ...manager, companyId: null }, '/manager/dashboard?view=CompanyProfile'],
  [{ ...manager, next: '/manager/payroll' }, '/manager/payroll'],
  [{ ...manager, role: 'recruiter', next: '/manager/payroll', user: { id: 2, role: 'recruiter' } }, '/employee'],
  [{ ...manager, role: 'recruiter', next: '/manager/team', user: { id: 2, can_manage_shifts: true } }, '/manager/team'],
  [{ ...manager, role: 'client', next: '/employee/my-time' }, '/dashboard?site=bella'],
  [{ ...manager, role: 'client', next: '/bella/checkout' }, '/bella/checkout'],
  [
    { ...manager, next: '/manage/website/builder?page=home' },
    '/manage/website/builder?page=home&company_id=12&site=bella',
  ],
  [{ ...manager, next: '/manage/website/builder', companyId: null, site: '' }, '/manage/website/builder'],
  [{ ...manager, next: '/manager/payroll', isApp: true }, '/manager/dashboard'],
  [{ ...manager, role: 'recruiter' }, '/employee'],
  [{ ...manager, role: 'recruiter', isApp: true }, '/employee/my-time'],
  [{ ...manager, role: 'client' }, '/dashboard?site=bella'],
  [{ ...manager, role: 'client', site: '' }, '/dashboard'],
] as const)('%j goes to %s', (user, path) => expect(signInLanding(user)).toBe(path))
