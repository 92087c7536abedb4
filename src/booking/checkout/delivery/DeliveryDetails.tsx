/*
 * Renders the delivery section of the checkout: a fixed note when nothing has to be sent or picked
 * up, otherwise the method, then either address and shipping rate or pickup instructions. It keeps
 * no state of its own. What it shows comes from `delivery`, which useDelivery derives from the
 * typed form, the basket and the answers of the back end. Edits travel up as functions through
 * `onChange`, a chosen rate goes to `rates.select`, and the next render brings back the methods,
 * rates and address needs that follow from them.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import MenuItem from '@mui/material/MenuItem'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { latinDigits } from '@/core/latinDigits'
import { formatMoney } from '@/core/money/formatMoney'
import {
  type DeliveryDetailsForm,
  type DeliveryMethod,
  type ShippingAddress,
  type ShippingRate,
  shippingCents,
  shippingCountryOptions,
  shippingRateKey,
} from './delivery'
import { DELIVERY_METHODS, NO_METHOD } from './deliveryRules'
import type { Delivery } from './useDelivery'

interface Props {
  delivery: Delivery
  /**
   * Used only for a rate that names no currency of its own.
   */
  currency: string
  /**
   * Takes a function from the present form to the next one, so a change need not be built on the
   * form of an older render.
   */
  onChange: (change: (form: DeliveryDetailsForm) => DeliveryDetailsForm) => void
}

const NOTHING_SENT = 'Nothing is sent: you collect it at the business.'
/**
 * Looked up by the country code in the form; a country without an entry, or none chosen yet,
 * simply gets no hint. Keep the texts in step with POSTAL_CODES in deliveryRules, which decides
 * what is accepted.
 */
const FORMATS: Record<string, string> = { CA: 'Format: A1A 1A1', US: 'Format: 12345 or 12345-6789' }

/**
 * Builds the text of one option. A rate with no carrier, service 'Ground', amount 12.5 and
 * delivery_days 0 reads "Carrier Ground", then the price for 12.5, then "0 day(s)".
 */
function rateText(rate: ShippingRate, currency: string): string {
  const { carrier, service, delivery_days } = rate
  // Going through shippingCents keeps the shown price equal to the counted one: amount_cents wins
  // over amount, and a negative or unreadable amount becomes 0.
  const price = formatMoney(shippingCents(rate) / 100, rate.currency || currency)
  // Zero is falsy but a real answer, so it is tested by itself; null, undefined and an empty text
  // drop the part about days.
  const days = delivery_days || delivery_days === 0 ? ` · ${delivery_days} day(s)` : ''
  return `${carrier || 'Carrier'} ${service || 'Service'} · ${price}${days}`
}

/** How products reach the client. */
export const DeliveryDetails = (props: Props) => (
  <Card component="section" aria-labelledby="delivery-details" sx={{ display: 'grid', gap: 2, p: { xs: 2, sm: 2.5 } }}>
    <Typography id="delivery-details" component="h2" sx={{ fontSize: '1.25rem', fontWeight: 700 }}>
      Delivery details
    </Typography>
    {props.delivery.isNeeded ? (
      <DeliveryFields {...props} />
    ) : (
      <Typography>
        <strong>Digital</strong>
        <br />
        You can download it as soon as it is paid.
      </Typography>
    )}
  </Card>
)

/** Picked up, or to which address and with which carrier. */
function DeliveryFields({ delivery, currency, onChange }: Props) {
  // This `form` may differ from what was typed: when the typed method is not allowed, useDelivery
  // puts the first allowed one in its place.
  const { form, allowed, isLoading, isToldByTenant, needsAddress, rates } = delivery
  const { shipping } = form
  // With nothing allowed the method falls back to 'pickup', so the length is checked too;
  // otherwise the pickup hint would stand beside the warning that no method is available.
  const isPickup = allowed.length > 0 && form.delivery_method === 'pickup'
  // Copies from `present` and not from the rendered `form`, so editing an address does not write a
  // substituted method back along with it.
  const setAddress = (field: keyof ShippingAddress, value: string) =>
    onChange((present) => ({ ...present, shipping: { ...present.shipping, [field]: value } }))

  // Called as a function, not used as a component: a component type created anew on each render
  // would remount its input and lose the focus while typing. `more` is spread last, so it can
  // override the defaults, as the country does with `value` and the optional fields with
  // `required`.
  const field = (name: keyof ShippingAddress, label: string, more: TextFieldProps = {}) => (
    <TextField
      fullWidth
      required
      label={label}
      value={shipping[name]}
      onChange={({ target }) => setAddress(name, latinDigits(target.value))}
      {...more}
    />
  )

  // Address and pickup texts live in separate parts of the form, so switching the method hides one
  // set without clearing it. The select shows an empty value whenever its option would be absent
  // from the list.
  return (
    <>
      <TextField
        select
        fullWidth
        label="Delivery method"
        value={allowed.length ? form.delivery_method : ''}
        disabled={isLoading || !allowed.length}
        helperText={isLoading ? 'Loading available delivery methods...' : isPickup && NOTHING_SENT}
        onChange={({ target }) => {
          // The rates hook keeps the chosen key in its own state. Without this reset, a rate
          // picked for shipping could be selected again for local delivery if both answers contain
          // the same key.
          rates.select('')
          onChange((present) => ({ ...present, delivery_method: target.value as DeliveryMethod }))
        }}
      >
        {DELIVERY_METHODS.filter(({ method }) => allowed.includes(method)).map(({ method, label }) => (
          <MenuItem key={method} value={method}>
            {label}
          </MenuItem>
        ))}
      </TextField>
      {!isLoading && !allowed.length && (
        <Alert severity="warning">
          {isToldByTenant ? NO_METHOD : 'Delivery methods are temporarily unavailable. Please try again.'}
        </Alert>
      )}
      {needsAddress ? (
        <>
          <Box sx={pairSx}>
            {field('name', 'Full name', { autoComplete: 'shipping name' })}
            {field('phone', 'Phone', { type: 'tel', autoComplete: 'shipping tel' })}
          </Box>
          {field('address1', 'Address line 1', { autoComplete: 'shipping address-line1' })}
          {field('address2', 'Address line 2 (optional)', { required: false, autoComplete: 'shipping address-line2' })}
          <Box sx={pairSx}>
            {field('city', 'City', { autoComplete: 'shipping address-level2' })}
            {field('region', 'State / Province / Region', { autoComplete: 'shipping address-level1' })}
            {field('postal_code', 'Postal / ZIP code', {
              autoComplete: 'shipping postal-code',
              helperText: FORMATS[shipping.country],
            })}
            {field('country', 'Country', {
              select: true,
              value: shippingCountryOptions.some(({ code }) => code === shipping.country) ? shipping.country : '',
              slotProps: { select: { displayEmpty: true }, inputLabel: { shrink: true } },
              children: [
                <MenuItem key="" value="" disabled>
                  Select country
                </MenuItem>,
                ...shippingCountryOptions.map(({ code, label }) => (
                  <MenuItem key={code} value={code}>
                    {label}
                  </MenuItem>
                )),
              ],
            })}
          </Box>
          {rates.isLoading && <Alert severity="info">Fetching live shipping rates...</Alert>}
          {rates.rates.length > 0 && (
            <TextField
              select
              fullWidth
              label="Shipping option"
              value={rates.selected ? shippingRateKey(rates.selected) : ''}
              onChange={({ target }) => rates.select(target.value)}
              slotProps={{ select: { displayEmpty: true }, inputLabel: { shrink: true } }}
              sx={{ '& .MuiSelect-select': { whiteSpace: 'normal' } }}
            >
              <MenuItem value="" disabled>
                Select a shipping option
              </MenuItem>
              {rates.rates.map((rate) => (
                <MenuItem key={shippingRateKey(rate)} value={shippingRateKey(rate)} sx={{ whiteSpace: 'normal' }}>
                  {rateText(rate, currency)}
                </MenuItem>
              ))}
            </TextField>
          )}
          {rates.message && <Alert severity="info">{rates.message}</Alert>}
          {field('instructions', 'Delivery instructions (optional)', { required: false, multiline: true })}
        </>
      ) : (
        <TextField
          fullWidth
          multiline
          label="Pickup instructions (optional)"
          value={form.pickup_instructions}
          onChange={({ target }) => onChange((present) => ({ ...present, pickup_instructions: target.value }))}
        />
      )}
    </>
  )
}

/**
 * Below the `sm` breakpoint no columns are set, so the pairs stack. Standing below its use is
 * fine, because it is read only during rendering, after the module has loaded.
 */
const pairSx = { display: 'grid', gap: 2, gridTemplateColumns: { sm: '1fr 1fr' } } as const
