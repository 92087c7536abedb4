/*
 * Edits a product or creates one, depending on whether `product` is given. The form is filled once
 * from the product and shared with the field components through `FormProvider`. On submit,
 * `stockQuestion` may first ask about a stock that has changed meanwhile; then the mutation checks
 * the delivery methods, may hide a digital product that has nothing to deliver, and saves. The
 * loaded product stays the base for comparison throughout: it tells whether the quantity was
 * changed, and by how much.
 */
import Alert from '@mui/material/Alert'
import { FormProvider, useController, useForm, useFormContext, useWatch } from 'react-hook-form'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
import { productsApi, wholeCatalog } from './productsApi'

interface Props {
  /** None for a new one. */
  product?: Product
  categories: CategoryEntry[]
  onClose: () => void
}

/** Two people may have counted the same shelf, or a save whose answer was lost has been made: this one comes on top. */
async function stockQuestion(
  { qty_on_hand }: ProductForm,
  loaded: Product,
  { stockChanged }: typeof productListTexts.english.editor,
  confirmLabel: string,
) {
  // An untouched quantity needs neither a question nor the request below.
  if (!isStockAdjusted(qty_on_hand, loaded)) return null
  const [typed, before] = [qty_on_hand ?? 0, Number(loaded.qty_on_hand ?? 0)]
  // The stock is fetched again, since `loaded` may be as old as the dialog.
  const now = Number((await productsApi.withImages(loaded.id)).qty_on_hand ?? 0)
  // Nobody else has moved the stock, so the typed number is also the result and there is nothing
  // to ask.
  if (now === before) return null
  // The typed number counts as a difference to what was loaded. With 30 loaded, 12 typed and 50
  // there now, `change` is 18 and `sum` is 50 + 12 - 30 = 32.
  const counts = { now, before, typed, change: Math.abs(typed - before), sum: now + typed - before }
  return { text: fill(typed > before ? stockChanged.adds : stockChanged.takes, counts), confirmLabel }
}

export function ProductDialog({ product, categories, onClose }: Props) {
  const { buttonAdd, editTitle, labels, messages } = useTexts(productTexts)
  const { editor: texts } = useTexts(productListTexts)
  const { editor: buttons } = useTexts(catalogTexts)
  const { save } = useReadyTexts(kitTexts)
  // Default values are taken at the first render only, so a product fetched again while the dialog
  // is open does not overwrite what was typed.
  const form = useForm({ defaultValues: product ? productFormOf(product) : productFormDefaults })
  const saving = useAction({
    async mutationFn(values: ProductForm) {
      // Thrown inside the mutation, so it is shown as a failed save with these words and the
      // dialog stays open. Without the override no method of its own is required.
      if (values.delivery_methods_override_enabled && !hasDeliveryMethod(values)) throw new UserError(texts.noMethod)
      const isOnSale = values.is_active && values.is_digital
      // The server is asked only about an existing product that is both digital and visible. A new
      // one has no ID to ask about, so a new digital product that is ticked visible is hidden in
      // any case.
      const isHidden = isOnSale && !(product && (await digitalApi.isDeliverable(product.id)))
      const saved = await productsApi.save(isHidden ? { ...values, is_active: false } : values, product)
      // `isHidden` is passed on because the success text cannot tell it from the typed values,
      // which still say visible.
      return { sku: saved?.sku, isHidden }
    },
    // A new product has no earlier stock to compare with.
    questionBefore: (values) => (product ? stockQuestion(values, product, texts, save) : Promise.resolve(null)),
    // The SKU is named only if the field was left empty and the answer brought one. The text about
    // hiding wraps the finished message instead of replacing it.
    successText({ sku, isHidden }, typed) {
      const added = !typed.sku && sku ? fill(texts.withSku, { done: messages.added, sku }) : messages.added
      const done = product ? messages.updated : added
      return isHidden ? fill(texts.hidden, { done }) : done
    },
    invalidates: [wholeCatalog],
    once: true,
  })

  // Submitting goes through the form's validation first, so `saving.run` gets only values that
  // passed. Closing hangs on `onSuccess`, which leaves a failed save open with everything typed.
  return (
    <FormDialog
      title={product ? editTitle : buttonAdd}
      maxWidth="md"
      action={saving}
      failureText={messages.saveFailed}
      submitLabel={product ? save : buttons.create}
      onSubmit={form.handleSubmit((values) => saving.run(values, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <FormProvider {...form}>
        <Section title={texts.core}>
          <AutoGrid min={300}>
            <ProductField kind="code" name="sku" label={labels.sku} helperText={texts.skuHint} />
            <ProductField name="name" label={labels.name} required autoFocus />
          </AutoGrid>
          <ProductField name="description" label={labels.description} multiline minRows={3} />
        </Section>
        <Section title={texts.seo}>
          <AutoGrid min={300}>
            <CategoryField categories={categories} />
            <ProductField kind="code" name="slug" label={texts.slug} />
            <ProductField name="meta_title" label={texts.metaTitle} />
            <ProductField name="meta_description" label={texts.metaDescription} />
          </AutoGrid>
        </Section>
        <Section title={texts.pricing}>
          <AutoGrid min={300}>
            <ProductField kind="money" name="price" label={labels.price} required />
            <ProductField kind="money" name="cost" label={labels.cost} />
            <ProductField kind="number" name="qty_on_hand" label={labels.qty} />
            <ProductField kind="number" name="low_stock_threshold" label={texts.lowStock} />
          </AutoGrid>
          {product && <StockAdjustment product={product} />}
        </Section>
        <Section title={texts.behavior}>
          <ProductBehaviorFields />
        </Section>
      </FormProvider>
    </FormDialog>
  )
}

/**
 * The combobox knows nothing of the form, so `useController` links its value and changes to the
 * `category` field.
 */
function CategoryField({ categories }: Pick<Props, 'categories'>) {
  const { control } = useFormContext<ProductForm>()
  const { category } = useTexts(catalogTexts)
  const { fields } = useTexts(productListTexts)
  const { value, onChange } = useController({ control, name: 'category' }).field
  return (
    <WithHelp about={category.label} help={fields.category}>
      <CategoryCombobox value={value} onChange={onChange} categories={categories} />
    </WithHelp>
  )
}

/**
 * Stands apart from the dialog so that watching the quantity renders only this part again at each
 * keystroke.
 */
function StockAdjustment({ product }: { product: Product }) {
  const { control } = useFormContext<ProductForm>()
  const { editor: texts } = useTexts(productListTexts)
  const quantity = useWatch({ control, name: 'qty_on_hand' })
  // An unreadable number gives no notice. An emptied field is `null`, not `NaN`, so it does count,
  // as an adjustment to 0.
  if (Number.isNaN(quantity) || !isStockAdjusted(quantity, product)) return null
  return (
    <>
      <Alert severity="info">
        {fill(texts.adjustment, { before: product.qty_on_hand ?? 0, after: quantity ?? 0 })}
      </Alert>
      <FormText control={control} name="adjustment_note" label={texts.adjustmentNote} multiline minRows={2} />
    </>
  )
}
