/*
 * Edits and saves the checkout part of the company record. The form starts from the stored record.
 * A save reads that record afresh, joins the user's edits with it, sends the checkout fields and
 * makes the result the form's new base. The publishable key is no form field: it is shown, checked
 * against the chosen mode and sent back as last read. One dashboard action serves both the button
 * row and the tax guide.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { Suspense, useState } from 'react'
import { useWatch } from 'react-hook-form'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { rememberDisplayCurrency } from '@/core/money/currency'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber } from '@/core/ui/form/FormFields'
import { useStoredForm } from '@/core/ui/form/useStoredForm'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { notify } from '@/core/ui/notify'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { useStripeConnectActions } from '@/services/shared/stripeConnectActions'
import { type CompanyProfile, companyProfileApi, companyProfileQuery } from '../shared/companyProfile'
import { StripeTaxGuideDialog } from '../tax/StripeTaxGuideDialog'
import { CheckoutModeField } from './CheckoutModeField'
import { type CheckoutForm, checkoutFormOf, checkoutSettingsBody } from './checkoutSettings'
import { PublishableKeyField } from './PublishableKeyField'
import { publishableKeyError, publishableKeyOf } from './publishableKey'
import { TaxLocalizationFields } from './TaxLocalizationFields'

export function CheckoutSettingsForm({ stored }: { stored: CompanyProfile }) {
  const texts = useTexts(checkoutSettingsTexts)
  const common = useTexts(settingsCommonTexts)
  const { onboardingFirst, bookingHold } = useTexts(paymentSettingsTexts)
  // `shown` is the base that the form started from, which the save needs to tell the user's edits
  // from changes made elsewhere.
  const { form, stored: shown, isEdited, takeSaved } = useStoredForm({ defaultValues: checkoutFormOf(stored) })
  const { control } = form
  useUnsavedGuard(isEdited)
  // Both are needed before saving: the mode decides how the key is judged, and the tax switch goes
  // to the guide.
  const [mode, pricesIncludeTax] = useWatch({ control, name: ['mode', 'prices_include_tax'] })
  const [isGuideOpen, setIsGuideOpen] = useState(false)
  const key = publishableKeyOf(stored)
  // In 'offline' a faulty key holds nothing up. In the other modes it disables the submit button,
  // which also stops the Enter key from submitting.
  const isKeyRefused = mode !== 'offline' && Boolean(publishableKeyError(key, mode))

  const saving = useAction({
    async mutationFn(edited: CheckoutForm) {
      // The record may have changed since the form opened. Without this fresh read, a save would
      // write old values over what others have stored meanwhile.
      const latest = await companyProfileApi.get()
      const values = await joinEdits(shown, edited, checkoutFormOf(latest))
      // The key comes from the record just read, not from `key`, so a key replaced in the meantime
      // is not put back.
      const body = checkoutSettingsBody(values, publishableKeyOf(latest))
      // Later spreads win: the answer outranks what was sent, and that outranks what was read.
      // `onSuccess` thus gets a full record even from an answer that holds only some fields.
      return { ...latest, ...body, ...(await companyProfileApi.update(body)) }
    },
    invalidates: [companyProfileQuery],
    isRepeatable: true,
    successText: texts.saved,
    onSuccess(saved, edited) {
      const values = checkoutFormOf(saved)
      // Taken from the saved record, since localized pricing may have put another currency in the
      // place of the form's own.
      rememberDisplayCurrency(values.display_currency)
      takeSaved(values, edited)
    },
  })

  // Said in the notification queue, since the guide may cover the form.
  const dashboard = useStripeConnectActions({
    noLinkText: texts.dashboardFailed,
    // A page did open, only not the one asked for, so this is a notice and not an error.
    onOnboardingInstead: () => notify(onboardingFirst, { variant: 'info' }),
    onError: (error) => notify(errorMessage(error, texts.dashboardFailed), { variant: 'error' }),
  })

  // `noValidate` leaves checking to the form library. The guide is mounted only while open and has
  // a Suspense boundary of its own, so the form stays on screen if the guide suspends.
  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2.5}
      onSubmit={form.handleSubmit((edited) => saving.run(edited))}
    >
      <CheckoutModeField control={control} />
      <AutoGrid min={320}>
        <PublishableKeyField value={key} mode={mode} />
        <WithHelp {...bookingHold}>
          <FormNumber control={control} name="booking_hold_minutes" {...texts.bookingHold} />
        </WithHelp>
      </AutoGrid>
      <Divider />
      <TaxLocalizationFields form={form} />
      <FailureAlert of={saving} fallback={common.saveFailed} />
      <Row>
        <Button type="submit" variant="contained" disabled={saving.isPending || isKeyRefused}>
          {saving.isPending ? common.saving : texts.buttons.save}
        </Button>
        <Button variant="outlined" onClick={() => setIsGuideOpen(true)}>
          {texts.buttons.taxHelp}
        </Button>
        <Button loading={Boolean(dashboard.action)} onClick={dashboard.openDashboard}>
          {texts.buttons.openDashboard}
        </Button>
      </Row>
      <Suspense>
        {isGuideOpen && (
          <StripeTaxGuideDialog
            pricesIncludeTax={pricesIncludeTax}
            onOpenStripe={dashboard.openDashboard}
            onClose={() => setIsGuideOpen(false)}
          />
        )}
      </Suspense>
    </Stack>
  )
}
