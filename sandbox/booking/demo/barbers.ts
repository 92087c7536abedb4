/*
 * Fills the company with the slug nightjar-barbers: two services, one barber who offers both, and
 * his opening hours. Each step feeds the next, since hiring needs the ids of the services and the
 * slots need the barber.
 */
import { hire } from '../../business/staff'
import type { Backend } from '../../core/backend'
import { seedSlots } from './slots'

/** A second business: three hours west of the first one, with one barber, and paid at the chair. */
export function seedBarbers(backend: Backend) {
  const { store, apiOrigin } = backend
  const company = store.table('companies').find(({ slug }) => slug === 'nightjar-barbers')
  // The company row has to be there already; without it nothing is added.
  if (!company) return
  const company_id = company.id
  const picture = (name: string) => `${apiOrigin}/pictures/${name}.svg`
  let images = 0
  // Inserts a service and returns its id. The counter images lives outside, so that each picture
  // gets its own number, 1 and then 2.
  const offer = (name: string, duration: number, base_price: number, description: string, drawing: string) => {
    const url = picture(drawing)
    images += 1
    return store.table('services').insert({
      company_id,
      name,
      category: 'Barber',
      duration,
      base_price,
      description,
      booking_mode: 'one_to_one',
      default_capacity: 1,
      allow_packages: false,
      cooling_time: 0,
      is_active: true,
      images: [{ id: images, filename: `${drawing}.svg`, url, url_public: url }],
      department_id: null,
    }).id
  }
  const service_ids = [
    offer('Late cut', 45, 48, 'Scissors, clippers and the good playlist.', 'treatment-haircut-lake'),
    offer('Clean shave', 30, 40, 'Two hot towels and a straight razor.', 'treatment-shave-lake'),
  ]
  const barber = hire(backend, {
    company_id,
    first_name: 'Idris',
    last_name: 'Cole',
    email: 'idris@nightjar-barbers.test',
    role: 'Barber',
    bio: 'Opens when the offices close.',
    profile_image_url: picture('portrait-man-grey-glasses-lake-theo'),
    service_ids,
  })
  // Builds a record from weekday, 1 to 7, to a list of opening spans, here the single span from
  // 12:00 to 22:00 every day.
  seedSlots(
    backend,
    barber,
    Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((weekday) => [weekday, [['12:00', '22:00']]])),
  )
}
