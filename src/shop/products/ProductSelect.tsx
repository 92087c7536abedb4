/*
 * Turns a list of products into the options of a searchable select whose value is the product id,
 * and passes the other props through to that select.
 */
import { useMemo } from 'react'
import { SearchSelect, type SearchSelectProps } from '@/core/ui/form/SearchSelect'
import { type Product, productLabel } from './product'

interface Props extends Omit<SearchSelectProps<number>, 'options'> {
  products: Product[] | undefined
}

/**
 * An undefined list, as before a query has loaded, gives an empty set of options.
 */
export function ProductSelect({ products, ...field }: Props) {
  const options = useMemo(
    () => (products ?? []).map((product) => ({ value: product.id, label: productLabel(product) })),
    [products],
  )
  return <SearchSelect options={options} {...field} />
}
