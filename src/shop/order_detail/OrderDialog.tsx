/*
 * Opens one order in a dialog, loads it by id and spreads it over five tabs. The loaded order and
 * its currency go down as props, while the controls from useOpenOrder go down through context, so
 * nested cards can ask for a reload. While a step on the order is running, the dialog is marked
 * busy and its Close button is disabled.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { orderDetailGuide } from '../orders/orderHelp'
import { orderCurrency } from '../orders/orderPayment'
import { ActionsTab } from './ActionsTab'
import { OrderHeader } from './OrderHeader'
import { ItemsTab, PaymentsTab } from './OrderTables'
import { OpenOrderContext, type OrderProps, useOpenOrder } from './openOrder'
import { SummaryTab } from './SummaryTab'
import { TimelineTab } from './TimelineTab'
import { useIsOrderBusy } from './useOrderStep'

interface Props {
  id: number
  workspaceCurrency: string
  onClose: () => void
}

export function OrderDialog({ id, workspaceCurrency, onClose }: Props) {
  // round is the key of OrderContent: when it changes, the content is mounted anew, which returns
  // to the Summary tab and drops anything typed into the forms.
  const { query, round, controls } = useOpenOrder(id)
  // Error and order are drawn independently, so a failure notice can stand above an order that is
  // already loaded.
  const { data: order, error, isLoading, refetch } = query
  const isBusy = useIsOrderBusy()

  return (
    <DetailDialog
      title={`Order #${id}`}
      maxWidth="lg"
      isBusy={isBusy}
      // Tabs differ in height; the dialog should not jump under the pointer.
      sx={{ '& .MuiDialog-paper': { height: '100%' } }}
      headerActions={
        <HelpButton
          label="Order Help"
          title="Order Detail Help"
          width={560}
          sections={orderDetailGuide}
          closeText="Close"
        />
      }
      actions={
        <Button disabled={isBusy} onClick={onClose}>
          Close
        </Button>
      }
      notice={<FailureAlert error={error} fallback="Unable to load order details" onRetry={refetch} />}
      onClose={onClose}
    >
      {isLoading && <LoadingRows label="Loading order" rows={6} />}
      {!isLoading && !order && <EmptyState>Order details unavailable.</EmptyState>}
      {order && (
        <OpenOrderContext value={controls}>
          <OrderContent key={round} order={order} currency={orderCurrency(order, workspaceCurrency)} />
        </OpenOrderContext>
      )}
    </DetailDialog>
  )
}

/**
 * The const assertion keeps the keys as literal types, so the tab state accepts these five names
 * and no other string.
 */
const TABS = (['Summary', 'Items', 'Payments', 'Timeline', 'Actions'] as const).map((key) => ({ key, label: key }))

function OrderContent(props: OrderProps) {
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('Summary')
  // Once made, the forms keep what was typed while another tab is read.
  const [hasActions, setHasActions] = useState(false)
  // Setting state during render is allowed here because the guard makes it happen once. From then
  // on ActionsTab stays mounted and is merely hidden, while the other tabs unmount when left.
  if (tab === 'Actions' && !hasActions) setHasActions(true)

  return (
    <>
      <OrderHeader {...props} />
      <TabStrip label="Order details" tabs={TABS} value={tab} onChange={setTab}>
        {tab === 'Summary' && <SummaryTab {...props} />}
        {tab === 'Items' && <ItemsTab {...props} />}
        {tab === 'Payments' && <PaymentsTab {...props} />}
        {tab === 'Timeline' && <TimelineTab {...props} />}
        <div hidden={tab !== 'Actions'}>{hasActions && <ActionsTab {...props} />}</div>
      </TabStrip>
    </>
  )
}
