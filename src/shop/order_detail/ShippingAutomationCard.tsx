/*
 * Fetches EasyPost rates for an order, lets the user choose one and buys the label.
 * useShippingLabel holds the quote, the choice and both requests; this card only draws them and
 * starts them. The order of use is refresh, choose, buy: buying needs a chosen rate and is blocked
 * while rates are being fetched. The latest shipment is shown below, where a purchase with no
 * clear answer can be checked.
 */
import Refresh from '@mui/icons-material/Refresh'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { formatMoney } from '@/core/money/formatMoney'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { SendButton } from '@/core/money/SendButton'
import { SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { ShippingRate } from '../orders/ordersApi'
import { LatestShipment } from './LatestShipment'
import type { OrderProps } from './openOrder'
import { rateId, useShippingLabel } from './useShippingLabel'

function rateText({ carrier, service, amount, currency, delivery_days }: ShippingRate, orderCurrency: string) {
  // Tests for null and undefined instead of falsiness, so 0 days still reads 'ETA 0 day(s)' and
  // only an unknown time drops the text.
  const arrival = delivery_days === null || delivery_days === undefined ? '' : ` • ETA ${delivery_days} day(s)`
  // A rate in its own currency keeps it; the order's currency fills in when the rate names none.
  return `${carrier || 'Carrier'} ${service || 'Service'} • ${formatMoney(amount, currency || orderCurrency)}${arrival}`
}

export function ShippingAutomationCard({ order, currency }: OrderProps) {
  // quoting and purchase are separate steps. Once purchase has succeeded, the buy button stays
  // disabled so the same step does not buy a second label.
  const { quote, choose, warning, quoting, purchase } = useShippingLabel(order)

  return (
    <SectionCard
      title="Order shipping automation"
      description="Workspace delivery policy and EasyPost defaults are managed in Products -> Delivery setup."
      actions={
        <>
          <Button
            variant="outlined"
            startIcon={<Refresh />}
            disabled={purchase.isOrderBusy || purchase.isUnknown}
            loading={quoting.isPending}
            onClick={() => quoting.run()}
          >
            Refresh rates
          </Button>
          <SendButton
            action={purchase}
            disabled={purchase.isOrderBusy || quoting.isPending || !quote.chosen || purchase.isSuccess}
            onSend={() => purchase.run()}
          >
            Buy label
          </SendButton>
        </>
      }
    >
      {warning && <Alert severity="warning">{warning}</Alert>}
      {purchase.isUnknown && (
        <NoAnswerAlert action={purchase}>
          The label may have been bought: check the latest shipment below before buying another.
        </NoAnswerAlert>
      )}
      {quote.rates.length ? (
        <SelectField
          label="Rate options"
          value={quote.chosen}
          onChange={choose}
          options={[
            { value: '', label: 'Select shipping rate', disabled: true },
            ...quote.rates.map((rate) => ({ value: rateId(rate), label: rateText(rate, currency) })),
          ]}
        />
      ) : (
        <Muted>
          No rates loaded yet. Click <strong>Refresh rates</strong> to fetch current EasyPost options.
        </Muted>
      )}
      <LatestShipment order={order} currency={currency} />
    </SectionCard>
  )
}
