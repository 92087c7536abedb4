// The roles and the password rule of a new team member.

export const teamMemberRoleOptions = [
  { value: 'recruiter', label: 'Employee' },
  { value: 'manager', label: 'Manager' },
] as const

/** The password field's help line, and its error when the rule is broken. */
export const teamMemberPasswordRule = '8+ chars, uppercase, lowercase, number, and symbol required.'

const REQUIRED_CHARACTERS = [/[A-Z]/, /[a-z]/, /\d/, /[^A-Za-z\d]/]

export const meetsTeamMemberPasswordRule = (password: string) =>
  password.length >= 8 && REQUIRED_CHARACTERS.every((kind) => kind.test(password))
