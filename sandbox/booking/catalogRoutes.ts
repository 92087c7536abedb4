/*
 * Answers the reading side of the shop: services, packages, providers, products and public
 * settings, along with sample shipping rates, coupon checks, a client's own packages and lists for
 * staff. The public routes take the tenant from the slug, filter the store's tables by it and
 * strip internal fields on the way out. The staff lists take the tenant from the signed-in account
 * instead. Prices and terms are worked out per request, either as advertised for a service or as
 * given by one provider. The store is only read here, except that opening `/me/packages` ties
 * earlier guest purchases to the account.
 */
import type { Context, Hono } from 'hono'
import type { DeliveryMethodsAnswer, ShippingRatesAnswer } from '@/booking/checkout/delivery/delivery'
import type { PublicProduct } from '@/booking/shared/publicProduct'
import type { PublicProvider, PublicService } from '@/booking/shared/publicService'
import type { PaymentsPolicy, PublicCompanyInfo, ReviewsSettings } from '@/booking/shared/publicSettings'
import { UNCATEGORIZED } from '@/services/shared/catalog'
import { asAdvertised, asGivenBy } from '../business/serviceTerms'
import type { StaffMember } from '../business/staff'
import { isProvider } from '../business/staff'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse, requireAccount } from '../core/session'
import type { OfTenant } from '../core/store'
import { companyBySlug } from '../core/tenants'
import { settingsOf } from '../settings/data'
import { booker, isSold } from './booker'
import type { StoredClientPackage, StoredProduct, StoredService } from './data'

/**
 * Without a category asked for, everything matches. A missing or blank category counts as
 * `UNCATEGORIZED`, so those rows can be asked for by that name; the comparison respects case.
 */
const isInCategory = (category: string | null | undefined, asked: string | undefined) =>
  !asked || (category?.trim() || UNCATEGORIZED) === asked

/**
 * Removes the fields named here and passes on the rest, so a field added to `StoredService`
 * becomes public unless it is listed here too.
 */
const publicService = ({
  company_id: _,
  class_times: __,
  department_id: ___,
  ...service
}: StoredService): PublicService => service

export function catalogRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const { rulesOf, usableCoupon } = booker(backend)
  const table = { services: store.table('services'), providers: store.table('staff') }

  // Looks the tenant up from the slug and returns a test for rows, which lets the same rule serve
  // lists and single records.
  const ofCompany = (context: Context) => {
    const { id } = companyBySlug(context, backend)
    return ({ company_id }: OfTenant) => company_id === id
  }
  /** The record whose id stands in the path, of the tenant whose slug stands there too. */
  const named = <R extends OfTenant>(context: Context, row: R | undefined): R =>
    row && ofCompany(context)(row) ? row : refuse(404, 'Not found')
  // A missing parameter becomes NaN, which is falsy like 0, so neither narrows the list.
  const inDepartment = (context: Context) => {
    const asked = Number(context.req.query('department_id'))
    return ({ department_id }: { department_id: number | null }) => !asked || department_id === asked
  }
  // Only an explicit `false` retires a service; a row without the flag is still offered. The
  // tenant is checked first, so another business's service is simply not found.
  function serviceOf(context: Context) {
    const service = named(context, table.services.get(context.req.param('id') ?? ''))
    return service.is_active === false ? refuse(404, 'This service is no longer offered.') : service
  }
  const providerOf = (context: Context) => named(context, table.providers.get(context.req.param('id') ?? ''))

  function publicProvider(provider: StaffMember): PublicProvider {
    const company = store.table('companies').get(provider.company_id)
    // Staff records are copied by a list of allowed fields, the other way round from services: a
    // new field stays private until it is named here.
    const shown = only(provider, [
      'id',
      'full_name',
      'role',
      'bio',
      'specialties',
      'profile_image_url',
      'department_id',
      'allow_public_booking',
      'public_meet_token',
    ])
    const public_video_url = String(provider.profile.public_video_url ?? '')
    return { ...shown, public_video_url, timezone: company?.timezone, company: { slug: company?.slug } }
  }

  // The advertised terms are worked out on the full stored row, before the internal fields are
  // removed.
  const advertised = (service: StoredService) => publicService(asAdvertised(backend, service))
  function servicesOf(context: Context) {
    const isMeant = inDepartment(context)
    // The team is drawn from all tenants, and the tenant test on each service row below keeps
    // foreign services out. Asked for department 3, the list holds the services of department 3
    // and those without a department that one of its providers performs, but none of department 5.
    const team = table.providers.list((row) => isProvider(row) && isMeant(row))
    /** Without a department of its own, it is given where its employees work. */
    const isGiven = ({ id, department_id }: StoredService) =>
      !department_id && team.some(({ service_ids }) => service_ids.includes(id))
    return table.services.list(
      (row) => ofCompany(context)(row) && row.is_active !== false && (isMeant(row) || isGiven(row)),
    )
  }
  const withoutTenant = ({ company_id: _, ...row }: OfTenant) => row
  /** Visitors choose only among departments in which somebody takes bookings. */
  function departmentsOf(context: Context) {
    const staffed = table.providers.list(isProvider).map(({ department_id }) => department_id)
    return store.table('departments').list((row) => ofCompany(context)(row) && staffed.includes(row.id))
  }
  const packagesOf = (context: Context) =>
    store
      .table('service_packages')
      .list((row) => ofCompany(context)(row) && isSold(store, row))
      .map(withoutTenant)

  app.get('/api/public/:slug/bootstrap', (context) => {
    // Each part is a function, so only the parts asked for are read from the store.
    const parts = {
      services: () => servicesOf(context).map(advertised),
      departments: () => departmentsOf(context).map(withoutTenant),
      packages: () => packagesOf(context),
    }
    // Names that match no part are ignored, and without `include` the answer is an empty object.
    const asked = (context.req.query('include') ?? '').split(',')
    const found = Object.entries(parts).filter(([name]) => asked.includes(name))
    return context.json(Object.fromEntries(found.map(([name, read]) => [name, read()])))
  })

  app.get('/public/:slug/services', (context) => {
    const category = context.req.query('category')
    return context.json(
      servicesOf(context)
        .filter((row) => isInCategory(row.category, category))
        .map(advertised),
    )
  })
  app.get('/public/:slug/packages', (context) => context.json(packagesOf(context)))
  app.get('/public/:slug/service/:id', (context) => context.json(advertised(serviceOf(context))))
  app.get('/public/:slug/service/:id/employees', (context) => {
    const { id } = serviceOf(context)
    // Being listed for the service is not enough: the person must also count as a provider and, if
    // a department is asked for, belong to it.
    const performs = (row: StaffMember) => isProvider(row) && row.service_ids.includes(id) && inDepartment(context)(row)
    return context.json(table.providers.list(performs).map(publicProvider))
  })
  app.get('/public/:slug/service/:id/addons', (context) => {
    // Going through `serviceOf` first gives a 404 for a foreign or retired service. After that the
    // service id alone is enough to pick the add-ons.
    const { id } = serviceOf(context)
    return context.json(
      store
        .table('service_addons')
        .list(({ service_id, is_active }) => service_id === id && is_active !== false)
        .map(withoutTenant),
    )
  })

  app.get('/public/:slug/artists', (context) => {
    const isShown = (row: StaffMember) => ofCompany(context)(row) && isProvider(row) && inDepartment(context)(row)
    return context.json(table.providers.list(isShown).map(publicProvider))
  })
  app.get('/public/:slug/artists/by-token/:token', (context) => {
    // The token is searched among all tenants' staff, and `named` then refuses a match from
    // another business as well as no match.
    const found = table.providers.find(({ public_meet_token }) => public_meet_token === context.req.param('token'))
    return context.json(publicProvider(named(context, found)))
  })
  app.get('/public/:slug/artists/:id', (context) => context.json(publicProvider(providerOf(context))))
  app.get('/public/:slug/artist/:id/services', (context) => {
    const provider = providerOf(context)
    // Uses the terms of this one provider, where the general service list shows the advertised
    // ones.
    return context.json(
      servicesOf(context)
        .filter(({ id }) => provider.service_ids.includes(id))
        .map((service) => publicService(asGivenBy(service, provider))),
    )
  })

  // A product without a price sorts as if it cost 0.
  const price = ({ price: amount }: PublicProduct) => amount ?? 0
  const orders: Record<string, (a: PublicProduct, b: PublicProduct) => number> = {
    // Ids stand in for age: the higher id counts as newer.
    newest: (a, b) => b.id - a.id,
    'price-asc': (a, b) => price(a) - price(b),
    'price-desc': (a, b) => price(b) - price(a),
    'name-asc': (a, b) => a.name.localeCompare(b.name),
    'name-desc': (a, b) => b.name.localeCompare(a.name),
  }
  // An unknown product passes this test too, as undefined is not `false`. The detail route relies
  // on `named` to turn it into a 404.
  const isOffered = (product?: StoredProduct) => product?.is_active !== false
  // The purchase cost must not reach visitors, so it goes together with the tenant id; fields not
  // named here are passed on.
  const forVisitors = ({ company_id: _, cost: __, ...product }: StoredProduct) => product
  app.get('/public/:slug/products', (context) => {
    const { q = '', category, sort = 'newest', stock } = context.req.query()
    // The search text may stand anywhere in name or SKU, in any case, and an empty one matches
    // everything. With `stock=in`, products whose stock is not tracked stay in the list, while a
    // tracked one without a quantity counts as 0 and drops out.
    const isWanted = ({ name, sku, track_stock, qty_on_hand, ...row }: PublicProduct) =>
      `${name} ${sku}`.toLowerCase().includes(q.toLowerCase()) &&
      isInCategory(row.category, category) &&
      (stock !== 'in' || !track_stock || (qty_on_hand ?? 0) > 0)
    const found = store.table('products').list((row) => ofCompany(context)(row) && isOffered(row) && isWanted(row))
    return context.json(found.sort(orders[sort]).map(forVisitors))
  })
  app.get('/public/:slug/products/:id', (context) => {
    const product = store.table('products').get(context.req.param('id'))
    return context.json(forVisitors(named(context, isOffered(product) ? product : undefined)))
  })

  app.get('/public/:slug/company-info', (context) => {
    const { id, name, currency, country_code, prices_include_tax, address, phone, email } = companyBySlug(
      context,
      backend,
    )
    // The rules left after this removal are published as they are, so a new internal rule has to
    // be taken out here. The payment policy and the delivery methods have routes of their own.
    const { policy: _, deposit_percent: __, delivery_methods: ___, id: ____, ...rules } = rulesOf(id)
    const info: PublicCompanyInfo = {
      ...rules,
      name,
      display_currency: currency,
      country_code,
      prices_include_tax: Boolean(prices_include_tax),
    }
    return context.json({ ...info, address, phone, email })
  })
  app.get('/public/:slug/payments-policy', (context) => {
    const { policy } = rulesOf(companyBySlug(context, backend).id)
    return context.json({ mode: policy } satisfies PaymentsPolicy)
  })
  app.get('/public/:slug/reviews-settings', (context) => {
    const { id } = companyBySlug(context, backend)
    const { include_tip_checkout, review_redirect_url } = rulesOf(id)
    const { reviews } = settingsOf(backend, id)
    // The review button needs both a redirect address and its setting, since it would have nowhere
    // to lead without the address. The button for the review page follows its setting alone.
    return context.json({
      include_tip_checkout,
      review_redirect_url,
      google_review_cta_enabled: Boolean(review_redirect_url) && reviews.google_review_cta_enabled,
      google_review_page_cta_enabled: reviews.google_review_page_cta_enabled,
      tip_presets: reviews.tip_presets,
      google_review_cta_text: reviews.google_review_cta_text,
    } satisfies ReviewsSettings)
  })
  app.get('/public/:slug/delivery-methods', (context) => {
    const { delivery_methods } = rulesOf(companyBySlug(context, backend).id)
    return context.json({ allowed_methods: delivery_methods } satisfies DeliveryMethodsAnswer)
  })

  app.post('/public/:slug/shipping/rates', async (context) => {
    const { currency, country_code } = companyBySlug(context, backend)
    const { delivery_method, shipping, items } = (await context.req.json()) as {
      delivery_method: string
      shipping: { postal_code?: string; country?: string }
      items: { quantity: number }[]
    }
    // Nobody drives out to Nunavut, and that is how to see what happens without live rates.
    if (/^X0/i.test(shipping?.postal_code ?? ''))
      return context.json({
        available: false,
        fallback_manual: true,
        message: 'No live rates for this address. We will confirm the shipping cost by e-mail.',
        rates: [],
      } satisfies ShippingRatesAnswer)
    const pieces = items.reduce((total, { quantity }) => total + quantity, 0)
    // A destination in another country costs 1.9 times as much, and so does a missing country,
    // because it does not equal the company's.
    const distance = shipping?.country === country_code ? 1 : 1.9
    const rate = (rate_id: string, carrier: string, service: string, base: number, delivery_days: number) => {
      // Two pieces by ground cost 980 + 2 × 90 = 1160 cents at home and 1160 × 1.9 = 2204 cents
      // abroad. Rounding happens once, at the end, so `amount` is the same figure divided by 100.
      const amount_cents = Math.round((base + pieces * 90) * distance)
      return { rate_id, carrier, service, amount_cents, amount: amount_cents / 100, currency, delivery_days }
    }
    const rates =
      delivery_method === 'local_delivery'
        ? [rate('bike', 'Harbour Couriers', 'Same-day bicycle', 700, 1)]
        : [rate('ground', 'Maple Post', 'Ground', 980, 4), rate('express', 'Maple Post', 'Express', 1840, 1)]
    // The first rate is preselected, which for parcels is the cheaper ground service.
    return context.json({ available: true, rates, default_rate_id: rates[0]?.rate_id } satisfies ShippingRatesAnswer)
  })

  app.post('/booking/coupons/validate', async (context) => {
    const { code, service_id } = (await context.req.json()) as { code?: string; service_id?: number }
    // The request names no business, so the tenant comes from the service. Without a known service
    // no coupon can be valid, and the answer is `valid: false` instead of an error.
    const service = table.services.get(service_id ?? 0)
    const coupon = service && usableCoupon(service.company_id, code, service.id)
    return context.json(coupon ? { valid: true, coupon: withoutTenant(coupon) } : { valid: false })
  })

  app.get('/me/packages', (context) => {
    const account = requireAccount(context, backend)
    const slug = context.req.query('slug')
    // A missing or unknown slug gives no company, and the list then covers the client's packages
    // at all businesses.
    const company = slug && store.table('companies').find((row) => row.slug === slug)
    const owned = store.table('client_packages')
    // Packages bought as a guest under the account's address are tied to the account now, before
    // the list is read, so they show up in this very answer. Rows that already have an account are
    // never taken over.
    for (const { id } of owned.list((row) => !row.account_id && row.client_email?.toLowerCase() === account.email))
      owned.update(id, { account_id: account.id })
    const isOwn = ({ account_id, company_id }: StoredClientPackage) =>
      account_id === account.id && (!company || company.id === company_id)
    return context.json(
      owned.list(isOwn).map(({ id, remaining, expires_at, package_id, bought }) => {
        // The offer stored at the sale goes before the current one, so later changes to a package
        // do not alter what the client bought. If neither exists, `template` is undefined and the
        // row is still listed.
        const template = bought ?? store.table('service_packages').get(package_id)
        const service = table.services.get(template?.service_id ?? 0)
        return {
          id,
          remaining,
          expires_at,
          template: template && { ...withoutTenant(template), service: service && { name: service.name } },
        }
      }),
    )
  })

  // Maps each path to the table behind it. `as const` keeps the table names literal, which lets
  // `store.table(name)` be typed in the loop below.
  const staffLists = {
    '/booking/services': 'services',
    '/booking/packages': 'service_packages',
    '/booking/coupons': 'coupons',
    '/manager/addons': 'service_addons',
    '/booking/resources': 'resources',
  } as const
  for (const [path, name] of Object.entries(staffLists)) {
    // Admits managers and recruiters only, and takes the tenant from their account, so no request
    // can name another business.
    const own = (context: Context) => {
      const { company_id } = requireAccount(context, backend, 'manager', 'recruiter')
      return (row: OfTenant) => row.company_id === company_id
    }
    app.get(path, (context) => {
      const { category, q = '', active } = context.req.query()
      // Inactive packages and add-ons stay hidden in any case. Inactive rows of the other tables
      // are shown, so that staff can find them, unless `active=true` is asked for.
      const isWanted = (row: { category?: string; name?: string; is_active?: boolean }) =>
        isInCategory(row.category, category) &&
        (row.name ?? '').toLowerCase().includes(q.toLowerCase()) &&
        (row.is_active !== false || (active !== 'true' && name !== 'service_packages' && name !== 'service_addons'))
      return context.json(
        store
          .table(name)
          .list((row) => own(context)(row) && isWanted(row))
          .map(withoutTenant),
      )
    })
    // The pattern admits digits only. Unlike the list, this route also returns an inactive row,
    // and another tenant's id gets the same 404 as an unknown one.
    app.get(`${path}/:id{\\d+}`, (context) => {
      const row = store.table(name).get(context.req.param('id'))
      return context.json(row && own(context)(row) ? withoutTenant(row) : refuse(404, 'Not found'))
    })
  }
}
