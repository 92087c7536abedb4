/*
 * Holds the requests for products and their images, and the query definitions that cache the
 * lists. Saving a new product is a plain post, while saving an existing one first fetches its
 * current state and merges the edits into that. Failures are logged and passed on, so the callers
 * still see them. Both queries share one key prefix, through which a single invalidation refreshes
 * everything under it.
 */
import { queryOptions } from '@tanstack/react-query'
import { formOf } from '@/core/files/upload'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { joinEdits } from '@/core/merge/joinEdits'
import { categoriesAt } from '@/services/shared/categoriesApi'
import type { Product } from './product'
import { type ProductForm, productBody, productFormOf } from './productForm'

const PRODUCTS = '/inventory/products'

export const productPath = (id: number) => `${PRODUCTS}/${pathSegment(id)}`

/** The screens say only that these failed; the console says why. Not the whole error, which holds the session. */
const logged = <Result>(what: string, request: Promise<Result>) =>
  request.catch((error: Error) => {
    console.error(what, error.message)
    // Thrown again so that the query or mutation still fails; without it the caller would take
    // undefined for a result.
    throw error
  })

/** Since the editor opened, colleagues may have edited the product and clients bought it: neither is undone. */
async function update(loaded: Product, form: ProductForm) {
  const current = await bodyOf(apiClient.get<Product>(productPath(loaded.id)))
  // The quantity that the editor started from. It is also put into the latest state, so the merge
  // sees no stock change from the server's side.
  const before = Number(loaded.qty_on_hand ?? 0)
  // Stock is added up, not chosen between.
  const latest = { ...productFormOf(current), qty_on_hand: before }
  const edited = await joinEdits(productFormOf(loaded), form, latest)
  // Applies the manager's difference to the current stock. Loaded with 10, set to 12, and
  // meanwhile sold down to 7: 7 + 12 - 10 = 9. With the field untouched the result is 7, equal to
  // the current stock, so productBody adds no adjustment reason.
  edited.qty_on_hand = Number(current.qty_on_hand ?? 0) + (form.qty_on_hand ?? 0) - before
  return bodyOf(apiClient.patch<Product | null>(productPath(loaded.id), productBody(edited, current)))
}

export const productsApi = {
  async list(category: string) {
    const request = apiClient.get(PRODUCTS, { params: { category: category || undefined } })
    return listIn<Product>(await logged('Failed to load products', bodyOf(request)))
  },
  save: (form: ProductForm, product?: Product) =>
    logged(
      'Failed to save product',
      product ? update(product, form) : bodyOf(apiClient.post<Product | null>(PRODUCTS, productBody(form))),
    ),
  remove: (id: number) => logged('Failed to delete product', apiClient.delete(productPath(id))),

  withImages: (id: number) => logged('Failed to load product images', bodyOf(apiClient.get<Product>(productPath(id)))),
  uploadImage: (id: number, file: File) =>
    logged('Image upload failed', apiClient.post(`${productPath(id)}/images`, formOf({ file }))),
  removeImage: (id: number, imageId: number) =>
    logged('Failed to remove image', apiClient.delete(`${productPath(id)}/images/${pathSegment(imageId)}`)),
}

export const productCategoriesApi = categoriesAt('/inventory/product-categories')

/** For `invalidates`: the products, their categories and the stock alerts. */
export const wholeCatalog = { queryKey: ['shop-catalog'] }

/**
 * The category is part of the key, so each filter has its own cached list.
 */
export const productsQuery = (category = '') =>
  queryOptions({
    queryKey: [...wholeCatalog.queryKey, 'products', category],
    queryFn: () => productsApi.list(category),
  })

export const productCategoriesQuery = queryOptions({
  queryKey: [...wholeCatalog.queryKey, 'categories'],
  queryFn: productCategoriesApi.list,
})
