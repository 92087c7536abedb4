/*
 * Keeps the category filter and loads the products and categories that belong to it.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { categoriesOf } from '@/services/shared/categories'
import { productCategoriesQuery, productsQuery, wholeCatalog } from './productsApi'

/** The products under the category filter, and the changes to categories that the filter has to follow. */
export function useCatalog() {
  const queryClient = useQueryClient()
  const [category, setCategory] = useState('')
  const products = useQuery(productsQuery(category))
  const listed = useQuery(productCategoriesQuery)
  // If the category list fails to load, the names are gathered from the loaded products instead,
  // so the filter stays usable.
  const categories = useMemo(
    () => (listed.isError ? categoriesOf(products.data ?? []) : (listed.data ?? [])),
    [listed.isError, listed.data, products.data],
  )

  return {
    products,
    categories,
    areCategoriesLoading: listed.isLoading,
    category,
    setCategory,
    followCategory(from: string, to: string) {
      // Filtered by "Rings" when that moves to "Jewelry", the filter moves along instead of
      // staying on a name that no product has.
      if (category === from) setCategory(to)
      void queryClient.invalidateQueries(wholeCatalog)
    },
  }
}
