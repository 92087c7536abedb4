/*
 * Draws a contact form from stored settings and sends what the visitor writes to the site being
 * visited. `readFields` decides which inputs there are, and their values live in one map that
 * `fieldFault` checks and `contactRequest` turns into the request. Submitting either moves the
 * focus to the first faulty input or runs the action, whose outcome appears above the form. A
 * failed attempt keeps the values; a successful one clears them.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import Stack from '@mui/material/Stack'
import { type FormEvent, use, useState } from 'react'
import { useParams, useSearchParams } from 'react-router'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { visitedSite } from '@/core/session/storedSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { HtmlBlock } from '../../kit/HtmlBlock'
import { SectionTitle } from '../../kit/headings'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { cleanRichHtml, htmlToPlainText, stripHtmlTags } from '../../shared/richText'
import { SiteSlugContext } from '../../shared/siteSlug'
import { bodyColor, pageCard } from '../parts/pageLook'
import { ContactInput } from './ContactInput'
import { contactRequest, defaultFields, type FormValues, fieldFault, readFields } from './contactFields'

interface Props {
  title?: unknown
  intro?: unknown
  formKey?: unknown
  successMessage?: unknown
  fields?: unknown
  maxWidth?: unknown
  titleAlign?: unknown
}

const THANKS = 'Thanks! We’ll get back to you shortly.'

/** Who has just pressed the button below the form may not see what stands above it, or under the site's header. */
const bringIntoView = (element?: HTMLElement | null) => element?.scrollIntoView({ block: 'center' })

/**
 * `||` lets an empty slug from the context fall through to the route and the query. With none of
 * them the result is empty and the button stays disabled; `/?slug=acme` enables it.
 */
function useReceivingSite(): string {
  const { slug } = useParams()
  const [query] = useSearchParams()
  return use(SiteSlugContext) || visitedSite(slug, query.get('slug'))
}

export function ContactFormSection(props: Props) {
  const { title = 'Contact Us', intro, formKey, successMessage = THANKS, titleAlign, maxWidth } = props
  // Only a missing setting brings the default fields; null or an empty list goes to `readFields`
  // like any other stored value.
  const fields = readFields(props.fields === undefined ? defaultFields : props.fields)
  const slug = useReceivingSite()
  // Keyed by field name, so two fields of the same name would share one value. A field not yet
  // touched has no entry and is shown as empty.
  const [values, setValues] = useState<FormValues>(new Map())
  // Faults stay hidden until the first attempt to send. After that they are worked out at each
  // render, so a message disappears as soon as its field is right.
  const [isChecked, setChecked] = useState(false)
  const align = textAlign(titleAlign)
  const introduction = cleanRichHtml(intro)

  const sending = useAction({
    mutationFn: async () => {
      if (!slug) throw new UserError('Missing company slug in route.')
      const answer = await publicSiteApi.sendContact(slug, contactRequest(fields, values), String(formKey || 'contact'))
      // Anything but a literal `true` is a refusal, even an empty answer. Throwing makes it a
      // failure of the action, so `onSuccess` does not run and the text is kept.
      if (answer?.ok !== true) throw new UserError(answer?.error || 'Failed to submit form')
    },
    isRepeatable: true,
    onSuccess: () => {
      setValues(new Map())
      // Without this the emptied required fields would show their faults right beside the thanks.
      setChecked(false)
    },
  })

  // The form has `noValidate`, so the browser does not stop a faulty form with messages of its own
  // and the checks here decide.
  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault()
    const firstFault = fields.findIndex((field) => fieldFault(field, values))
    setChecked(true)
    if (firstFault < 0) return sending.run()
    // Needs exactly one match per field, in the order of `fields`, because the index of the fault
    // picks the input. Material UI adds a hidden textarea to a multiline field to measure its
    // height. If that were counted, a textarea at index 3 would also take index 4, and a fault in
    // the next field would focus the wrong element.
    const inputs = event.currentTarget.querySelectorAll<HTMLElement>('input, textarea:not([aria-hidden])')
    // The focus must not scroll by itself, as the next line brings the input to the middle of the
    // window.
    inputs[firstFault]?.focus({ preventScroll: true })
    bringIntoView(inputs[firstFault])
  }

  // `bringIntoView` serves as a ref, so it runs when an alert appears, and with null when it goes.
  // Being defined outside the component it stays the same function, so typing does not scroll back
  // to an alert that is still shown.
  return (
    <SectionContainer maxWidth={maxWidth}>
      <Stack spacing={2}>
        <SectionTitle variant="h4" sx={{ fontWeight: 800, textAlign: align }}>
          {htmlToPlainText(title)}
        </SectionTitle>
        {stripHtmlTags(introduction) && (
          <HtmlBlock
            html={introduction}
            sx={{
              color: bodyColor,
              textAlign: align === 'center' ? 'center' : 'left',
              '& p': { m: 0, mb: '0.5em' },
              '& p:last-child': { mb: 0 },
            }}
          />
        )}
        {sending.isSuccess && (
          <Alert severity="success" ref={bringIntoView}>
            {String(successMessage)}
          </Alert>
        )}
        {sending.isError && (
          <Box ref={bringIntoView}>
            <FailureAlert of={sending} fallback="Something went wrong" />
          </Box>
        )}
        <Box component="form" noValidate onSubmit={submit} sx={{ ...pageCard, p: { xs: 2, md: 3 } }}>
          <Box
            sx={{
              display: 'grid',
              gap: 2,
              gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' },
            }}
          >
            {fields.map((field, index) => (
              <ContactInput
                key={index}
                field={field}
                value={values.get(field.name) ?? ''}
                fault={isChecked ? fieldFault(field, values) : ''}
                onChange={(value) => setValues(new Map(values).set(field.name, value))}
              />
            ))}
          </Box>
          <Button type="submit" variant="contained" size="large" disabled={sending.isPending || !slug} sx={{ mt: 2.5 }}>
            {sending.isPending ? (
              <>
                <CircularProgress size={18} color="inherit" sx={{ mr: 1 }} /> Sending…
              </>
            ) : (
              'Send message'
            )}
          </Button>
        </Box>
      </Stack>
    </SectionContainer>
  )
}
