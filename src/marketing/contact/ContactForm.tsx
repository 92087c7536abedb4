/*
 * Holds the contact form's values and sends them as a message. Each field is wired by name through
 * one helper, and submitting passes a copy of the values to the sending action, whose state drives
 * the button, the spinner and the two alerts. Success empties the form, while a failure keeps what
 * was typed so that it can be sent again.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import { type ChangeEvent, type FormEvent, useState } from 'react'
import { useSearchParams } from 'react-router'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { contactPageTexts } from '@/core/i18n/resources/en/landing.contactPage'
import { useTexts } from '@/core/i18n/useTexts'
import { analytics } from '@/core/platform/analytics'
import { buildSettings } from '@/core/settings'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CtaButton } from '../shared/blocks/CtaButton'
import { CardSurface } from '../shared/blocks/MarketingCard'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { ContactField } from './ContactField'
import { type ContactFormValues, contactSlugCandidates } from './contactMessage'
import { SEND_FAILED, submitContactForm } from './submitContactForm'

/** The plan is held by its place among the options, so that it stays chosen when the language changes. */
const EMPTY = { name: '', email: '', company: '', planIndex: '0', message: '' }

/**
 * One column on narrow screens, two from the sm breakpoint up.
 */
const fieldGrid = { display: 'grid', gridTemplateColumns: { sm: '1fr 1fr' }, gap: 2.5 }

export function ContactForm() {
  const { form } = useTexts(contactPageTexts)
  const [query] = useSearchParams()
  const [values, setValues] = useState(EMPTY)
  const sending = useAction({
    // The possible recipients are worked out when the message is sent, from the address's query
    // and the build settings.
    mutationFn: (typed: ContactFormValues) =>
      submitContactForm(typed, contactSlugCandidates(query, buildSettings.contactSlugs)),
    isRepeatable: true,
    onSuccess() {
      // Counted here and not on submit, so failed attempts do not show up as contacts.
      analytics.event('contact_submit', 'marketing_contact')
      // Sets the state directly, without going through onChange, which would reset the action and
      // take the success alert away at once.
      setValues(EMPTY)
    },
  })

  // Yields the value and change handler to spread into a ContactField. The name must be a key of
  // EMPTY, so a misspelled field does not compile.
  const field = (name: keyof typeof EMPTY) => ({
    value: values[name],
    onChange({ target: { value } }: ChangeEvent<{ value: string }>) {
      // Typing removes the alert of the last attempt, whether it reported an error or success.
      sending.reset()
      // Builds on the latest state, so changes to two fields in quick succession do not overwrite
      // each other.
      setValues((before) => ({ ...before, [name]: value }))
    },
  })

  function submit(event: FormEvent) {
    // Keeps the browser from posting the form itself and reloading the page.
    event.preventDefault()
    // Whoever answers reads English.
    const plans = contactPageTexts.english.form.planOptions
    // The drop-down's value is a position held as text, so "0" becomes the first English option.
    // This works only while the translated options keep the English order; a position outside the
    // list gives no plan name.
    sending.run({ ...values, plan: plans[Number(values.planIndex)] ?? '' })
  }

  return (
    <CardSurface as="form" onSubmit={submit} sx={{ gap: 2.5 }}>
      <SectionHeader title={form.title} align="start" small />
      <Box sx={fieldGrid}>
        <ContactField label={form.nameLabel} required autoComplete="name" {...field('name')} />
        <ContactField label={form.emailLabel} required type="email" autoComplete="email" {...field('email')} />
        <ContactField label={form.companyLabel} autoComplete="organization" {...field('company')} />
        <ContactField label={form.planLabel} options={form.planOptions} {...field('planIndex')} />
      </Box>
      <ContactField label={form.messageLabel} required multiline minRows={4} {...field('message')} />
      <ButtonRow>
        <CtaButton
          cta={{ label: form.submit }}
          type="submit"
          size="large"
          disabled={sending.isPending}
          startIcon={sending.isPending && <CircularProgress size={16} color="inherit" aria-hidden />}
        />
      </ButtonRow>
      {sending.isError && <Alert severity="error">{errorMessage(sending.error, SEND_FAILED)}</Alert>}
      {sending.isSuccess && <Alert severity="success">{form.success}</Alert>}
    </CardSurface>
  )
}
