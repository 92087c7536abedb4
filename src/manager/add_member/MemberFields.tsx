/*
 * Draws the inputs of the new member form in three groups: identity, address and password. Each
 * group gets only the form's control and binds its inputs by field name, so the names must be keys
 * of NewMember. Plain inputs are bound by the Form components; the special ones, for department,
 * timezone and passwords, get their props from useField. The groups hold no values of their own
 * and leave checking and saving to the owner of the control.
 */
import Box from '@mui/material/Box'
import MuiLink from '@mui/material/Link'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import type { Control } from 'react-hook-form'
import { Link } from 'react-router'
import { TimezoneSelect } from '@/core/dates/TimezoneSelect'
import { FormCode, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { useField } from '@/core/ui/form/useField'
import { Muted } from '@/core/ui/Muted'
import { PasswordField } from '@/sign_in/shared/PasswordField'
import { teamMemberPasswordRule, teamMemberRoleOptions } from '../common/teamMemberRules'
import { departmentsQuery } from '../shared/departmentsQuery'
import { managerViewPath } from '../shared/managerViews'
import { DepartmentSelect } from '../shared/StaffFilter'
import { type NewMember, passwordStrength } from './newMember'

interface Props {
  control: Control<NewMember>
}

/**
 * One column on narrow screens and two from "sm" up. The minimum of 0 lets a column shrink below
 * the width of its content, so that a long value does not push the grid out of its frame.
 */
const Pairs = ({ children }: { children: ReactNode }) => (
  <Box sx={{ display: 'grid', gap: 2, gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' } }}>
    {children}
  </Box>
)

export function IdentityFields({ control }: Props) {
  // True only once an empty list has arrived. While departments load, or if loading fails, the
  // data is undefined and the usual help line stays, so nobody is told to add departments that may
  // exist.
  const hasNoDepartments = useQuery(departmentsQuery).data?.length === 0
  const department = useField({
    control,
    name: 'department_id',
    helperText: hasNoDepartments ? (
      <>
        No departments yet? Add them on{' '}
        <MuiLink component={Link} to={managerViewPath('CompanyProfile')}>
          Company Profile
        </MuiLink>
        .
      </>
    ) : (
      '(Optional) Assign this member to a department.'
    ),
  })
  // The help line belongs to the bound field and gives way to the error when the zone is refused.
  const timezone = useField({
    control,
    name: 'timezone',
    helperText: 'IANA format (e.g., America/Toronto). Type to search or detect.',
  })
  return (
    <Pairs>
      <FormText control={control} name="first_name" label="First name" required autoComplete="given-name" />
      <FormText control={control} name="last_name" label="Last name" required autoComplete="family-name" />
      <FormText
        control={control}
        name="email"
        label="Work email"
        type="email"
        required
        helperText="Used for login + OTP"
      />
      <DepartmentSelect {...department} emptyLabel="Choose department" fullWidth />
      <FormSelect control={control} name="role" label="Role" options={teamMemberRoleOptions} />
      <TimezoneSelect {...timezone} />
    </Pairs>
  )
}

/**
 * The street runs from the first grid line to the last, so it fills its row whether there are one
 * or two columns. None of these fields is marked as required: a blank address part is sent as
 * null.
 */
export const AddressFields = ({ control }: Props) => (
  <Pairs>
    <FormText control={control} name="address_street" label="Street address" sx={{ gridColumn: '1 / -1' }} />
    <FormText control={control} name="address_city" label="City" />
    <FormText control={control} name="address_state" label="State / Province" />
    <FormCode
      control={control}
      name="address_zip"
      label="Postal / ZIP code"
      helperText="CA: A1A 1A1 · US: 12345-6789"
    />
    <FormCode control={control} name="phone" label="Phone" type="tel" />
  </Pairs>
)

/**
 * The strength line reads the current value, so it follows the typing, and it is empty while the
 * password is. Its element stays in place with the status role, so that screen readers announce a
 * change of the text.
 */
export function PasswordFields({ control }: Props) {
  // The rule is on view from the start as help, and the same sentence serves as the error when it
  // is broken.
  const password = useField({ control, name: 'password', required: true, helperText: teamMemberPasswordRule })
  const confirmation = useField({ control, name: 'password_confirm', required: true })
  return (
    <Pairs>
      <div>
        <PasswordField {...password} fullWidth label="Password" autoComplete="new-password" />
        <Muted variant="caption" component="div" role="status" sx={{ mx: 1.75, fontWeight: 600 }}>
          {password.value && `Strength: ${passwordStrength(password.value)}`}
        </Muted>
      </div>
      <PasswordField {...confirmation} fullWidth label="Confirm password" autoComplete="new-password" />
    </Pairs>
  )
}
