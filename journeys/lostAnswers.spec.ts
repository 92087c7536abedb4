/*
 * Checks what a screen says and does when the back end has carried out a write but its answer is
 * lost. The table in writes describes the forms, and the loop at the end makes one test of each
 * entry: sign in, fill in, lose the answer, press, and compare the message. Where the outcome
 * stays unknown, a second press must ask first. Every test ends by making sure that at most one
 * mail went out.
 */
import { expect, type Page, test } from '@playwright/test'
import { enterAs, SANDBOX } from './enterAs'
import { mailsTo } from './mailsTo'

/**
 * Both the default message and a mark: the test compares says with this very object to decide
 * whether a second press must ask. An equal pattern written out in an entry would not count.
 */
const UNKNOWN = /^No answer came, so this may or may not have been done/
const panel = (name: string) => `/manager/advanced-management?panel=${name}`

/**
 * One form and what is expected of it. The text in what completes the title of the test. Without
 * as, a manager signs in; an empty as means a visitor who does not sign in at all.
 */
interface Write {
  what: string
  as?: string
  path: string
  /** The button that opens the form. */
  opens?: string
  /** The form's name, on a page with several. */
  form?: string
  /** "NAME" stands for a word that only this run uses. */
  fields: Record<string, string>
  press: string
  /** What the screen says by itself; without it, that nobody knows, and it asks before it sends the same again. */
  says?: string | RegExp
  /** Stands behind the form, read anew. */
  shows?: string
}

const writes: Write[] = [
  {
    what: 'a sales rep gets the invitation all the same',
    as: 'admin',
    path: '/admin/sales/reps',
    opens: 'Create Sales Rep',
    fields: { 'Full name': 'NAME', Email: 'NAME@journeys.test' },
    press: 'Create',
    says: 'Rep created and invite email sent.',
  },
  {
    what: 'an invitation goes out once',
    path: '/recruiter/invitations',
    fields: {
      'Stylist Name': 'Maya',
      'Salon Name': 'Sunrise',
      'Client / Candidate Name': 'NAME',
      'Candidate Email': 'NAME@journeys.test',
    },
    press: 'Send Invitation',
    says: /The invitation may have gone out/,
  },
  {
    what: 'a reminder is not mailed again unasked',
    path: '/recruiter/invitations',
    form: 'Reminder',
    fields: { 'Candidate Name': 'NAME', 'Candidate Email': 'NAME@journeys.test' },
    press: 'Send Reminder',
  },
  {
    what: 'a member of the team gets the invitation all the same',
    as: 'admin',
    path: '/admin/team',
    opens: 'Create user',
    fields: { Email: 'NAME@journeys.test' },
    press: 'Create',
    says: 'Invite email sent.',
    shows: 'NAME@journeys.test',
  },
  {
    what: 'a department shows in its list',
    path: '/manager/CompanyProfile',
    fields: { 'Department Name': 'NAME' },
    press: 'Add',
    shows: 'NAME',
  },
  {
    what: 'a note on a candidate shows in its list',
    path: '/manager/feedback-notes',
    fields: { 'Candidate ID': '1', 'Feedback Note': 'NAME' },
    press: 'Add Feedback',
    shows: 'NAME',
  },
  {
    what: 'a page of the site is found to be there',
    path: '/manager/website',
    fields: { Slug: 'NAME', Title: 'NAME' },
    press: 'Create',
    says: /^Page created\./,
    shows: 'NAME',
  },
  {
    what: 'a coupon shows in its list',
    path: panel('promotions'),
    opens: 'Add Coupon',
    fields: { Code: 'NAME', 'Discount %': '5' },
    press: 'Create',
    shows: 'NAME',
  },
  {
    what: 'a room shows in its list',
    path: panel('resources'),
    opens: 'Add Resource',
    fields: { Name: 'NAME', Capacity: '2' },
    press: 'Create',
    shows: 'NAME',
  },
  {
    what: 'a product shows in its list',
    path: panel('products'),
    opens: 'Add Product',
    fields: { Name: 'NAME', Price: '5' },
    press: 'Create',
    shows: 'NAME',
  },
  {
    what: 'a commission rule is found to be there',
    as: 'admin',
    path: '/admin/sales/commission-rules',
    opens: 'New Rule',
    fields: {},
    press: 'Create',
    says: 'Rule created.',
  },
  {
    what: 'a message to the platform can be sent again',
    as: '',
    path: '/contact',
    fields: { Name: 'NAME', Email: 'NAME@journeys.test', Message: 'NAME' },
    press: 'Submit',
    says: /may or may not have been done\. You can try again\.$/,
  },
]

/** The back end does what it is asked, and the answer to each thing asked gets lost on the way. */
async function loseAnswers(page: Page) {
  // Handed back while still empty and filled by the handler later, so the caller has to read it
  // after pressing the button.
  const lost: string[] = []
  await page.route(
    (url) => url.href.startsWith(SANDBOX),
    async (route) => {
      const request = route.request()
      // Only the first POST is lost. Reads and later POSTs pass through, so the screen can look up
      // what became of its request.
      if (request.method() !== 'POST' || lost.length) return route.fallback()
      // Noted before the first await, so that a second POST arriving meanwhile is no longer
      // caught.
      lost.push(request.url())
      // Fetching before aborting is the point: the back end has done the work, and the page sees
      // only a broken connection.
      await route.fetch()
      await route.abort()
    },
  )
  return lost
}

for (const { what, as = 'manager', path, opens, form = '', fields, press, says = UNKNOWN, shows } of writes)
  test(`after a lost answer ${what}`, async ({ page }) => {
    const name = `LOST${Date.now()}`
    // Replaces the first NAME in a text, and no entry has more than one in a single text.
    const own = (text: string) => text.replace('NAME', name)
    const button = (label: string) => page.getByRole('button', { name: label, exact: true }).last()
    if (as) await enterAs(page, as, path)
    else await page.goto(path)
    if (opens) await button(opens).click()
    // A form opened by a button is looked for in the dialog, a named one by its name, and anything
    // else on the whole page.
    const place = opens ? page.getByRole('dialog') : form ? page.getByRole('form', { name: form }) : page
    // Number inputs have the role spinbutton instead of textbox, so both are tried: Capacity and
    // Price may be of either kind.
    for (const [label, text] of Object.entries(fields))
      await place
        .getByRole('textbox', { name: label, exact: true })
        .or(place.getByRole('spinbutton', { name: label, exact: true }))
        .first()
        .fill(own(text))

    // Set up only now, so that a POST sent while signing in or opening the form cannot use up the
    // one loss.
    const lost = await loseAnswers(page)
    await button(press).click()
    await expect(page.getByText(says).first()).toBeVisible()
    // A lost answer is not a failure, and no alert may call it one.
    await expect(page.getByRole('alert').filter({ hasText: /failed|unable|error/i })).toHaveCount(0)
    // Attached is enough, as the list may be covered by the form.
    if (shows) await expect(page.getByText(own(shows)).first()).toBeAttached()
    if (says === UNKNOWN) {
      // The same press again must bring up the question, and cancelling it sends nothing more.
      await button(press).click()
      await page.getByRole('dialog', { name: 'Do this again?' }).getByRole('button', { name: 'Cancel' }).click()
    }
    // The list stops at one entry, so this shows that an answer really was lost. A repeated
    // sending would show in the mails below.
    expect(lost).toHaveLength(1)
    const mails = await mailsTo(page, `${name}@journeys.test`)
    // None is fine, since many of these forms mail nobody at the address; two would mean that the
    // work was done twice.
    expect(mails.length).toBeLessThanOrEqual(1)
  })
