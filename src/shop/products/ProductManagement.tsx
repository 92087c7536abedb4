/*
 * Draws the product page of the shop and decides which dialog or drawer lies over it. The catalog
 * hook supplies the products under the chosen category together with the category list, while the
 * search text is kept here and handed to the table, which filters the loaded rows itself. The
 * buttons in the card header and the icons in a table row write to the same piece of state, so
 * opening one view replaces another, and closing means clearing that state. When a category is
 * moved in its dialog, the hook is told, so that the filter and the cached lists catch up.
 */
import Add from '@mui/icons-material/Add'
import History from '@mui/icons-material/History'
import LocalShipping from '@mui/icons-material/LocalShippingOutlined'
import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { Suspense, useDeferredValue, useState } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { SearchField } from '@/core/ui/form/SearchField'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { UNCATEGORIZED } from '@/services/shared/catalog'
import { ManageCategoriesDialog } from '@/services/shared/ManageCategoriesDialog'
import { NoPaymentsAlert } from '@/settings/shared/NoPaymentsAlert'
import { ShippingSettingsPanel } from '../shipping/ShippingSettingsPanel'
import { LowStockCard } from '../stock/LowStockCard'
import { ProductStockHistoryDialog } from '../stock/ProductStockHistoryDialog'
import { StockMovementsDrawer } from '../stock/StockMovementsDrawer'
import { ProductDeletion } from './ProductDeletion'
import { ProductDialog } from './ProductDialog'
import { ProductImagesDialog } from './ProductImagesDialog'
import { ProductTable, type ProductView } from './ProductTable'
import type { Product } from './product'
import { productCategoriesApi } from './productsApi'
import { useCatalog } from './useCatalog'

/**
 * 'editor' stands in both halves on purpose: with a product it edits that one, without it the
 * dialog starts a new one. The optional undefined product in the second half lets opened.product
 * be read after a check for 'editor' alone, while 'images', 'history' and 'deletion' narrow to a
 * product that has to be there.
 */
type Opened =
  | { view: ProductView; product: Product }
  | { view: 'editor' | 'delivery' | 'movements' | 'categories'; product?: undefined }

export function ProductManagement() {
  const texts = useTexts(productTexts)
  const list = useTexts(productListTexts)
  const { category, categories: categoryWords } = useTexts(catalogTexts)
  const { close: closeText } = useReadyTexts(kitTexts)
  const catalog = useCatalog()
  // products is the whole query result, not an array: its data is undefined until the first load
  // ends, which is why the payments alert asks for a length first.
  const { products, categories } = catalog
  // The field shows this value at once, but the table gets a deferred copy, so typing stays
  // responsive while many rows are filtered. That deferring is a hook called inside the JSX below,
  // so no early return may be put before it.
  const [search, setSearch] = useState('')
  // Undefined means that nothing is open. The setter goes to the table as onOpen without a
  // wrapper: React keeps its identity between renders, which the memoized columns there depend on.
  const [opened, setOpened] = useState<Opened>()
  const close = () => setOpened(undefined)

  // The table is keyed by category, so another category mounts a fresh table and drops the state
  // of the old one, such as its page. The dialogs exist only while their view is open, inside a
  // Suspense without a fallback, so one that is still loading shows nothing and leaves the page
  // behind it in place. The movements drawer differs: it stays mounted and is told through its
  // open prop.
  return (
    <SectionCard
      title={texts.title}
      actions={
        <>
          <Button variant="contained" startIcon={<Add />} onClick={() => setOpened({ view: 'editor' })}>
            {texts.buttonAdd}
          </Button>
          <Tooltip describeChild title={list.deliveryHint}>
            <Button variant="outlined" startIcon={<LocalShipping />} onClick={() => setOpened({ view: 'delivery' })}>
              {list.delivery}
            </Button>
          </Tooltip>
          <Button variant="outlined" startIcon={<History />} onClick={() => setOpened({ view: 'movements' })}>
            {list.stockHistory}
          </Button>
          <Button variant="outlined" onClick={() => setOpened({ view: 'categories' })}>
            {categoryWords.manage}
          </Button>
          <HelpButton {...list.guide} closeText={closeText} />
        </>
      }
    >
      {products.data?.length ? <NoPaymentsAlert /> : null}
      <LowStockCard />
      <FilterBar>
        <SearchField value={search} onChange={setSearch} />
        <SelectField
          label={category.label}
          value={catalog.category}
          onChange={catalog.setCategory}
          options={[
            { value: '', label: categoryWords.all },
            { value: UNCATEGORIZED, label: categoryWords.uncategorized },
            ...categories.map(({ name }) => ({ value: name, label: name })),
          ]}
        />
      </FilterBar>
      <ProductTable key={catalog.category} products={products} search={useDeferredValue(search)} onOpen={setOpened} />

      <Suspense>
        {opened?.view === 'editor' && (
          <ProductDialog product={opened.product} categories={categories} onClose={close} />
        )}
        {opened?.view === 'images' && <ProductImagesDialog productId={opened.product.id} onClose={close} />}
        {opened?.view === 'history' && <ProductStockHistoryDialog product={opened.product} onClose={close} />}
        {opened?.view === 'deletion' && <ProductDeletion product={opened.product} onClose={close} />}
        {opened?.view === 'delivery' && <DeliverySetupDrawer onClose={close} />}
        {opened?.view === 'categories' && (
          <ManageCategoriesDialog
            item="product"
            categories={categories}
            loading={catalog.areCategoriesLoading}
            api={productCategoriesApi}
            onMoved={catalog.followCategory}
            onClose={close}
          />
        )}
      </Suspense>
      <StockMovementsDrawer open={opened?.view === 'movements'} products={products.data} onClose={close} />
    </SectionCard>
  )
}

/**
 * Wraps the shipping settings in a drawer. The Close button and the drawer's own closing both end
 * in the same onClose, and neither saves anything: saving belongs to the button within the panel.
 */
function DeliverySetupDrawer({ onClose }: { onClose: () => void }) {
  const texts = useTexts(productListTexts)
  const { close } = useReadyTexts(kitTexts)
  return (
    <DetailDrawer
      title={texts.delivery}
      width={760}
      actions={<Button onClick={onClose}>{close}</Button>}
      onClose={onClose}
    >
      <Muted>{texts.deliveryText}</Muted>
      <ShippingSettingsPanel />
    </DetailDrawer>
  )
}
