import Alert from '@mui/material/Alert'
import { FormProvider, useController, useForm, useFormContext, useWatch } from 'react-hook-form'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { useTexts } from '@/core/i18n/useTexts'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormText } from '@/core/ui/form/FormFields'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { CategoryCombobox } from '@/services/shared/CategoryCombobox'
import type { CategoryEntry } from '@/services/shared/categories'
import { digitalApi } from '../digital/digitalApi'
import { ProductBehaviorFields } from './ProductBehaviorFields'
import { ProductField } from './ProductField'
import type { Product } from './product'
import { hasDeliveryMethod, isStockAdjusted, type ProductForm, productFormDefaults, productFormOf } from './productForm'
import { fieldHelp } from './productHelp'
import { productsApi, wholeCatalog } from './productsApi'

interface Props {
  /** None for a new one. */
  product?: Product
  categories: CategoryEntry[]
  onClose: () => void
}

/** Two people may have counted the same shelf, or a save whose answer was lost has been made: this one comes on top. */
async function stockQuestion({ qty_on_hand }: ProductForm, loaded: Product) {
  if (!isStockAdjusted(qty_on_hand, loaded)) return null
  const [typed, before] = [qty_on_hand ?? 0, Number(loaded.qty_on_hand ?? 0)]
  const now = Number((await productsApi.withImages(loaded.id)).qty_on_hand ?? 0)
  if (now === before) return null
  const change = `${typed > before ? 'adds' : 'takes off'} ${Math.abs(typed - before)}`
  return {
    text: `There are ${now} on hand by now, no longer ${before}. Your change ${change}, which makes ${now + typed - before}. If ${typed} is a fresh count, cancel and open the product again.`,
    confirmLabel: 'Save',
  }
}

const HIDDEN = 'It stays hidden until Digital Products has a file or link for its buyers.'

export function ProductDialog({ product, categories, onClose }: Props) {
  const { dialog, labels, messages } = useTexts(productTexts)
  const form = useForm({ defaultValues: product ? productFormOf(product) : productFormDefaults })
  const saving = useAction({
    async mutationFn(values: ProductForm) {
      if (values.delivery_methods_override_enabled && !hasDeliveryMethod(values))
        throw new UserError('Select at least one delivery method when product delivery override is enabled.')
      const isOnSale = values.is_active && values.is_digital
      const isHidden = isOnSale && !(product && (await digitalApi.isDeliverable(product.id)))
      const saved = await productsApi.save(isHidden ? { ...values, is_active: false } : values, product)
      return { sku: saved?.sku, isHidden }
    },
    questionBefore: (values) => (product ? stockQuestion(values, product) : Promise.resolve(null)),
    successText({ sku, isHidden }, typed) {
      const added = !typed.sku && sku ? `${messages.added} (SKU: ${sku})` : messages.added
      return `${product ? messages.updated : added}${isHidden ? `. ${HIDDEN}` : ''}`
    },
    invalidates: [wholeCatalog],
    once: true,
  })

  return (
    <FormDialog
      title={product ? dialog.editTitle : dialog.addTitle}
      maxWidth="md"
      action={saving}
      failureText={messages.saveFailed}
      submitLabel={product ? dialog.save : dialog.create}
      cancelLabel={dialog.cancel}
      onSubmit={form.handleSubmit((values) => saving.run(values, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <FormProvider {...form}>
        <Section title="Core details">
          <AutoGrid min={300}>
            <ProductField name="sku" label={labels.sku} helperText="Leave blank to auto-generate" />
            <ProductField name="name" label={labels.name} required autoFocus />
          </AutoGrid>
          <ProductField name="description" label={labels.description} multiline minRows={3} />
        </Section>
        <Section title="Catalog and SEO">
          <AutoGrid min={300}>
            <CategoryField categories={categories} />
            <ProductField name="slug" label="Slug (optional)" />
            <ProductField name="meta_title" label="Meta title (optional)" />
            <ProductField name="meta_description" label="Meta description (optional)" />
          </AutoGrid>
        </Section>
        <Section title="Pricing and inventory">
          <AutoGrid min={300}>
            <ProductField kind="money" name="price" label={labels.price} required />
            <ProductField kind="money" name="cost" label={labels.cost} />
            <ProductField kind="number" name="qty_on_hand" label={labels.qty} />
            <ProductField kind="number" name="low_stock_threshold" label="Low stock threshold" />
          </AutoGrid>
          {product && <StockAdjustment product={product} />}
        </Section>
        <Section title="Product behavior">
          <ProductBehaviorFields />
        </Section>
      </FormProvider>
    </FormDialog>
  )
}

function CategoryField({ categories }: Pick<Props, 'categories'>) {
  const { control } = useFormContext<ProductForm>()
  const { value, onChange } = useController({ control, name: 'category' }).field
  return (
    <WithHelp about="Category" help={fieldHelp.category}>
      <CategoryCombobox value={value} onChange={onChange} categories={categories} />
    </WithHelp>
  )
}

function StockAdjustment({ product }: { product: Product }) {
  const { control } = useFormContext<ProductForm>()
  const quantity = useWatch({ control, name: 'qty_on_hand' })
  if (Number.isNaN(quantity) || !isStockAdjusted(quantity, product)) return null
  return (
    <>
      <Alert severity="info">
        Stock will be adjusted from {product.qty_on_hand ?? 0} to {quantity ?? 0}. Add a note for audit history.
      </Alert>
      <FormText
        control={control}
        name="adjustment_note"
        label="Stock adjustment note (optional)"
        multiline
        minRows={2}
      />
    </>
  )
}
