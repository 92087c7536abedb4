// The basket keeps the prices that the client was shown, and the business may change its own at any time.
import { countOf } from '@/core/format'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { formatMoney } from '@/core/money/formatMoney'
import {
  type CartLine,
  isPackageLine,
  isProductLine,
  isServiceLine,
  type LineAddon,
  packageCartLine,
  type ServiceLine,
} from '../basket/cartLine'
import { lineName, readCart, updateCart } from '../basket/cartStore'
import { lineTitle } from '../basket/lineTexts'
import { servicesCatalogApi } from '../catalog/servicesCatalogApi'
import { creditTerms } from '../common/creditTerms'
import { isBlankAnswer } from '../common/isBlankAnswer'
import { providersApi } from '../service/providersApi'
import { companyCurrency, publicSettingsApi } from '../shared/publicSettings'
import { productsApi } from '../shop/productsApi'
import { loadAddons } from './addonsApi'
import { checkCoupon, withCountedCoupons, withCouponChecks } from './coupons'
import { checkoutLineTotal, recomputePercentTip, serviceLineDue } from './pricing'

const NOTHING_SENT = 'Nothing was booked or charged. Please check the new total before you go on.'

/**
 * Compares by id, and serves two comparisons. atPresentPrice holds a line against the catalogue;
 * newsOf holds the shown line against the present one, whose add-ons atPresentPrice has already
 * cut down to what is offered.
 */
const withdrawnAddons = (line: ServiceLine, offered: readonly LineAddon[]) =>
  line.addons.filter(({ id }) => !offered.some((one) => one.id === id))

async function atPresentPrice(slug: string, line: CartLine): Promise<CartLine> {
  if (isProductLine(line)) {
    // A product that comes without a price keeps the one that was shown, so a missing price is
    // never read as 0.
    const product = await productsApi.get(slug, String(line.product_id))
    return { ...line, price: Number(product.price ?? line.price) }
  }
  if (isPackageLine(line)) {
    // A package that is not in the list is returned as it was, and so brings no news. For one that
    // is, the quantity is written last, so that the client's own count outlasts the fields of the
    // offer.
    const offer = (await servicesCatalogApi.packages(slug)).find(({ id }) => id === line.package_template_id)
    return offer ? { ...line, ...packageCartLine(offer), quantity: line.quantity } : line
  }
  // Add-ons are asked for only if the line has some. If either request fails, the whole line
  // fails, and the caller decides what stands in for it.
  const [services, addons] = await Promise.all([
    providersApi.services(slug, String(line.artist_id), ''),
    line.addons.length ? loadAddons(slug, line.service_id) : [],
  ])
  const service = services.find(({ id }) => id === line.service_id)
  const withdrawn = withdrawnAddons(line, addons).map(({ id }) => id)
  // The chosen add-ons are swapped for their offered versions, which carry the present prices.
  // Since this changes what the line costs, a percentage tip has to follow: 15 percent of 100 is
  // 15, and of 120 it is 18.
  const present = recomputePercentTip({
    ...line,
    price: Number(service?.base_price ?? line.price),
    duration: service?.duration ?? line.duration,
    addons: line.addons.flatMap((chosen) => addons.find(({ id }) => id === chosen.id) ?? []),
    addon_ids: line.addon_ids.filter((id) => !withdrawn.includes(id)),
  })
  // The coupon is checked last, against the line at its new price and with its remaining add-ons,
  // because its discount is taken from that sum.
  if (!line.coupon?.code) return present
  return withCouponChecks([present], await checkCoupon(line.coupon.code, [present])).lines[0] ?? present
}

/** Without the tip, which is the client's own choice. */
const lineDue = (line: CartLine) => (isServiceLine(line) ? serviceLineDue(line, false) : checkoutLineTotal(line))

/** What else its price buys by now. */
function packageNews(shown: CartLine, present: CartLine): string[] {
  if (!isPackageLine(shown) || !isPackageLine(present)) return []
  const terms = ['service_id', 'session_qty', 'expires_in', 'booking_window_start', 'booking_window_end'] as const
  // Missing, null and 0 count as the same term, so a field that is merely absent on one side is no
  // news. The price is left to newsOf, which compares it for lines of all kinds.
  if (terms.every((term) => (shown[term] || 0) === (present[term] || 0))) return []
  const sessions = countOf(present.session_qty, 'session') + (present.service_name ? ` of ${present.service_name}` : '')
  return [`${lineTitle(shown)} now holds ${sessions}.`, creditTerms(present)]
}

function lengthNews(shown: CartLine, present: CartLine): string[] {
  if (!isServiceLine(shown) || !isServiceLine(present)) return []
  // A length that is unknown on either side cannot be compared, and nothing is said of it.
  if (!shown.duration || !present.duration || present.duration === shown.duration) return []
  return [`${lineTitle(shown)} now takes ${present.duration} minutes instead of ${shown.duration}.`]
}

/** What the client is to know of a line that is no longer as shown; nothing of any other. */
function newsOf(shown: CartLine, present: CartLine, currency: string): string[] {
  const title = lineTitle(shown)
  const gone = isServiceLine(shown) && isServiceLine(present) ? withdrawnAddons(shown, present.addons) : []
  const news = [
    ...gone.map(({ name }) => `${name} is no longer offered.`),
    ...packageNews(shown, present),
    ...lengthNews(shown, present),
  ]
  // Compares what the lines come to after the coupon. With 10 percent off, a service that rises
  // from 100 to 120 is reported as 108 instead of 90.
  const [price, before] = [present, shown].map(lineDue)
  if (price !== before)
    news.push(`${title} now costs ${formatMoney(price, currency)} instead of ${formatMoney(before, currency)}.`)
  return news
}

/**
 * Takes the line first and the error later, so that it fits into a catch. A product that is gone
 * stops the checkout; after any other failure the line counts as unchanged.
 */
const orAsShown = (line: CartLine) => (error: unknown) => {
  if (isProductLine(line) && errorStatus(error) === 404)
    throw new UserError(`${line.name} is no longer sold, and nothing was charged. Take it out of your basket to go on.`)
  return line
}

/** Puts prices that have changed into the basket, and then throws, so that the client sees them before anything is sent. */
export async function requireShownPrices(slug: string, currency: string) {
  // The currency comes before the prices, since newsOf writes old and new amounts in the same one.
  // If the company cannot be loaded, this check is skipped.
  const company = await publicSettingsApi.companyInfo(slug).catch(() => null)
  if (company && !isBlankAnswer(company) && companyCurrency(company) !== currency)
    throw new UserError(`The prices are in ${companyCurrency(company)} now, no longer in ${currency}.\n${NOTHING_SENT}`)
  // Both sides of the comparison pass through withCountedCoupons. Otherwise a coupon that was
  // already below its minimum would look like a change of price.
  const lines = withCountedCoupons(readCart(slug))
  // The results keep the order of the lines, whichever request ends first; the comparison below
  // pairs them by index.
  const latest = await Promise.all(lines.map((line) => atPresentPrice(slug, line).catch(orAsShown(line))))
  // A lower price may take an order below the minimum of its coupon.
  const changed = withCountedCoupons(latest).flatMap((present, index) => {
    const shown = lines[index] ?? present
    const news = newsOf(shown, present, currency)
    return news.length ? { name: lineName(shown), present, news } : []
  })
  if (!changed.length) return
  // The basket may have changed while the requests ran, so lines are found by name and not by
  // index, and one that was removed meanwhile does not come back. Storing before the throw lets
  // the next attempt compare with the new prices and pass.
  updateCart(slug, (lines) => lines.map((line) => changed.find(({ name }) => name === lineName(line))?.present ?? line))
  throw new UserError(`${changed.flatMap(({ news }) => news).join('\n')}\n${NOTHING_SENT}`)
}
