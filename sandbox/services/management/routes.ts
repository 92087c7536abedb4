/*
 * Registers the staff routes that change services, packages, add-ons, resources, their pictures
 * and categories. The plain rows go through resource(), which is given defaults and a check that
 * can refuse a row or complete it in place. Deleting a service, package or add-on only marks it
 * inactive, so lists and checks have to look at is_active. Pictures and categories have no table
 * of their own here: both are kept as fields of the rows they belong to.
 */
import { zonedInputToUtcIso } from '@/core/dates/timezoneUtils'
import { newAddon, newPackage, newResource, newService, type ServicePackage } from '@/services/shared/catalog'
import { categoriesOf } from '@/services/shared/categories'
import type { StoredClientPackage } from '../../booking/data'
import { fileUrl, storeUpload, uploadedFile } from '../../business/files'
import { resource } from '../../business/resource'
import { type StaffRequest, type StaffRoutes, staffRoutes } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { assignmentRoutes } from './assignments'

/**
 * A name that is missing or made of spaces is refused.
 */
const requireName = ({ name }: { name: string }) => void (name?.trim() || refuse(400, 'A name is required.'))

/**
 * The shortest duration is 1 for a service and 0 for an add-on, which may take no extra time.
 */
function checkOffer(offer: { name: string; base_price: number; duration: number }, shortest: number) {
  requireName(offer)
  // The condition is negated as a whole so that undefined and NaN are refused too: every
  // comparison with them is false, and `base_price < 0` would let them through.
  if (!(offer.base_price >= 0 && offer.duration >= shortest)) refuse(400, 'The price or the duration is out of range.')
}

/** The ends of a booking window come as wall-clock texts of the zone named beside them, and are kept as instants. */
function windowInstants(offer: Omit<ServicePackage, 'id'>) {
  // Where the conversion yields nothing the given value is kept, so an end left open stays open.
  const instant = (text?: string | null) => zonedInputToUtcIso(text, offer.booking_window_timezone) ?? text
  return {
    booking_window_start: instant(offer.booking_window_start),
    booking_window_end: instant(offer.booking_window_end),
  }
}

/** An image takes the id of its file, raised above those of the demo pictures. */
const FIRST_IMAGE_ID = 1_000_000

function imageRoutes(
  manager: StaffRoutes,
  backend: Backend,
  table: 'services' | 'service_addons',
  path: string,
  imagesPath: string,
) {
  manager.post(`${path}/:id/images`, async ({ find, change, params, company, context }) => {
    const upload = await uploadedFile(context)
    // Comes before storeUpload, so a refused file is never stored.
    if (!upload.type.startsWith('image/')) refuse(415, 'Only images can be uploaded.')
    const file = await storeUpload(backend, company.id, upload, 0)
    const { id, images = [] } = find(table, params.id)
    change(table, id, {
      images: [...images, { id: FIRST_IMAGE_ID + file.id, filename: file.name, url: fileUrl(backend, file) }],
    })
  })
  manager.delete(`${imagesPath}/:id`, ({ rows, change, params }) => {
    const isMeant = ({ id }: { id?: number }) => id === Number(params.id)
    // The path names only the picture, so its owner is searched for by looking into the images of
    // the rows.
    const [owner = refuse(404, 'Not found.')] = rows(table, ({ images }) => images?.some(isMeant))
    change(table, owner.id, { images: owner.images?.filter((image) => !isMeant(image)) })
  })
}

function categoryRoutes(manager: StaffRoutes) {
  const path = '/booking/service-categories'
  // A category is just a text on each service. Renaming rewrites that text on all services that
  // carry it, and deleting is renaming to an empty text; a new name that is already in use merges
  // the two.
  function recategorize({ rows, change, params }: StaffRequest<unknown>, category: string) {
    // Case and the spaces around the stored text are ignored: " Hair " is found under "hair".
    // Inactive services are changed as well, although the list below leaves them out.
    const affected = rows(
      'services',
      (service) => service.category?.trim().toLowerCase() === params.name?.toLowerCase(),
    )
    for (const { id } of affected) change('services', id, { category })
    return { new_name: category, affected_count: affected.length }
  }
  manager.get(path, ({ rows }) => ({
    categories: categoriesOf(rows('services', ({ is_active }) => is_active !== false)),
  }))
  manager.patch<{ name: string }>(`${path}/:name`, (request) =>
    recategorize(request, request.body.name?.trim() || refuse(400, 'Category name is required.')),
  )
  manager.delete(`${path}/:name`, (request) => recategorize(request, ''))
}

/** Changes to the catalog. Its lists are answered by the booking area, which stands before this one. */
export const serviceManagement: SandboxArea = {
  routes(app, backend) {
    const manager = staffRoutes(app, backend)
    // Services and add-ons stay for the bookings that name them, a package for the credits that were sold.
    for (const [path, table] of [
      ['/booking/services', 'services'],
      ['/booking/packages', 'service_packages'],
      ['/manager/addons', 'service_addons'],
    ] as const)
      manager.delete(`${path}/:id{[0-9]+}`, ({ change, params }) => void change(table, params.id, { is_active: false }))
    resource(manager, {
      path: '/booking/services',
      table: 'services',
      defaults: { ...newService, cooling_time: 0 },
      stamp: () => ({ is_active: true, department_id: null, images: [] }),
      check(service) {
        // The row outlives its deletion and could still be reached by a change.
        if (service.is_active === false) refuse(409, 'This service was deleted.')
        checkOffer(service, 1)
      },
    })
    resource(manager, {
      path: '/booking/packages',
      table: 'service_packages',
      defaults: newPackage(),
      check(offer, { find, rows, change }) {
        const { id, name } = find('services', offer.service_id)
        // Clients keep the terms they paid for. Before a package changes, each client package sold
        // from it that has no copy yet is given the package as found here. One that has a copy is
        // passed over, so a second change cannot replace the first terms. A new package has no id
        // and nothing to look up.
        const bought = offer.id ? find('service_packages', offer.id) : undefined
        const isUnchanged = (one: StoredClientPackage) => one.package_id === offer.id && !one.bought
        for (const one of rows('client_packages', isUnchanged)) change('client_packages', one.id, { bought })
        Object.assign(offer, windowInstants(offer), { service: { id, name } })
      },
    })
    resource(manager, {
      path: '/manager/addons',
      table: 'service_addons',
      defaults: newAddon,
      check(addon, { find }) {
        checkOffer(addon, 0)
        // An add-on need not belong to a service; the lookup is made only where one is named.
        if (addon.service_id) find('services', addon.service_id)
      },
    })
    resource(manager, { path: '/booking/resources', table: 'resources', defaults: newResource, check: requireName })
    imageRoutes(manager, backend, 'services', '/booking/services', '/booking/service-images')
    imageRoutes(manager, backend, 'service_addons', '/manager/addons', '/manager/addon-images')
    categoryRoutes(manager)
    assignmentRoutes(staffRoutes(app, backend, 'employee'), manager)
  },
}
