import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { type Control, useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { couponTexts } from '@/core/i18n/resources/en/manager.coupons'
import { useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { FormMultiSelect } from '@/core/ui/form/FormSearchSelect'
import { optionsOf } from '@/core/ui/form/SelectField'
import { useField } from '@/core/ui/form/useField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { type Coupon, serviceOption } from '../shared/catalog'
import { catalogApi, servicesQuery } from '../shared/catalogApi'
import { type CouponValues, couponValues, editedCoupon } from './couponForm'
import { couponsApi, couponsQuery } from './couponsApi'

export function CouponDialog({ coupon, onClose }: { coupon: Coupon; onClose: () => void }) {
  const { messages } = useTexts(couponTexts)
  const { yes, no } = useTexts(commonTexts)
  const isNew = coupon.id === undefined
  const { control, handleSubmit, setValue } = useForm({ defaultValues: couponValues(coupon) })
  const isPercent = useWatch({ control, name: 'discount_type' }) === 'percent'
  const sign = currencySign()
  const saving = useAction({
    read: async (_: CouponValues) => (coupon.id === undefined ? coupon : catalogApi.coupon(coupon.id)),
    mutationFn: async (values, stored) => couponsApi.save(coupon, await editedCoupon(coupon, values, stored)),
    invalidates: [couponsQuery],
    successText: isNew ? messages.couponCreated : messages.couponUpdated,
    once: true,
  })

  return (
    <FormDialog
      title={isNew ? 'Add Coupon' : 'Edit Coupon'}
      action={saving}
      failureText={messages.saveFailed}
      submitLabel={isNew ? 'Create' : 'Update'}
      onSubmit={handleSubmit((values) => saving.run(values, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <CodeField control={control} />
      <AutoGrid>
        <FormSelect
          control={control}
          name="discount_type"
          label="Discount Type"
          options={optionsOf({ percent: 'Percentage (%)', fixed: `Fixed Amount (${sign})` })}
          rules={{ onChange: () => setValue('discount', 0) }}
        />
        <FormNumber
          control={control}
          name="discount"
          label={isPercent ? 'Discount %' : `Discount Amount (${sign})`}
          helperText={!isPercent && 'Taken off each service that is booked with it'}
          rules={{ validate: (discount) => Number(discount) > 0 || messages.discountGreaterThanZero }}
        />
        <FormNumber
          control={control}
          name="min_order_value"
          label={`Minimum Order Value (${sign})`}
          helperText="Order must reach this value to apply coupon"
        />
        <FormNumber
          control={control}
          name="max_uses"
          label="Maximum Uses (0 = unlimited)"
          helperText="How many times the coupon can be used in total"
          integer
        />
        <FormDate control={control} name="expires" label="Expires" helperText="Leave blank for no expiration" />
        <FormSelect control={control} name="active" label="Active" options={optionsOf({ yes, no })} />
      </AutoGrid>
      <ServicesField control={control} />
      <FormText control={control} name="description" label="Description (optional)" multiline minRows={2} />
    </FormDialog>
  )
}

interface FieldProps {
  control: Control<CouponValues>
}

function CodeField({ control }: FieldProps) {
  const code = useField({ control, name: 'code', required: useTexts(couponTexts).messages.couponCodeRequired })
  return (
    <TextField {...code} autoFocus label="Code" onChange={({ target }) => code.onChange(target.value.toUpperCase())} />
  )
}

function ServicesField({ control }: FieldProps) {
  const { allServices } = useTexts(couponTexts)
  const { data, isLoading, isError } = useQuery(servicesQuery)
  const options = useMemo(() => (data ?? []).map(serviceOption), [data])
  const appliesToAll = !useWatch({ control, name: 'applies_to_services' }).length
  return (
    <FormMultiSelect
      control={control}
      name="applies_to_services"
      label="Applies To Services"
      placeholder={appliesToAll ? allServices : undefined}
      helperText={isError ? 'Failed to load services.' : 'A coupon lowers the price of services, never of products.'}
      options={options}
      loading={isLoading}
    />
  )
}
