/*
 * Describes the staff record and derives from it what lists and pickers show: a name, whether the
 * person is archived, and a color. The helpers are pure functions that cope with missing fields,
 * so a partial record will do.
 */
import type { StaffAccessFlags } from '@/core/session/useCurrentUser'

/**
 * Together with the `?` on its fields, an amount can be absent, `null` or a number, and a plain
 * truth test would lump 0 in with the first two.
 */
type Amount = number | null

/** The staff record; the back end calls it a "recruiter". Lists carry only part of it. */
export interface Employee extends Partial<StaffAccessFlags> {
  id: number
  first_name?: string
  last_name?: string
  name?: string
  full_name?: string
  email?: string
  phone?: string
  /** In lists the account's role, "recruiter" or "manager"; in the profile the public title. */
  role?: string
  /**
   * When present, it alone decides `isArchived`, and the two flags below are ignored.
   */
  status?: string
  archived?: boolean
  is_archived?: boolean
  department_id?: number | null
  hire_date?: string | null
  hourly_rate?: Amount
  insurance_number?: string
  sin?: string
  address?: { street?: string; city?: string; state?: string; zip?: string }
  address_street?: string
  address_city?: string
  address_state?: string
  address_zip?: string
  country?: string
  province?: string
  timezone?: string
  company_id?: number
  company_slug?: string
  company?: { slug?: string }
  allow_public_booking?: boolean
  public_bio?: string
  public_video_url?: string
  public_meet_token?: string | null
  profile_image_url?: string
  cpp_exempt?: boolean
  ei_exempt?: boolean
  union_member?: boolean
  default_garnishment?: Amount
  default_union_dues?: Amount
  default_medical_insurance?: Amount
  default_dental_insurance?: Amount
  default_life_insurance?: Amount
  default_retirement_amount?: Amount
  default_deduction?: Amount
  default_parental_insurance?: Amount
  default_pay_frequency?: string
  default_pay_cycle?: string
  rrsp_percent?: Amount
  rrsp_employer_percent?: Amount
  retirement_employer_percent?: Amount
}

/**
 * Looser than `Employee`, so that other records with some of these fields, even null ones, can be
 * named too.
 */
type Named = { [Key in 'id' | 'first_name' | 'last_name' | 'name' | 'full_name' | 'email']?: string | number | null }

/** The name to show, from whichever fields a record has. */
export function employeeName(employee: Named | null | undefined, fallback?: string): string {
  const { id, first_name, last_name, name, full_name, email } = employee ?? {}
  // `||` passes over empty strings as well as missing fields. `filter(Boolean)` avoids a stray
  // space when one half is missing: only a first name "Ana" gives "Ana", and neither half gives an
  // empty string, which leads on to the e-mail address.
  const known = full_name || name || [first_name, last_name].filter(Boolean).join(' ') || email
  // A given fallback comes before the id. Without one, id 7 gives "Employee #7", and no id, or 0,
  // gives "Employee".
  return String(known || (fallback ?? (id ? `Employee #${id}` : 'Employee')))
}

/**
 * A record with status "active" and `archived: true` is not archived; the flags count only where
 * there is no status.
 */
export const isArchived = ({ status, archived, is_archived }: Employee) =>
  status ? status === 'inactive' : Boolean(archived || is_archived)

/**
 * The color follows from the position, so adding, removing or moving an entry recolors employees.
 * With ten entries, id 23 takes index 3, `#FFD54F`; id 0, which the avatar uses when there is no
 * id, takes the first.
 */
const employeeColorPalette = [
  '#E57373',
  '#81C784',
  '#64B5F6',
  '#FFD54F',
  '#4DB6AC',
  '#BA68C8',
  '#FF8A65',
  '#A1887F',
  '#90A4AE',
  '#F06292',
]

/** One employee keeps one color everywhere. */
export const colorForEmployee = (id: number) =>
  employeeColorPalette[Math.abs(id) % employeeColorPalette.length] ?? '#90A4AE'
