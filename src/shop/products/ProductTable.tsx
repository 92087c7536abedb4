/*
 * Shows the loaded products as a table with search, sorting, paging and a set of action icons in
 * each row. The rows are filtered in the browser by the search text, and the columns are built
 * once per language and handler. A click on an icon changes nothing here: it reports the product
 * and the wanted view to the parent, which opens the dialog. The words shown for category and type
 * also feed the search and the sorting, so the user finds and orders what is on the screen.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/EditOutlined'
import History from '@mui/icons-material/History'
import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import type { UseQueryResult } from '@tanstack/react-query'
import { useMemo } from 'react'
import { localizedDollars } from '@/core/i18n/localizedMoney'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { matchesSearch } from '@/core/search'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type Product, stockColor } from './product'

/**
 * These are the views that need a product from a row. The parent combines them with views of its
 * own, so a name added here also needs a dialog there.
 */
export type ProductView = 'editor' | 'images' | 'history' | 'deletion'

interface Props {
  products: UseQueryResult<Product[]>
  search: string
  /** Keep it the same between renders. */
  onOpen: (opened: { view: ProductView; product: Product }) => void
}

type Texts = typeof productListTexts.english

/**
 * A null, missing or empty category falls back to the translated word, so such rows can be found
 * by typing it.
 */
const categoryOf = ({ category }: Product, { categories }: typeof catalogTexts.english) =>
  category || categories.uncategorized
/**
 * A missing is_digital counts as physical.
 */
const typeOf = ({ is_digital }: Product, { types }: Texts) => (is_digital ? types.digital : types.physical)

export function ProductTable({ products, search, onOpen }: Props) {
  const { table, messages } = useTexts(productTexts)
  const { rowsPerPage } = useTexts(commonTexts)
  const texts = useTexts(productListTexts)
  const catalog = useTexts(catalogTexts)
  const columns = useProductColumns(onOpen)
  // Stays undefined until the query has data, which keeps "not loaded yet" apart from an empty
  // list. The texts are among the dependencies because the translated category and type are
  // searched too: a change of language can change which rows match.
  const rows = useMemo(
    () =>
      products.data?.filter((row) =>
        matchesSearch(search, row.sku, row.name, categoryOf(row, catalog), typeOf(row, texts)),
      ),
    [products.data, search, texts, catalog],
  )
  return (
    <DataTable
      label={texts.label}
      columns={columns}
      rows={rows}
      query={products}
      failureText={messages.loadError}
      emptyText={table.noRows}
      pageSize={10}
      filters={search}
      pager={{ pageSizes: [10, 25, 50], pageSizeLabel: rowsPerPage }}
    />
  )
}

/**
 * Builds the columns in a memo so that the table gets the same array on each render. It is rebuilt
 * when the texts change or when onOpen is a new function, so an inline handler from the parent
 * would defeat it.
 */
function useProductColumns(onOpen: Props['onOpen']) {
  const heads = useTexts(productTexts).columns
  const texts = useTexts(productListTexts)
  const catalog = useTexts(catalogTexts)
  return useMemo((): Column<Product>[] => {
    const { hints } = texts
    // The labels carry the product's name, so that the same icon in two rows is told apart by a
    // screen reader. An inactive product only gets a greyed camera icon: the button still works.
    const buttons = (product: Product) => (
      <Row sx={{ gap: 0.25, flexWrap: 'nowrap' }}>
        <IconAction
          label={fill(catalog.editOf, { name: product.name })}
          hint={hints.edit}
          onClick={() => onOpen({ view: 'editor', product })}
        >
          <Edit fontSize="small" />
        </IconAction>
        <IconAction
          label={fill(catalog.imagesOf, { name: product.name })}
          hint={hints.images}
          sx={{ color: product.is_active ? 'primary.text' : 'text.disabled' }}
          onClick={() => onOpen({ view: 'images', product })}
        >
          <PhotoCamera fontSize="small" />
        </IconAction>
        <IconAction
          label={fill(texts.stockHistoryOf, { name: product.name })}
          hint={texts.stockHistory}
          onClick={() => onOpen({ view: 'history', product })}
        >
          <History fontSize="small" />
        </IconAction>
        <IconAction
          label={fill(catalog.deleteOf, { name: product.name })}
          hint={hints.delete}
          color="error"
          onClick={() => onOpen({ view: 'deletion', product })}
        >
          <Delete fontSize="small" />
        </IconAction>
      </Row>
    )
    return [
      { label: heads.sku, noWrap: true, cell: ({ sku }) => sku, sortBy: ({ sku }) => sku },
      {
        label: heads.name,
        isHeadline: true,
        width: '32%',
        cell: ({ name }) => <strong>{name}</strong>,
        sortBy: ({ name }) => name,
      },
      {
        label: heads.price,
        numeric: true,
        cell: ({ price }) => localizedDollars(price),
        // The price may arrive as a string, and as text "9.50" would sort after "10.00". As
        // numbers they sort 9.5, then 10, and a missing price counts as 0.
        sortBy: ({ price }) => Number(price ?? 0),
      },
      {
        label: heads.stock,
        numeric: true,
        // The chip shows the quantity and takes its color from the threshold: 3 on hand with a
        // threshold of 5 is a warning.
        cell: (product) => <StatusChip color={stockColor(product)} label={String(product.qty_on_hand ?? 0)} />,
        sortBy: ({ qty_on_hand }) => Number(qty_on_hand ?? 0),
      },
      {
        label: catalog.category.label,
        cell: (row) => categoryOf(row, catalog),
        // Sorts by the word that is displayed, so products without a category stand where their
        // translated label falls in the alphabet, not together at the start.
        sortBy: (row) => categoryOf(row, catalog),
      },
      { label: texts.type, cell: (row) => typeOf(row, texts), sortBy: (row) => typeOf(row, texts) },
      { label: catalog.actions, isAction: true, cell: buttons },
    ]
  }, [heads, texts, catalog, onOpen])
}
