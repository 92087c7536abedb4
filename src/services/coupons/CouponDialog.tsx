/*
 * Creates or edits one coupon in a form dialog. The coupon becomes form values, and on submit the
 * save first reads the stored coupon, then merges the manager's edits into it and sends the
 * result. Three versions therefore meet in a save: the one shown at opening, the typed values and
 * the one stored now. A missing id marks a new coupon, for which there is nothing to read. The
 * parent closes the dialog through onClose once the save succeeds.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { type Control, useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { couponFormTexts } from '@/core/i18n/resources/en/manager.couponForm'
import { couponTexts } from '@/core/i18n/resources/en/manager.coupons'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormCode, FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { FormMultiSelect } from '@/core/ui/form/FormSearchSelect'
import { optionsOf } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { type Coupon, serviceOption } from '../shared/catalog'
import { catalogApi, servicesQuery } from '../shared/catalogApi'
import { type CouponValues, couponValues, editedCoupon } from './couponForm'
import { couponsApi, couponsQuery } from './couponsApi'

/**
 * The coupon must stay the same object while the dialog is open, because it is both the source of
 * the form's defaults and the base against which edits are detected.
 */
export function CouponDialog({ coupon, onClose }: { coupon: Coupon; onClose: () => void }) {
  const { messages } = useTexts(couponTexts)
  const texts = useTexts(couponFormTexts)
  const { editor } = useTexts(catalogTexts)
  const { yes, no } = useTexts(commonTexts)
  const isNew = coupon.id === undefined
  // Defaults are taken at the first render. A later change of the coupon prop would not reach the
  // fields, nor overwrite what was typed.
  const { control, handleSubmit, setValue } = useForm({ defaultValues: couponValues(coupon) })
  // One discount field serves both types, so its label and hint follow this watched value.
  // Choosing another type sets the amount to 0: a 20 percent discount must not turn into 20 in
  // money. As 0 fails the field's own rule, the manager has to enter a new amount before saving.
  const isPercent = useWatch({ control, name: 'discount_type' }) === 'percent'
  const sign = currencySign()
  // A successful save invalidates the coupon list, so the table reads it again. With once set, a
  // double click on the submit button creates a single coupon.
  const saving = useAction({
    // Runs before the write and supplies its second argument. A new coupon stands in for its own
    // stored version, so the merge finds no foreign changes.
    read: async (_: CouponValues) => (coupon.id === undefined ? coupon : catalogApi.coupon(coupon.id)),
    // Passes the opened coupon, the typed values and the stored one, in that order. Swapping the
    // first and the last would make another person's change look like an edit made here.
    mutationFn: async (values, stored) => couponsApi.save(coupon, await editedCoupon(coupon, values, stored)),
    invalidates: [couponsQuery],
    successText: isNew ? messages.couponCreated : messages.couponUpdated,
    once: true,
  })

  return (
    <FormDialog
      title={isNew ? texts.addTitle : texts.editTitle}
      action={saving}
      failureText={messages.saveFailed}
      submitLabel={isNew ? editor.create : editor.update}
      onSubmit={handleSubmit((values) => saving.run(values, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <FormCode
        control={control}
        name="code"
        label={texts.columns.code}
        required={messages.couponCodeRequired}
        autoFocus
        format={(typed) => typed.toUpperCase()}
      />
      <AutoGrid>
        <FormSelect
          control={control}
          name="discount_type"
          label={texts.type}
          options={optionsOf({ ...texts.types, fixed: fill(texts.types.fixed, { sign }) })}
          rules={{ onChange: () => setValue('discount', 0) }}
        />
        <FormNumber
          control={control}
          name="discount"
          label={isPercent ? texts.percent : fill(texts.amount, { sign })}
          helperText={!isPercent && texts.amountHint}
          rules={{ validate: (discount) => Number(discount) > 0 || messages.discountGreaterThanZero }}
        />
        <FormNumber
          control={control}
          name="min_order_value"
          label={fill(texts.minOrder, { sign })}
          helperText={texts.minOrderHint}
        />
        <FormNumber control={control} name="max_uses" label={texts.maxUses} helperText={texts.maxUsesHint} integer />
        <FormDate control={control} name="expires" label={texts.columns.expires} helperText={texts.expiresHint} />
        <FormSelect control={control} name="active" label={texts.columns.active} options={optionsOf({ yes, no })} />
      </AutoGrid>
      <ServicesField control={control} />
      <FormText control={control} name="description" label={texts.description} multiline minRows={2} />
    </FormDialog>
  )
}

interface FieldProps {
  control: Control<CouponValues>
}

/**
 * Watches the selection itself, so that picking a service need not render the whole dialog again.
 */
function ServicesField({ control }: FieldProps) {
  const { allServices } = useTexts(couponTexts)
  const texts = useTexts(couponFormTexts)
  const { data, isLoading, isError } = useQuery(servicesQuery)
  const options = useMemo(() => (data ?? []).map(serviceOption), [data])
  // An empty selection means every service, not none. The placeholder says so, as an empty field
  // would suggest the opposite.
  const appliesToAll = !useWatch({ control, name: 'applies_to_services' }).length
  return (
    <FormMultiSelect
      control={control}
      name="applies_to_services"
      label={texts.services}
      placeholder={appliesToAll ? allServices : undefined}
      helperText={isError ? texts.servicesFailed : texts.servicesHint}
      options={options}
      loading={isLoading}
    />
  )
}
