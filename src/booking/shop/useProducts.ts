/*
 * Keeps the catalog's filters and fetches the products that match them. Each change yields a new
 * query string, which is passed on after 150 ms of rest and then serves as both cache key and
 * request. The time between counts as loading, and an error of the earlier query is held back
 * meanwhile.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { categoryOptions } from '../catalog/filterOptions'
import { type ProductsQuery, productsApi } from './productsApi'

export const SORT_OPTIONS = [
  { value: 'featured', label: 'Featured' },
  { value: 'newest', label: 'Newest' },
  { value: 'price-asc', label: 'Price: Low to High' },
  { value: 'price-desc', label: 'Price: High to Low' },
  { value: 'name-asc', label: 'Name: A to Z' },
  { value: 'name-desc', label: 'Name: Z to A' },
]

/**
 * Also the measure for isFiltered, which compares JSON text, so the order of the keys matters;
 * change() keeps it by spreading over the present filters.
 */
const UNFILTERED = { text: '', category: 'all', sort: 'featured', isInStock: false }
const SETTLE_MS = 150

/**
 * "featured" and "newest" give the same query, so switching between them sends no new request.
 */
function queryOf({ text, category, sort, isInStock }: typeof UNFILTERED): ProductsQuery {
  return {
    q: text.trim() || undefined,
    category: category === 'all' ? undefined : category,
    sort: sort === 'featured' ? 'newest' : sort,
    stock: isInStock ? 'in' : 'all',
  }
}

/** The products that match the visitor's filters, asked for when the filters have been still for a moment. */
export function useProducts(slug: string) {
  const [filters, setFilters] = useState(UNFILTERED)
  // Equal strings compare equal between renders, where fresh objects would not. "sham " and "sham"
  // give the same string after the trim.
  const wanted = JSON.stringify(queryOf(filters))
  const settled = useDebouncedValue(wanted, SETTLE_MS)
  const enabled = Boolean(slug)
  const found = useQuery({
    queryKey: ['products', slug, settled],
    queryFn: () => productsApi.list(slug, JSON.parse(settled)),
    enabled,
  })
  // Categories come from the unfiltered list, so choosing one does not take the others off the
  // menu. While this list is empty or failed, the found products stand in.
  const all = useQuery({
    queryKey: ['all-products', slug],
    queryFn: () => productsApi.list(slug, { stock: 'all', sort: 'name-asc' }),
    enabled,
  })
  const products = found.data ?? []

  return {
    filters,
    change: (changed: Partial<typeof UNFILTERED>) => setFilters((present) => ({ ...present, ...changed })),
    clear: () => setFilters(UNFILTERED),
    isFiltered: JSON.stringify({ ...filters, text: filters.text.trim() }) !== JSON.stringify(UNFILTERED),
    categories: categoryOptions(all.data?.length ? all.data : products),
    products,
    isLoading: enabled && (wanted !== settled || found.isLoading),
    error: wanted === settled ? found.error : null,
    // Asks again for the filtered list alone, not for the one behind the categories.
    retry: () => void found.refetch(),
  }
}
