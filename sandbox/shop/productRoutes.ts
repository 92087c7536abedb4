/*
 * Serves the catalog side of the inventory: products with their images, categories, and the stock
 * reports. Creating and editing share one `save`, which validates the form, writes the fields and
 * then books any difference in quantity through `moveStock`. Categories have no table here; they
 * are derived from the text on each product, so renaming or deleting one rewrites the products
 * that carry it. The reports read the quantities and movements that result.
 */
import { UNCATEGORIZED } from '@/services/shared/catalog'
import { categoryRows } from '@/services/shared/categories'
import type { Product } from '@/shop/products/product'
import { type ProductBody, productFormDefaults } from '@/shop/products/productForm'
import type { LowStockSummary } from '@/shop/stock/stockApi'
import type { StoredProduct } from '../booking/data'
import { fileUrl, storeUpload, uploadedFile } from '../business/files'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { byId, groupBy, mentions, only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { moveStock } from './stock'

const PRODUCTS = '/inventory/products'
/**
 * The digits in the pattern keep `/low-stock` under the same prefix from being read as a product
 * id.
 */
export const PRODUCT = `${PRODUCTS}/:id{[0-9]+}`
const CATEGORY = '/inventory/product-categories/:name'

/**
 * Quantity and note are taken out of the form defaults, so `FIELDS` lacks them and a request
 * cannot write `qty_on_hand` as an ordinary field.
 */
const { adjustment_note: _, qty_on_hand: __, ...newProduct } = productFormDefaults
const FIELDS = Object.keys(newProduct) as (keyof typeof newProduct)[]

/**
 * The default stands before the spread, so a stored `is_active` of false wins over it.
 */
const view = ({ company_id: _, ...product }: StoredProduct): Product => ({ is_active: true, ...product })
const stockOf = ({ qty_on_hand }: StoredProduct) => qty_on_hand ?? 0

export function productRoutes(manager: StaffRoutes, backend: Backend) {
  /** The stock is not written but moved, so that its history tells of it. */
  function save({ rows, add, change, find, body }: StaffRequest<ProductBody>, stored?: StoredProduct) {
    // The body is laid over the stored product, or over the form defaults for a new one, so an
    // edit may send just the fields that change.
    const given = { ...(stored ?? newProduct), ...only(body, FIELDS) }
    const fields = { ...given, name: given.name?.trim() ?? '', sku: given.sku?.trim(), price: Number(given.price ?? 0) }
    // An edit that names no quantity keeps the present one, and a new product starts from zero.
    const quantity = body.qty_on_hand ?? stored?.qty_on_hand ?? 0
    if (!fields.name) refuse(400, 'Name is required.')
    // The negated comparison also catches `NaN`, which a price that is no number turns into;
    // `price < 0` would let it pass.
    if (!(fields.price >= 0) || !Number.isInteger(quantity)) refuse(400, 'Price or quantity is not valid.')
    // The product's own id is left out, or saving it with an unchanged SKU would be refused.
    if (fields.sku && rows('products', ({ id, sku }) => id !== stored?.id && sku === fields.sku).length)
      refuse(409, 'Another product has this SKU.')

    // A new product is stored with zero, and its opening quantity follows as a movement.
    const saved = stored
      ? change('products', stored.id, fields)
      : add('products', { ...fields, qty_on_hand: 0, images: [] })
    // The SKU is built from the id, so this has to wait until the product is stored: id 42 gives
    // "SKU-00042". An edit that clears the SKU ends up here too.
    if (!saved.sku) change('products', saved.id, { sku: `SKU-${String(saved.id).padStart(5, '0')}` })
    const note = stored ? body.adjustment_note || null : 'Opening stock'
    // The form sends the wanted total, while a movement needs the difference: going from 12 to 9
    // books -3.
    moveStock(backend, {
      product_id: saved.id,
      qty_change: quantity - stockOf(saved),
      reason: 'manual_adjustment',
      note,
    })
    // Read again after the movement, so that the answer is built from the table's present state.
    return view(find('products', saved.id))
  }

  manager.get(PRODUCTS, ({ rows, query: { category } }) =>
    rows('products', (product) => !category || (product.category || UNCATEGORIZED) === category)
      .reverse()
      .map(view),
  )
  manager.get(PRODUCT, ({ find, params }) => view(find('products', params.id)))
  manager.post<ProductBody>(PRODUCTS, (request) => Response.json(save(request), { status: 201 }))
  manager.patch<ProductBody>(PRODUCT, (request) => save(request, request.find('products', request.params.id)))
  manager.delete(PRODUCT, ({ remove, params }) => void remove('products', params.id))

  manager.post(`${PRODUCT}/images`, async ({ find, change, params, company, context }) => {
    const upload = await uploadedFile(context)
    if (!upload.type.startsWith('image/')) refuse(415, 'Only images can be uploaded.')
    const file = await storeUpload(backend, company.id, upload, 0)
    // The product is read after the waits for the upload, with no further wait before the write,
    // so images added in the meantime stay in the list.
    const { id, name, images } = find('products', params.id)
    // One above the highest id in use: images 1 and 3 are followed by 4. The extra 0 makes the
    // first id 1.
    const imageId = Math.max(0, ...(images ?? []).map((image) => image.id ?? 0)) + 1
    const image = { id: imageId, filename: file.name, alt: name, url: fileUrl(backend, file) }
    change('products', id, { images: [...(images ?? []), image] })
    return image
  })
  manager.delete(`${PRODUCT}/images/:imageId`, ({ find, change, params }) => {
    const { id, images } = find('products', params.id)
    change('products', id, { images: images?.filter((image) => image.id !== Number(params.imageId)) })
  })

  categoryRoutes(manager)
  stockRoutes(manager)
}

function categoryRoutes(manager: StaffRoutes) {
  // Matches the name exactly and moves all products found to the new category. Using a name that
  // already exists merges the two, and deleting is the same step with an empty category.
  function recategorize({ rows, change, params }: StaffRequest<unknown>, category: string) {
    const affected = rows('products', (product) => product.category === params.name)
    for (const { id } of affected) change('products', id, { category })
    return { new_name: category, affected_count: affected.length }
  }

  manager.get('/inventory/product-categories', ({ rows }) => {
    const groups = groupBy(rows('products'), ({ category }) => category ?? '')
    return { categories: categoryRows([...groups].map(([name, { length }]) => ({ name, count: length }))) }
  })
  manager.patch<{ name: string }>(CATEGORY, (request) =>
    recategorize(request, request.body.name?.trim() || refuse(400, 'Category name is required.')),
  )
  manager.delete(CATEGORY, (request) => recategorize(request, ''))
}

function stockRoutes(manager: StaffRoutes) {
  manager.get(`${PRODUCTS}/low-stock`, ({ rows, query }): LowStockSummary => {
    // Without a threshold, a tracked product is low once its stock is down to 0.
    const low = rows(
      'products',
      (product) => product.track_stock && stockOf(product) <= (product.low_stock_threshold ?? 0),
    )
    // The two counts do not overlap: of five low products with two at zero, two are out of stock
    // and three are low.
    const out = low.filter((product) => stockOf(product) <= 0).length
    return {
      summary: { count: low.length, out_of_stock_count: out, low_stock_count: low.length - out },
      items: pageOf(
        low.sort((a, b) => stockOf(a) - stockOf(b)),
        query,
      ).items.map(view),
    }
  })

  manager.get(['/inventory/stock-movements', `${PRODUCT}/movements`], ({ rows, params, query }) => {
    const products = byId(rows('products'))
    // The id in the path goes before the one in the query. With neither, `Number` gives `NaN`,
    // which is falsy and switches the product filter off.
    const productId = Number(params.id ?? query.product_id)
    const found = rows(
      'stock_movements',
      ({ product_id, reason }) =>
        (!productId || product_id === productId) && (!query.reason || reason === query.reason),
    )
      .map((movement) => {
        // Movements outlive their product. Names are joined before the search below, so that it
        // can match on name and SKU.
        const { name = 'Deleted product', sku } = products.get(movement.product_id) ?? {}
        return { ...movement, product_name: name, product_sku: sku }
      })
      .filter(({ product_name, product_sku, note }) => mentions(query.q, product_name, product_sku, note))
      .sort((a, b) => b.created_at.localeCompare(a.created_at) || b.id - a.id)
    const { items, pagination } = pageOf(found, query, 50)
    return { items, pagination: { ...pagination, per_page: pagination.page_size } }
  })
}
