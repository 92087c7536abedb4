import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { couponTexts } from '@/core/i18n/resources/en/manager.coupons'
import { useTexts } from '@/core/i18n/useTexts'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { actionsColumn, DeleteQuestion, type Opened } from '../management/parts'
import { type Coupon, newCoupon } from '../shared/catalog'
import { servicesQuery } from '../shared/catalogApi'
import { CouponDialog } from './CouponDialog'
import { couponsApi, couponsQuery } from './couponsApi'
import { useCouponColumns } from './useCouponColumns'

export function CouponManagement() {
  const { titles, buttons, messages } = useTexts(couponTexts)
  const coupons = useQuery(couponsQuery)
  const columns = useCouponColumns(useQuery(servicesQuery).data ?? [])
  const [opened, open] = useState<Opened<Coupon>>()
  const onClose = () => open(undefined)

  return (
    <SectionCard
      title={titles.promotionsCoupons}
      actions={
        <Button variant="contained" startIcon={<Add />} onClick={() => open({ step: 'edit', row: newCoupon })}>
          {buttons.addCoupon}
        </Button>
      }
    >
      <DataTable
        label="Coupons"
        columns={[...columns, actionsColumn(({ code }) => `coupon ${code}`, open)]}
        rows={coupons.data}
        query={coupons}
        failureText={messages.errorLoadingCoupons}
        emptyText="No coupons yet."
        pageSize={10}
      />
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
    </SectionCard>
  )
}
