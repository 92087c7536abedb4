// The basket keeps the prices that the client was shown, and the business may change its own at any time.
import { UserError } from '@/core/http/errorMessage'
import { formatMoney } from '@/core/money/formatMoney'
import { type CartLine, isPackageLine, isProductLine } from '../basket/cartLine'
import { lineName, readCart, updateCart } from '../basket/cartStore'
import { lineTitle } from '../basket/lineTexts'
import { servicesCatalogApi } from '../catalog/servicesCatalogApi'
import { providersApi } from '../service/providersApi'
import { productsApi } from '../shop/productsApi'
import { loadAddons } from './addonsApi'
import { checkoutLineTotal, recomputePercentTip } from './pricing'

async function atPresentPrice(slug: string, line: CartLine): Promise<CartLine> {
  if (isProductLine(line)) {
    const product = await productsApi.get(slug, String(line.product_id))
    return { ...line, price: Number(product.price ?? line.price) }
  }
  if (isPackageLine(line)) {
    const offer = (await servicesCatalogApi.packages(slug)).find(({ id }) => id === line.package_template_id)
    return { ...line, price: Number(offer?.price ?? line.price) }
  }
  const [services, addons] = await Promise.all([
    providersApi.services(slug, String(line.artist_id), ''),
    line.addons.length ? loadAddons(slug, line.service_id) : [],
  ])
  const service = services.find(({ id }) => id === line.service_id)
  return recomputePercentTip({
    ...line,
    price: Number(service?.base_price ?? line.price),
    addons: line.addons.map((chosen) => addons.find(({ id }) => id === chosen.id) ?? chosen),
  })
}

/** Puts prices that have changed into the basket, and then throws, so that the client sees them before anything is sent. */
export async function requireShownPrices(slug: string, currency: string) {
  const pairs = await Promise.all(
    readCart(slug).map(async (shown) => ({ shown, present: await atPresentPrice(slug, shown).catch(() => shown) })),
  )
  const changed = pairs.filter(({ shown, present }) => checkoutLineTotal(shown) !== checkoutLineTotal(present))
  if (!changed.length) return
  updateCart(slug, (lines) =>
    lines.map((line) => changed.find(({ shown }) => lineName(shown) === lineName(line))?.present ?? line),
  )
  const money = (line: CartLine) => formatMoney(checkoutLineTotal(line), currency)
  const news = changed.map(
    ({ shown, present }) => `${lineTitle(shown)} now costs ${money(present)} instead of ${money(shown)}.`,
  )
  throw new UserError(`${news.join('\n')}\nNothing was booked or charged. Please check the new total before you go on.`)
}
