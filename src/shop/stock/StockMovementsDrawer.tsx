/*
 * Lists the stock movements of all products in a drawer, with filters for product, reason and
 * search text and a pager. The inputs write to local state. A debounced copy of it, together with
 * the page and page size, forms the query, and the rows go to the shared movement list.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { SearchField } from '@/core/ui/form/SearchField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Muted } from '@/core/ui/Muted'
import { PageSizeSelect } from '@/core/ui/table/PagedListFooter'
import { useServerPage } from '@/core/ui/table/Pager'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { StepPager } from '../parts/StepPager'
import { ProductSelect } from '../products/ProductSelect'
import type { Product } from '../products/product'
import { MovementList } from './MovementList'
import { type MovementFilter, stockMovementsQuery } from './stockApi'

interface Props {
  open: boolean
  products: Product[] | undefined
  onClose: () => void
}

/** Stays mounted while closed, so that its filters and its page are there again. */
export function StockMovementsDrawer({ open, products, onClose }: Props) {
  const { stock: texts } = useTexts(productListTexts)
  const { close } = useReadyTexts(kitTexts)
  // Null and the two empty strings are the unfiltered state. They also have to match what the
  // inputs show as "all".
  const [typed, setTyped] = useState<MovementFilter>({ product_id: null, reason: '', q: '' })
  // Only the search text is delayed, while a product or reason applies at once. Trimming comes
  // before the delay, so a trailing space doesn't make a new search: "tea " and "tea" give the
  // same filter. The input itself keeps the untrimmed text.
  const filter = { ...typed, q: useDebouncedValue(typed.q.trim()) }
  // The starting size of 50 has to be among the sizes offered in the footer, or the select would
  // have no matching option.
  const { page, pageSize, onPageChange, onPageSizeChange } = useServerPage(50, filter)
  // No request goes out by itself while the drawer is closed, although the component stays
  // mounted.
  const movements = useQuery({ ...stockMovementsQuery({ ...filter, page, page_size: pageSize }), enabled: open })

  // A page number means other rows under another size. Page 4 at size 25 starts at row 76, but at
  // size 100 it starts at row 301, past the end of a list of 120.
  function resize(size: number) {
    onPageSizeChange(size)
    onPageChange(1)
  }

  // The pager is told about every fetch and not just the first one, because the earlier rows stay
  // on screen while another page loads. The empty option key makes "all" match the initial reason.
  return (
    <DetailDrawer
      open={open}
      title={texts.allMovements}
      width={680}
      onClose={onClose}
      actions={
        <StepPager {...{ page, pageSize, onPageChange }} total={movements.data?.total} isLoading={movements.isFetching}>
          <Muted>{fill(texts.page, { page })}</Muted>
          <PageSizeSelect sizes={[25, 50, 100]} value={pageSize} onChange={resize} />
          <Button size="small" sx={{ order: 1 }} onClick={onClose}>
            {close}
          </Button>
        </StepPager>
      }
    >
      <FilterBar>
        <ProductSelect
          label={texts.product}
          placeholder={texts.all}
          products={products}
          value={typed.product_id}
          onChange={(product_id) => setTyped({ ...typed, product_id })}
        />
        <SelectField
          label={texts.reason}
          options={optionsOf<string>({ '': texts.all, ...texts.reasons })}
          value={typed.reason}
          onChange={(reason) => setTyped({ ...typed, reason })}
        />
        <SearchField placeholder={texts.search} value={typed.q} onChange={(q) => setTyped({ ...typed, q })} />
      </FilterBar>
      <Loaded query={movements} what={texts.whatMovements} failureText={texts.movementsFailed}>
        {({ items }) => <MovementList namesProducts movements={items} emptyText={texts.nothingFound} />}
      </Loaded>
    </DetailDrawer>
  )
}
