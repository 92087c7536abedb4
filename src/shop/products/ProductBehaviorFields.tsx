import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useRef } from 'react'
import { useController, useFormContext, useWatch } from 'react-hook-form'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import {
  DELIVERY_METHODS,
  type DeliveryMethod,
  deliveryMethodLabels,
  normalizeShippingSettings,
} from '../shipping/shippingSettings'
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
  const { control, getValues, setValue } = useFormContext<ProductForm>()
  const [isDigital, isOverridden] = useWatch({ control, name: ['is_digital', 'delivery_methods_override_enabled'] })
  const workspace = useQuery(shippingSettingsQuery)
  const policy = workspace.data ?? normalizeShippingSettings()
  const wasEndless = useRef(false)

  function presetMethod() {
    const form = getValues()
    const method = presetDeliveryMethod(policy)
    if (method && form.delivery_methods_override_enabled && !hasDeliveryMethod(form))
      setValue(`delivery_allow_${method}`, true)
  }

  /** A file does not run out: with an untouched stock of 0 it would be sold out from the start. */
  function followDigital() {
    const { is_digital, qty_on_hand, track_stock } = getValues()
    const isEndless = is_digital && track_stock && !qty_on_hand
    // Ticked by mistake, it must not leave sold-out goods for sale.
    if (isEndless || wasEndless.current) setValue('track_stock', !isEndless)
    wasEndless.current = isEndless
  }

  return (
    <Stack>
      <ProductField kind="checkbox" name="track_stock" label={labels.track} />
      <ProductField kind="checkbox" name="is_digital" label="Digital product" onChange={followDigital} />
      {isDigital && (
        <Caption>
          Digital setup is managed in the Digital Products workspace (assets, access policy, licensing). Until it has a
          file or link there, the product is saved as hidden.
        </Caption>
      )}
      <ProductField
        kind="checkbox"
        name="delivery_methods_override_enabled"
        label="Product delivery override (advanced)"
        onChange={presetMethod}
      />
      {isOverridden && (
        <>
          <FailureAlert of={workspace} fallback="Unable to load shipping settings." onRetry={workspace.refetch} />
          <Row sx={indent}>
            {DELIVERY_METHODS.map((method) => (
              <MethodCheckbox key={method} method={method} isAllowed={policy[`allow_${method}`]} />
            ))}
          </Row>
        </>
      )}
      <Caption>
        {isOverridden
          ? 'Override is on. This product uses custom checkout delivery methods, narrowed from Products -> Delivery setup.'
          : 'Override is off. This product uses workspace defaults from Products -> Delivery setup.'}
      </Caption>
      {isDigital && isOverridden && (
        <Alert severity="info" sx={{ my: 1 }}>
          You enabled both options. This is valid:
          <div>
            1. <strong>Digital product</strong> controls post-payment digital access in Digital Products workspace.
          </div>
          <div>
            2. <strong>Delivery override</strong> controls checkout delivery choices for this product only.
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
  const { value, onChange } = useController({ control, name: `delivery_allow_${method}` }).field
  const name = deliveryMethodLabels[method].toLowerCase()
  return (
    <Tooltip describeChild title={isAllowed ? '' : `Enable ${name} in Products -> Delivery setup first.`}>
      <div>
        <SwitchField
          checkbox
          label={`Allow ${name}`}
          value={value}
          onChange={onChange}
          disabled={!isAllowed && !value}
        />
      </div>
    </Tooltip>
  )
}
