/*
 * Lists the coupons and opens the dialogs to add, edit or delete one. A single piece of state
 * holds the step and its row, so at most one dialog is open. Row actions pass through a check
 * first: a coupon whose services could not be loaded is read again before it may be edited. Saves
 * and that second read invalidate the coupon list, which then refreshes the table.
 */
import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { couponFormTexts } from '@/core/i18n/resources/en/manager.couponForm'
import { couponTexts } from '@/core/i18n/resources/en/manager.coupons'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { actionsColumn, DeleteQuestion, type Opened } from '../management/parts'
import { type Coupon, newCoupon } from '../shared/catalog'
import { catalogApi, servicesQuery } from '../shared/catalogApi'
import { CouponDialog } from './CouponDialog'
import { couponsApi, couponsQuery, type ListedCoupon } from './couponsApi'
import { useCouponColumns } from './useCouponColumns'

export function CouponManagement() {
  const { titles, buttons, messages } = useTexts(couponTexts)
  const texts = useTexts(couponFormTexts)
  const catalog = useTexts(catalogTexts)
  const coupons = useQuery(couponsQuery)
  // Until the services arrive, or if they fail, the columns work with an empty list, so the
  // coupons need not wait for them.
  const columns = useCouponColumns(useQuery(servicesQuery).data ?? [])
  // Keeps the row as it was when opened. A refresh of the list in the background does not replace
  // it, which the merge on saving relies on.
  const [opened, open] = useState<Opened<Coupon>>()
  const onClose = () => open(undefined)
  // A read run as an action, since it starts with a click and its failure needs an alert.
  // Invalidating the list lets the row lose its "not loaded" mark as well.
  const secondTry = useAction({ mutationFn: catalogApi.coupon, invalidates: [couponsQuery] })

  // Editing such a row as it stands would show its empty service list as "all services". The
  // dialog therefore opens with the newly read coupon, and stays closed if the read fails.
  // Deleting needs no services and goes straight on.
  function openListed({ step, row }: Opened<ListedCoupon>) {
    if (step === 'edit' && row.hasUnknownServices)
      secondTry.run(Number(row.id), { onSuccess: (coupon) => open({ step, row: coupon }) })
    else open({ step, row })
  }

  return (
    <SectionCard
      title={titles.promotionsCoupons}
      actions={
        <Button variant="contained" startIcon={<Add />} onClick={() => open({ step: 'edit', row: newCoupon })}>
          {buttons.addCoupon}
        </Button>
      }
    >
      <FailureAlert of={secondTry} fallback={messages.errorLoadingCoupons} words="fixed" />
      <DataTable
        label={texts.label}
        columns={[...columns, actionsColumn(catalog, ({ code }) => fill(texts.named, { code }), openListed)]}
        rows={coupons.data}
        query={coupons}
        failureText={messages.errorLoadingCoupons}
        emptyText={texts.empty}
        pageSize={10}
      />
      <Suspense>
        {opened?.step === 'edit' && <CouponDialog coupon={opened.row} onClose={onClose} />}
        {opened?.step === 'delete' && (
          <DeleteQuestion
            question={messages.confirmDeleteCoupon}
            name={opened.row.code}
            remove={() => couponsApi.remove(opened.row)}
            successText={messages.couponDeleted}
            failureText={messages.deleteFailed}
            onClose={onClose}
          />
        )}
      </Suspense>
    </SectionCard>
  )
}
