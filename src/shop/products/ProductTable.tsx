import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/EditOutlined'
import History from '@mui/icons-material/History'
import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import type { UseQueryResult } from '@tanstack/react-query'
import { useMemo } from 'react'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { useTexts } from '@/core/i18n/useTexts'
import { formatDollars } from '@/core/money/formatMoney'
import { matchesSearch } from '@/core/search'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type Product, stockColor } from './product'

export type ProductView = 'editor' | 'images' | 'history' | 'deletion'

interface Props {
  products: UseQueryResult<Product[]>
  search: string
  /** Keep it the same between renders. */
  onOpen: (opened: { view: ProductView; product: Product }) => void
}

const categoryOf = ({ category }: Product) => category || 'Uncategorized'
const typeOf = ({ is_digital }: Product) => (is_digital ? 'Digital' : 'Physical')

export function ProductTable({ products, search, onOpen }: Props) {
  const { table, messages } = useTexts(productTexts)
  const { rowsPerPage } = useTexts(commonTexts)
  const columns = useProductColumns(onOpen)
  const rows = useMemo(
    () => products.data?.filter((row) => matchesSearch(search, row.sku, row.name, categoryOf(row), typeOf(row))),
    [products.data, search],
  )
  return (
    <DataTable
      label="Products"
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

function useProductColumns(onOpen: Props['onOpen']) {
  const texts = useTexts(productTexts).columns
  return useMemo((): Column<Product>[] => {
    const buttons = (product: Product) => (
      <Row sx={{ gap: 0.25, flexWrap: 'nowrap' }}>
        <IconAction label={`Edit ${product.name}`} hint="Edit" onClick={() => onOpen({ view: 'editor', product })}>
          <Edit fontSize="small" />
        </IconAction>
        <IconAction
          label={`Images of ${product.name}`}
          hint="Images"
          sx={{ color: product.is_active ? 'primary.text' : 'text.disabled' }}
          onClick={() => onOpen({ view: 'images', product })}
        >
          <PhotoCamera fontSize="small" />
        </IconAction>
        <IconAction
          label={`Stock history of ${product.name}`}
          hint="Stock history"
          onClick={() => onOpen({ view: 'history', product })}
        >
          <History fontSize="small" />
        </IconAction>
        <IconAction
          label={`Delete ${product.name}`}
          hint="Delete"
          color="error"
          onClick={() => onOpen({ view: 'deletion', product })}
        >
          <Delete fontSize="small" />
        </IconAction>
      </Row>
    )
    return [
      { label: texts.sku, noWrap: true, cell: ({ sku }) => sku, sortBy: ({ sku }) => sku },
      {
        label: texts.name,
        isHeadline: true,
        width: '32%',
        cell: ({ name }) => <strong>{name}</strong>,
        sortBy: ({ name }) => name,
      },
      {
        label: texts.price,
        numeric: true,
        cell: ({ price }) => formatDollars(price),
        sortBy: ({ price }) => Number(price ?? 0),
      },
      {
        label: texts.stock,
        numeric: true,
        cell: (product) => <StatusChip color={stockColor(product)} label={String(product.qty_on_hand ?? 0)} />,
        sortBy: ({ qty_on_hand }) => Number(qty_on_hand ?? 0),
      },
      { label: 'Category', cell: categoryOf, sortBy: categoryOf },
      { label: 'Type', cell: typeOf, sortBy: typeOf },
      { label: texts.actions, isAction: true, cell: buttons },
    ]
  }, [texts, onOpen])
}
