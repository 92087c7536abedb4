import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { notify } from '@/core/ui/notify'
import { categoriesOf } from '@/services/shared/categories'
import {
  type CategoryChangeAnswer,
  productCategoriesQuery,
  productsApi,
  productsQuery,
  wholeCatalog,
} from './productsApi'

/** The products under the category filter, and the changes to categories that the filter has to follow. */
export function useCatalog() {
  const queryClient = useQueryClient()
  const [category, setCategory] = useState('')
  const products = useQuery(productsQuery(category))
  const listed = useQuery(productCategoriesQuery)
  const categories = useMemo(
    () => (listed.isError ? categoriesOf(products.data ?? []) : (listed.data ?? [])),
    [listed.isError, listed.data, products.data],
  )

  function moved(from: string, to: string, answer: CategoryChangeAnswer | null) {
    if (category === from) setCategory(to)
    void queryClient.invalidateQueries(wholeCatalog)
    notify(`${answer?.affected_count ?? 0} products moved to ${to || 'Uncategorized'}.`, { variant: 'success' })
  }

  return {
    products,
    categories,
    areCategoriesLoading: listed.isLoading,
    category,
    setCategory,
    async renameProductCategory(name: string, newName: string) {
      const answer = await productsApi.renameCategory(name, newName)
      moved(name, answer?.new_name || newName, answer)
    },
    removeProductCategory: async (name: string) => moved(name, '', await productsApi.removeCategory(name)),
  }
}
