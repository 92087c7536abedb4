import Add from '@mui/icons-material/Add'
import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/EditOutlined'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { couponTexts } from '@/core/i18n/resources/en/manager.coupons'
import { useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { type Coupon, newCoupon } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import { CouponDialog } from './CouponDialog'
import { couponServicesQuery, couponsApi, couponsQuery, type ListedCoupon } from './couponsApi'
import { useCouponColumns } from './useCouponColumns'

export function CouponManagement() {
  const { titles, buttons, messages } = useTexts(couponTexts)
  const coupons = useQuery(couponsQuery)
  const columns = useCouponColumns(useQuery(couponServicesQuery).data ?? [])
  const [edited, setEdited] = useState<Coupon>()
  const [removed, setRemoved] = useState<Coupon>()
  const secondTry = useAction({ mutationFn: catalogApi.coupon, invalidates: [couponsQuery] })

  function edit(coupon: ListedCoupon) {
    if (coupon.hasUnknownServices) secondTry.run(Number(coupon.id), { onSuccess: setEdited })
    else setEdited(coupon)
  }

  const buttonsOf = (coupon: ListedCoupon) => (
    <Row sx={{ gap: 0.5 }}>
      <IconAction
        label={`Edit coupon ${coupon.code}`}
        hint="Edit coupon"
        loading={secondTry.isPending && secondTry.variables === coupon.id}
        onClick={() => edit(coupon)}
      >
        <Edit fontSize="small" />
      </IconAction>
      <IconAction
        label={`Delete coupon ${coupon.code}`}
        hint="Delete coupon"
        color="error"
        onClick={() => setRemoved(coupon)}
      >
        <Delete fontSize="small" />
      </IconAction>
    </Row>
  )

  return (
    <SectionCard
      title={titles.promotionsCoupons}
      actions={
        <Button variant="contained" startIcon={<Add />} onClick={() => setEdited(newCoupon)}>
          {buttons.addCoupon}
        </Button>
      }
    >
      <FailureAlert of={secondTry} fallback={messages.errorLoadingCoupons} words="fixed" />
      <DataTable
        label="Coupons"
        columns={[...columns, { label: '', cell: buttonsOf, isAction: true }]}
        rows={coupons.data}
        query={coupons}
        failureText={messages.errorLoadingCoupons}
        emptyText="No coupons yet."
        pageSize={10}
      />
      {edited && <CouponDialog key={edited.id} coupon={edited} onClose={() => setEdited(undefined)} />}
      {removed && (
        <ConfirmAction
          title={messages.confirmDeleteCoupon}
          confirmLabel="Delete"
          isDangerous
          action={{
            mutationFn: () => couponsApi.remove(removed),
            invalidates: [couponsQuery],
            successText: messages.couponDeleted,
          }}
          failureText={messages.deleteFailed}
          onClose={() => setRemoved(undefined)}
        >
          {removed.code}
        </ConfirmAction>
      )}
    </SectionCard>
  )
}
