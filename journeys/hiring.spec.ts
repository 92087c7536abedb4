/*
 * Plays one hiring from both sides: an HR user builds a form template and mails an invitation, a
 * candidate books a time and answers on a second page, and the HR user reads the answers back. The
 * question labels tie the parts together, as buildForm creates fields under them, bookAndAnswer
 * fills them in by label, and answersOnProfile says what must stand beside them at the end. The
 * candidate's page is reached through the link in the mail, so the invitation has to be sent
 * first. A time stamp in the form name and the address keeps runs apart.
 */
import { expect, type Page, test } from '@playwright/test'
import { choose } from './choose'
import { enterAs } from './enterAs'
import { expectSound } from './expectSound'
import { mailsTo } from './mailsTo'

/**
 * Field type, label and, for the types that offer a choice, the options with one on a line. In a
 * dropdown line such as long|Long coat, the part after the bar is what the candidate later picks.
 */
const questions = [
  ['Short Text', 'Home town'],
  ['Long Text', 'Your story'],
  ['Email', 'Reference address'],
  ['Phone', 'Reference number'],
  ['Number', 'Years with dogs'],
  ['Date', 'First day'],
  ['Dropdown', 'Favorite coat', 'short|Short coat\nlong|Long coat'],
  ['Radio Group', 'Saturdays', 'Gladly\nRarely'],
  ['Checkbox Group', 'Animals', 'Dogs\nCats\nRabbits'],
  ['Single Checkbox', 'I have no allergies'],
] as const

/**
 * Compared by containment, so 2030 is enough for the date 2030-03-01 however the profile writes
 * it. Two ticked animals come back as one text, and the single checkbox comes back as Yes. A
 * changed answer in bookAndAnswer has to be changed here too.
 */
const answersOnProfile = {
  'Home town': 'Lisbon',
  'Your story': 'Six years in a grooming salon.',
  'Reference address': 'former@journeys.test',
  'Reference number': '555 0102',
  'Years with dogs': '6',
  'First day': '2030',
  'Favorite coat': 'Long coat',
  Saturdays: 'Gladly',
  Animals: 'Dogs, Rabbits',
  'I have no allergies': 'Yes',
}

/** Ten types through the field dialog; the eleventh, a file, exists only as JSON. */
async function buildForm(page: Page, name: string) {
  const template = page.getByRole('dialog', { name: 'New Template' })
  await template.getByLabel('Template Name').fill(name)
  await template.getByLabel('Email Subject').fill('Meet the team')
  for (const [type, label, options] of questions) {
    await template.getByRole('button', { name: 'Add Field' }).click()
    // Both dialogs have a button called Add Field, so each click is bound to its own dialog.
    const field = page.getByRole('dialog', { name: 'Add Field' })
    await field.getByLabel('Field Label').fill(label)
    await choose(page, /^Field Type/, type)
    if (options) await field.getByLabel('Options').fill(options)
    await field.getByRole('button', { name: 'Add Field' }).click()
  }
  // Read only after the ten fields are in: the file field is appended to the list that the editor
  // shows, and filling the whole list back keeps the others.
  await template.getByRole('button', { name: 'Show Fields JSON' }).click()
  const json = template.getByLabel('Fields (JSON array)')
  // Not required, because bookAndAnswer submits the form without a file.
  const portfolio = { key: 'portfolio', label: 'Portfolio', type: 'file', is_required: false }
  await json.fill(JSON.stringify([...JSON.parse(await json.inputValue()), portfolio]))
  await template.getByRole('button', { name: 'Save', exact: true }).click()
}

/**
 * Answers in two sittings. The first books a time and saves an unfinished form, the second starts
 * from a reload and fills in the rest, so the submitted answers are partly restored and partly
 * new.
 */
async function bookAndAnswer(page: Page) {
  await page.getByLabel('Home town').fill('Lisbon')
  await page.getByLabel('Phone number').fill('555 0101')
  await page.getByLabel('Purpose of this appointment').fill('Groomer')
  // Any button named like 09:00 — 09:30 is a free time, and the last one offered is taken.
  await page
    .getByRole('button', { name: /\d\d:\d\d — \d\d:\d\d/ })
    .last()
    .click()
  await page.getByRole('button', { name: 'Booking summary & timezone' }).click()
  // The zone is that of the browser context, which the test sets to Europe/Lisbon when it opens
  // this page.
  await expect(page.getByText(/\(Europe\/Lisbon\)/).first()).toBeVisible()
  await page.getByRole('button', { name: 'Confirm slot' }).click()
  await expect(page.getByText('Slot booked')).toBeVisible()
  await page.getByLabel('Your story').fill('Six years in a grooming salon.')
  await choose(page, /^Favorite coat/, 'Long coat')
  // Listening starts before the click so that a quick answer is not missed, and it is awaited
  // before the reload, which could otherwise cut the saving short.
  const saved = page.waitForResponse((response) => response.request().method() === 'PATCH')
  await page.getByRole('button', { name: 'Save for later' }).click()
  await saved

  await page.reload()
  // Retries until the saved answer is back in the field, so the typing below starts on a restored
  // form.
  await expect(page.getByLabel('Home town')).toHaveValue('Lisbon')
  await page.getByLabel('Reference address').fill('former@journeys.test')
  await page.getByLabel('Reference number').fill('555 0102')
  await page.getByLabel('Years with dogs').fill('6')
  await page.getByLabel('First day').fill('2030-03-01')
  // Label matching ignores case and accepts parts of a text, so without exact, Dogs would also
  // find Years with dogs.
  for (const choice of ['Gladly', 'Dogs', 'Rabbits']) await page.getByLabel(choice, { exact: true }).check()
  await page.getByLabel('I have no allergies').check()
  await page.getByRole('button', { name: 'Submit', exact: true }).click()
  await expect(page.getByText('Thank you! Your information has been submitted.')).toBeVisible()
}

test('from a new form through an edited invitation to the answers of the candidate', async ({ page, browser }) => {
  // Triples the time limit, since one test covers the whole way.
  test.slow()
  const stamp = Date.now()
  const [form, email] = [`Groomer interview ${stamp}`, `rita-${stamp}@journeys.test`]
  await enterAs(page, 'hr', '/employee/invitations')
  await page.getByRole('button', { name: 'New Template' }).click()
  await buildForm(page, form)

  await expect(page.getByRole('combobox', { name: /^Select candidate form/ })).toContainText(form)
  // Waits for the subject of the template to arrive in the invitation, so that it cannot overwrite
  // the edit that follows.
  await expect(page.getByLabel('Subject', { exact: true })).toHaveValue('Meet the team')
  // The words in braces are filled in on sending: with Sunrise as the salon, this has to arrive as
  // Coffee at Sunrise?
  await page.getByLabel('Subject', { exact: true }).fill('Coffee at {salon_name}?')
  await page.getByLabel('Email body', { exact: true }).fill('Dear {candidate_name}, choose a time: {booking_link}')
  await page.getByLabel('Stylist Name').fill('Hana')
  await page.getByLabel('Salon Name').fill('Sunrise')
  await page.getByLabel('Client / Candidate Name').fill('Rita Sousa')
  await page.getByLabel('Candidate Email').first().fill(email)
  await expectSound(page)
  await page.getByRole('button', { name: 'Send Invitation' }).click()
  await expect(page.getByText('Candidate link:')).toBeVisible()

  const [mail] = await mailsTo(page, email)
  expect(mail?.subject).toBe('Coffee at Sunrise?')
  // Anchored at both ends, so the whole body must be the edited text with the name put in. The
  // only group catches the booking link up to the end of the mail.
  const [, link = ''] = mail?.text.match(/^Dear Rita Sousa, choose a time: (\S+)$/) ?? []
  // A page opened from the browser gets a context of its own, so the candidate does not share the
  // session of the HR user.
  const phone = await browser.newPage({ timezoneId: 'Europe/Lisbon', viewport: { width: 360, height: 740 } })
  await phone.goto(link)
  await bookAndAnswer(phone)
  await phone.close()

  await page.getByRole('button', { name: 'Refresh submissions' }).click()
  const submission = page.getByRole('row').filter({ hasText: email })
  await expect(submission).toContainText(form)
  await expect(submission).toContainText('Submitted')
  // The form opens in a new tab, and the wait for it has to be in place before the click.
  const opened = page.context().waitForEvent('page')
  await submission.getByRole('button', { name: 'Open intake form' }).click()
  const answers = await opened
  await expect(answers.getByLabel('Your story')).toHaveValue('Six years in a grooming salon.')
  await expect(answers.getByLabel('Rabbits')).toBeChecked()
  await answers.close()

  await page.goto('/employee/candidate-search')
  await page.getByLabel('Name or email').fill(email)
  await page.getByRole('button', { name: 'Search', exact: true }).click()
  await page.getByRole('link', { name: 'View Rita Sousa' }).click()
  // Finds the question by its exact text and looks for the answer in the parent element, so an
  // answer standing beside another question does not count.
  for (const [question, answer] of Object.entries(answersOnProfile))
    await expect(page.getByText(question, { exact: true }).locator('..')).toContainText(answer)
})
