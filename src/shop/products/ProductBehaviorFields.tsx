/*
 * Renders the switches of the product form that decide how a product is stocked, delivered and
 * shown. The values live in the surrounding form, which this code reaches through the form
 * context, so it works only inside a `FormProvider`. Two of the switches have side effects on
 * other fields: the digital one may turn stock tracking off and on again, and the override may
 * tick a first delivery method. The workspace's shipping settings decide which methods can be
 * ticked.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useRef } from 'react'
import { useController, useFormContext, useWatch } from 'react-hook-form'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { shippingTexts } from '@/core/i18n/resources/en/manager.shipping'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { DELIVERY_METHODS, type DeliveryMethod, normalizeShippingSettings } from '../shipping/shippingSettings'
import { shippingSettingsQuery } from '../shipping/shippingSettingsApi'
import { ProductField } from './ProductField'
import { hasDeliveryMethod, type ProductForm, presetDeliveryMethod } from './productForm'

/** Under a checkbox, in line with its label. */
const indent = { marginInlineStart: '31px' }

const Caption = ({ children }: { children: ReactNode }) => (
  <Muted variant="caption" sx={indent}>
    {children}
  </Muted>
)

export function ProductBehaviorFields() {
  const { labels } = useTexts(productTexts)
  const { editor: texts } = useTexts(productListTexts)
  const { loadFailed } = useTexts(shippingTexts)
  const { control, getValues, setValue } = useFormContext<ProductForm>()
  const [isDigital, isOverridden] = useWatch({ control, name: ['is_digital', 'delivery_methods_override_enabled'] })
  const workspace = useQuery(shippingSettingsQuery)
  // Until the settings have loaded, or if loading fails, the normalized defaults stand in, so the
  // code below needs no empty case.
  const policy = workspace.data ?? normalizeShippingSettings()
  // Whether the last change of the digital switch turned tracking off. A ref is enough, because
  // nothing rendered depends on it.
  const wasEndless = useRef(false)

  // Runs after a change of the override. It acts only if the override is now on and no method is
  // ticked, so a choice made earlier survives switching off and on.
  function presetMethod() {
    const form = getValues()
    const method = presetDeliveryMethod(policy)
    if (method && form.delivery_methods_override_enabled && !hasDeliveryMethod(form))
      setValue(`delivery_allow_${method}`, true)
  }

  /** A file does not run out: with an untouched stock of 0 it would be sold out from the start. */
  function followDigital() {
    // With tracking on and a stock of 0 or none, ticking "digital" turns tracking off, and
    // unticking it turns tracking on again. With a stock of 5 neither step touches it.
    const { is_digital, qty_on_hand, track_stock } = getValues()
    const isEndless = is_digital && track_stock && !qty_on_hand
    // Ticked by mistake, it must not leave sold-out goods for sale.
    if (isEndless || wasEndless.current) setValue('track_stock', !isEndless)
    // Set last, because the test above needs the value from the previous change.
    wasEndless.current = isEndless
  }

  return (
    <Stack>
      <ProductField kind="checkbox" name="track_stock" label={labels.track} />
      <ProductField kind="checkbox" name="is_digital" label={texts.digital} onChange={followDigital} />
      {isDigital && <Caption>{texts.digitalHint}</Caption>}
      <ProductField
        kind="checkbox"
        name="delivery_methods_override_enabled"
        label={texts.override}
        onChange={presetMethod}
      />
      {isOverridden && (
        <>
          <FailureAlert of={workspace} fallback={loadFailed} onRetry={workspace.refetch} />
          <Row sx={indent}>
            {DELIVERY_METHODS.map((method) => (
              <MethodCheckbox key={method} method={method} isAllowed={policy[`allow_${method}`]} />
            ))}
          </Row>
        </>
      )}
      <Caption>{isOverridden ? texts.overrideOn : texts.overrideOff}</Caption>
      {isDigital && isOverridden && (
        <Alert severity="info" sx={{ my: 1 }}>
          {texts.both}
          <div>
            <TaggedText text={texts.bothDigital} />
          </div>
          <div>
            <TaggedText text={texts.bothOverride} />
          </div>
        </Alert>
      )}
      <ProductField kind="checkbox" name="is_active" label={labels.visible} />
    </Stack>
  )
}

/** A method that the workspace does not allow cannot be ticked, but can always be unticked. */
function MethodCheckbox({ method, isAllowed }: { method: DeliveryMethod; isAllowed: boolean }) {
  const { control } = useFormContext<ProductForm>()
  // Bound by name to the method's own form field, so a tick here is what `hasDeliveryMethod` later
  // finds in the form.
  const { value, onChange } = useController({ control, name: `delivery_allow_${method}` }).field
  const { notAllowed } = useTexts(productListTexts).editor
  const { allow } = useTexts(shippingTexts)
  // The `div` is there for the tooltip: a disabled input fires no pointer events, and the reason
  // would not show just when it is needed.
  return (
    <Tooltip describeChild title={isAllowed ? '' : notAllowed[method]}>
      <div>
        <SwitchField checkbox label={allow[method]} value={value} onChange={onChange} disabled={!isAllowed && !value} />
      </div>
    </Tooltip>
  )
}
