import Refresh from '@mui/icons-material/Refresh'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { formatMoney } from '@/core/money/formatMoney'
import { SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { ShippingRate } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'
import { LatestShipment } from './LatestShipment'
import { UnknownOutcome } from './UnknownOutcome'
import type { OrderProps } from './useOrderStep'
import { rateId, useShippingLabel } from './useShippingLabel'

function rateText({ carrier, service, amount, currency, delivery_days }: ShippingRate, orderCurrency: string) {
  const arrival = delivery_days === null || delivery_days === undefined ? '' : ` • ETA ${delivery_days} day(s)`
  return `${carrier || 'Carrier'} ${service || 'Service'} • ${formatMoney(amount, currency || orderCurrency)}${arrival}`
}

interface Props extends OrderProps {
  onLabelBought: (order: ProductOrder) => void
}

export function ShippingAutomationCard({ order, currency, onLabelBought }: Props) {
  const { quote, choose, warning, quoting, purchase } = useShippingLabel(order.id, onLabelBought)
  const mayBeBought = isOutcomeUnknown(purchase.error)
  const isBlocked = purchase.button.disabled || mayBeBought

  return (
    <SectionCard
      title="Order shipping automation"
      description="Workspace delivery policy and EasyPost defaults are managed in Products -> Delivery setup."
      actions={
        <>
          <Button
            variant="outlined"
            startIcon={<Refresh />}
            disabled={isBlocked}
            loading={quoting.isPending}
            onClick={() => quoting.run()}
          >
            Refresh rates
          </Button>
          <Button
            variant="contained"
            disabled={isBlocked || quoting.isPending || !quote.chosen || purchase.isSuccess}
            loading={purchase.isPending}
            onClick={() => purchase.run()}
          >
            Buy label
          </Button>
        </>
      }
    >
      {warning && <Alert severity="warning">{warning}</Alert>}
      {mayBeBought && <UnknownOutcome>the label may have been bought</UnknownOutcome>}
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
