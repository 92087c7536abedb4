/*
 * Fills the store with the services, add-ons, packages, coupons and resources of one demo company.
 * The staff have to be in the store first, because services take their department from them and
 * their rows are then updated with what they offer. Services go in before everything that refers
 * to them, since add-ons, packages and one coupon name a service by number, which is its place in
 * the offers list counted from one. A single image counter is shared by services and add-ons.
 */
import { newCoupon, newPackage } from '@/services/shared/catalog'
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import type { StoredService } from '../data'

/**
 * These numbers are compared with the ids of the staff rows, so they have to follow the order in
 * which the team is stored. A wrong number would give a service to somebody else.
 */
const MAYA = 1
const ELIAS = 2
const SOFIA = 3
const AMIRA = 4
const JUN = 5
const PRIYA = 6
const THEO = 7

/**
 * The fields are read by position, so their order matters in each place that takes an offer apart.
 * The first person in the by list decides the department of the service, and the last field
 * replaces defaults where a service differs from them.
 */
type Offer = [
  name: string,
  category: string,
  minutes: number,
  price: number,
  description: string,
  picture: string,
  by: number[],
  more?: Partial<StoredService>,
]

/**
 * Gives the same times to several days: weekdays(['18:00'], 1, 3, 4) becomes an object with the
 * keys 1, 3 and 4, each holding ['18:00']. The day numbers have to be those that the slots look up
 * as day.weekday.
 */
const weekdays = (times: string[], ...days: number[]) => Object.fromEntries(days.map((day) => [day, times]))

/**
 * The position of an offer is its service id: the first is 1 and Daylight facial, the eighth, is
 * 8. Add new offers at the end. One put in the middle would shift the add-ons, packages, coupon
 * and demo visits that refer to later services by number.
 */
const offers: Offer[] = [
  [
    'Cut and finish',
    'Hair',
    60,
    68,
    'A proper conversation, a precise cut, and a finish you can repeat at home.',
    'treatment-haircut-sunrise',
    [SOFIA, JUN, THEO],
  ],
  [
    'Senior cut and finish',
    'Hair',
    60,
    84,
    'The same hour with Maya or Sofia, for big changes and difficult hair.',
    'treatment-haircut-lake',
    [MAYA, SOFIA],
  ],
  [
    'Soft colour',
    'Hair',
    120,
    145,
    'Balayage, gloss or full colour that grows out gracefully.',
    'treatment-colour-sage',
    [MAYA, SOFIA],
    { cooling_time: 15 },
  ],
  [
    'Gloss',
    'Hair',
    30,
    52,
    'Brings back the shine ten weeks after a colour.',
    'treatment-colour-sunrise',
    [MAYA, SOFIA, JUN],
  ],
  [
    'Beard trim',
    'Hair',
    30,
    32,
    'Hot towel, sharp line, no small talk unless you start.',
    'treatment-shave-lake',
    [THEO],
  ],
  [
    'Children’s cut',
    'Hair',
    30,
    36,
    'For clients up to twelve. There is a box of toy trains.',
    'treatment-haircut-sage',
    [JUN, THEO],
  ],
  [
    'Colour talk',
    'Hair',
    15,
    0,
    'Ten free minutes in daylight, to find out what your hair will let us do.',
    'treatment-colour-blush',
    [MAYA, SOFIA],
  ],
  [
    'Daylight facial',
    'Skin',
    50,
    95,
    'Cleanse, gentle exfoliation and a mask mixed for your skin that day.',
    'treatment-facial-lake',
    [AMIRA],
    { cooling_time: 10, allow_packages: true },
  ],
  [
    'Brow and lash tint',
    'Skin',
    30,
    38,
    'Twenty minutes of quiet, six weeks of less mascara.',
    'treatment-makeup-blush',
    [AMIRA],
  ],
  [
    'Slow massage',
    'Body',
    60,
    110,
    'Firm, unhurried work on back, neck and shoulders.',
    'treatment-massage-blush',
    [ELIAS],
    { cooling_time: 15, allow_packages: true },
  ],
  [
    'Hands and nails',
    'Hands',
    40,
    48,
    'Shape, care and a polish that lasts longer than your week.',
    'treatment-nails-blush',
    [AMIRA, SOFIA],
  ],
  [
    'Morning Pilates',
    'Movement',
    45,
    24,
    'Eight mats, one teacher, and the harbour waking up outside.',
    'treatment-movement-sunrise',
    [PRIYA],
    {
      booking_mode: 'group',
      default_capacity: 8,
      allow_packages: true,
      class_times: { ...weekdays(['07:00', '08:00'], 1, 2, 3, 4, 5), ...weekdays(['09:00'], 7) },
    },
  ],
  [
    'Evening yoga',
    'Movement',
    60,
    22,
    'Slow, low and quiet. Bring socks.',
    'treatment-movement-sage',
    [PRIYA],
    {
      booking_mode: 'group',
      default_capacity: 12,
      allow_packages: true,
      class_times: weekdays(['18:00'], 1, 3, 4),
    },
  ],
  [
    'Wedding trial',
    '',
    90,
    160,
    'Hair and make-up for the rehearsal, with photographs in daylight.',
    'treatment-makeup-sunrise',
    [MAYA],
  ],
]

/**
 * The first number is the service that the extra belongs to, again counted from one: 8 is Daylight
 * facial and 10 is Slow massage. An extra for two services needs a row for each, as Scalp massage
 * has for 1 and 2.
 */
const addons: [service: number, name: string, minutes: number, price: number, description: string][] = [
  [1, 'Scalp massage', 10, 15, 'Ten minutes that people book the cut for.'],
  [1, 'Deep conditioning', 15, 22, 'For hair that has seen a summer.'],
  [2, 'Scalp massage', 10, 15, 'Ten minutes that people book the cut for.'],
  [3, 'Cut with colour', 45, 55, 'A cut while the colour rests.'],
  [3, 'Bond repair', 10, 28, 'Protects what the colour opens.'],
  [8, 'LED light', 15, 25, 'Calms redness after the mask.'],
  [10, 'Hot stones', 15, 20, 'Warm basalt, slowly.'],
  [11, 'Gel polish', 15, 18, 'Two weeks without a chip.'],
]

export function seedCatalog({ store, apiOrigin, now }: Backend) {
  const company_id = SUNRISE_ID
  const picture = (name: string) => `${apiOrigin}/pictures/${name}.svg`
  // Numbers the images across both tables: the fourteen services take 1 to 14 and the eight
  // add-ons go on from 15 to 22. Each call of image uses up a number.
  let images = 0
  const image = (name: string) => {
    images += 1
    return [{ id: images, filename: `${name}.svg`, url: picture(name), url_public: picture(name) }]
  }

  // The extra fields are spread last so that they win over the defaults: Morning Pilates ends up
  // as 'group' with 8 places instead of 'one_to_one' with 1. The department is that of the first
  // provider, or null if that person is not in the store.
  for (const [name, category, duration, base_price, description, drawing, by, more] of offers)
    store.table('services').insert({
      company_id,
      name,
      category,
      duration,
      base_price,
      description,
      booking_mode: 'one_to_one',
      default_capacity: 1,
      allow_packages: false,
      cooling_time: 0,
      is_active: true,
      images: image(drawing),
      department_id: store.table('staff').get(by[0])?.department_id ?? null,
      ...more,
    })

  // Turns the offers round, from who gives a service to what each person gives. Theo, number 7, is
  // listed in the first, fifth and sixth offers, so his service_ids become [1, 5, 6]; the empty
  // arrays vanish in flatMap. Somebody without offers gets two empty lists.
  for (const { id } of store.table('staff').list((member) => member.company_id === company_id))
    store.table('staff').update(id, {
      specialties: offers.filter(([, , , , , , by]) => by.includes(id)).map(([name]) => name),
      service_ids: offers.flatMap(([, , , , , , by], service) => (by.includes(id) ? service + 1 : [])),
    })

  // The picture name joins the drawing of the service and the name of the extra: Scalp massage for
  // service 1 uses treatment-haircut-sunrise-scalp-massage. The service name is read from the
  // stored row, which is why the services must exist by now.
  for (const [service_id, name, duration, base_price, description] of addons)
    store.table('service_addons').insert({
      company_id,
      name,
      description,
      base_price,
      duration,
      service_id,
      service_name: store.table('services').get(service_id)?.name,
      images: image(`${offers[service_id - 1]?.[5]}-${name.toLowerCase().replaceAll(' ', '-')}`),
    })

  // The values given here come after the defaults and replace them. The service is kept both as an
  // id and as a small object with its name, which is empty if the service is not found.
  const pack = (service_id: number, session_qty: number, price: number, expires_in: number | null, name: string) => {
    const service = { id: service_id, name: store.table('services').get(service_id)?.name ?? '' }
    store
      .table('service_packages')
      .insert({ ...newPackage(), company_id, name, service_id, service, session_qty, price, expires_in })
  }
  // The order counts here too, since the demo client's packages refer to these by number. Each
  // pack is for a service with allow_packages and costs less than single visits: ten Pilates
  // classes at 24 would be 240, against 199.
  pack(12, 10, 199, 180, 'Early birds')
  pack(13, 5, 95, 90, 'Five quiet evenings')
  pack(10, 5, 495, null, 'Five slow hours')
  pack(8, 3, 255, 365, 'Season of light')

  const coupon = (code: string, fields: object) =>
    store.table('coupons').insert({ ...newCoupon, company_id, code, ...fields })
  coupon('SUNRISE10', { discount_percent: 10, description: 'Ten percent off everything' })
  coupon('WELCOME15', { discount_fixed: 15, min_order_value: 60, description: 'For first visits' })
  coupon('FACIAL20', { discount_percent: 20, applicable_service_ids: [8] })
  // The end date is reckoned from the current time, so this coupon is two months past its date
  // whenever the demo is seeded.
  coupon('LASTYEAR', { discount_percent: 50, valid_to: now().minus({ months: 2 }).toISO() })
  // As many uses as are allowed, so none is left.
  coupon('USEDUP', { discount_fixed: 20, max_uses: 50, used_count: 50 })

  // The const assertion keeps each row a tuple, so that capacity is typed as a number and not as
  // text or number.
  for (const [name, description, capacity] of [
    ['Colour bar', 'Where colours are mixed', 2],
    ['Treatment room', 'The warmest room in the house', 1],
    ['Mats', 'In the movement room', 12],
  ] as const)
    store.table('resources').insert({ company_id, name, description, capacity })
}
