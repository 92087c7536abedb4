/*
 * Holds the demo studio's people, departments and usual working weeks as plain data for the other
 * seeders. A person's position is their identity: providers are numbered from 1, and office
 * continues after them. weeklyHours joins both lists under the same numbering, and gives somebody
 * without hours an empty week so that nobody behind them moves up. tenants.ts turns the entries
 * into staff, while schedule.ts turns the weeks into shifts.
 */
import type { StaffMember } from '../staff'

/** Working hours of one day, "HH:mm" to "HH:mm". */
export type Hours = [from: string, to: string]
/** By weekday; 1 is Monday, 7 is Sunday. */
export type WeeklyHours = Record<number, Hours[]>

/**
 * Department ids, equal to each entry's position in `departments` counted from 1. The two must be
 * changed together, since the rows are inserted without an id.
 */
const [SALON, TREATMENTS, MOVEMENT, OFFICE] = [1, 2, 3, 4]

export const departments = [
  ['Salon', 'Cuts, colour and the big mirrors'],
  ['Treatment rooms', 'Skin, massage and hands'],
  ['Movement room', 'Eight mats and the morning sun'],
  ['Front desk', 'The first hello, and the books'],
] as const

/**
 * Gathers the stretches of one day; its parameter type makes each pair a from–to tuple and not a
 * loose list of strings.
 */
const day = (...hours: Hours[]) => hours
/**
 * Gives the same hours to several weekdays. Weeks are merged by spreading, so if a weekday appears
 * twice the later hours replace the earlier ones and are not added to them.
 */
const on = (hours: Hours[], ...days: number[]) => Object.fromEntries(days.map((weekday) => [weekday, hours]))

/**
 * The order matters beyond the type: weeklyHours reads the hours as person[5], and tenants.ts
 * destructures the first five.
 */
type Person = [name: string, role: string, picture: string, department: number, bio: string, hours: WeeklyHours]

/**
 * Seven entries, so office starts at id 8. Inserting somebody here shifts every id behind them,
 * while schedule.ts and timeRecords.ts name people by fixed numbers, and tenants.ts ties the demo
 * logins to ids 1 to 3. A day with two stretches is one shift or only its first part, depending on
 * the gap between them.
 */
export const providers: Person[] = [
  [
    'Maya Okafor',
    'Founder and colourist',
    'portrait-woman-curly-dark-sunrise-maya',
    SALON,
    'Opened the studio because she wanted colour that still looks deliberate in month four.',
    on(day(['10:00', '13:00'], ['14:00', '18:00']), 2, 3, 4, 5),
  ],
  [
    'Elias Berg',
    'Massage therapist',
    'portrait-man-quiff-beard-fair-sage-elias',
    TREATMENTS,
    'Six years with a cycling team. Knows the shoulder on your mouse side.',
    { ...on(day(['11:00', '19:30']), 1, 2, 4, 5), ...on(day(['10:00', '16:00']), 6) },
  ],
  [
    'Sofia Marin',
    'Senior stylist',
    'portrait-woman-long-blush-sofia',
    SALON,
    'Trained in Lisbon, patient with cowlicks.',
    { ...on(day(['09:00', '12:30'], ['13:30', '17:30']), 1, 2, 3, 5), ...on(day(['09:00', '15:00']), 6) },
  ],
  [
    'Amira Haddad',
    'Skin therapist',
    'portrait-woman-scarf-lake-amira',
    TREATMENTS,
    'Will tell you to use fewer products, including ours.',
    {
      ...on(day(['09:30', '13:00'], ['14:00', '18:00']), 1, 3, 4),
      ...on(day(['12:00', '20:00']), 5),
      ...on(day(['10:00', '15:00']), 7),
    },
  ],
  [
    'Jun Tanaka',
    'Cutting specialist',
    'portrait-man-crop-fair-sunrise-jun',
    SALON,
    'Remembers exactly what you did last time.',
    { ...on(day(['12:00', '20:00']), 2, 3, 4), ...on(day(['09:00', '17:00']), 6), ...on(day(['10:00', '16:00']), 7) },
  ],
  [
    'Priya Raman',
    'Pilates and yoga teacher',
    'portrait-woman-ponytail-sage-priya',
    MOVEMENT,
    'Small classes, because she wants to see every back.',
    { ...on(day(['07:00', '09:30'], ['17:30', '19:30']), 1, 2, 3, 4, 5), ...on(day(['09:00', '11:00']), 7) },
  ],
  [
    'Theo Laurent',
    'Barber',
    'portrait-man-grey-glasses-lake-theo',
    SALON,
    'Forty years of straight razors and crooked jokes.',
    on(day(['09:00', '17:00']), 1, 2, 4, 5, 6),
  ],
]

/** Each provider is away for three days once in the month ahead, never all at once: the first of them, counted from today. */
export const firstDayAway = (staffId: number) => 2 + staffId * 3

/** Those who take no bookings; their ids follow the providers'. */
export const office: [name: string, email: string, role: string, more: Partial<StaffMember>, hours?: WeeklyHours][] = [
  [
    'Sam Whitfield',
    'supervisor@demo.test',
    'Floor supervisor',
    { can_manage_shifts: true, hourly_rate: 31 },
    on(day(['08:30', '17:00']), 1, 2, 3, 4, 5),
  ],
  [
    'Hana Petrova',
    'hr@demo.test',
    'People and hiring',
    { can_manage_onboarding: true, hourly_rate: 33 },
    on(day(['09:00', '15:00']), 1, 2, 4),
  ],
  [
    'Paul Adeyemi',
    'payroll@demo.test',
    'Bookkeeper',
    { can_manage_payroll: true, hourly_rate: 35 },
    on(day(['09:00', '13:00']), 3, 5),
  ],
  [
    'Nora Feld',
    'newcomer@demo.test',
    'Receptionist',
    { hourly_rate: 19.5 },
    on(day(['12:00', '20:00']), 3, 4, 5, 6, 7),
  ],
  [
    'Dana Brooks',
    'dana@sunrise-studio.test',
    'Online consultant',
    { hourly_rate: 26, country: 'USA', province: 'NY', timezone: 'America/New_York' },
    on(day(['10:00', '18:00']), 1, 2, 3, 4),
  ],
  ['Victor Hale', 'victor@sunrise-studio.test', 'Stylist', { status: 'inactive', hourly_rate: 24 }],
]

/**
 * The department that tenants.ts gives to everybody in `office`, unless their own fields name
 * another.
 */
export const OFFICE_DEPARTMENT = OFFICE

/** Everybody's usual week, by staff id. */
export const weeklyHours = new Map<number, WeeklyHours>(
  [...providers.map((person) => person[5]), ...office.map((person) => person[4] ?? {})].map((hours, index) => [
    index + 1,
    hours,
  ]),
)
