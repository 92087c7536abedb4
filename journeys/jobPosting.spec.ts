/*
 * Follows a job posting from its creation to its closing, with a manager's page on one side and a
 * phone-sized page for the candidates on the other. publishJob puts the posting online, apply runs
 * once for each of two applicants, and the manager then ranks them, makes one an offer and exports
 * the list. signInByLink finally lets that applicant see the offer. The skills asked for and the
 * skills answered decide the expected ranking, and the time stamp in the title is how every step
 * finds this posting among others.
 */
import { readFile } from 'node:fs/promises'
import { expect, type Page, test } from '@playwright/test'
import { choose } from './choose'
import { enterAs } from './enterAs'
import { expectSound } from './expectSound'
import { mailsTo } from './mailsTo'

/** The studio's own; there are others to choose from. */
const APPLICATION_FORM = 'Job application'

/**
 * The name is what the ranking and the export are checked by, the email receives the login link,
 * and the skills go into the application as free text.
 */
interface Applicant {
  name: string
  email: string
  skills: string
}

async function publishJob(page: Page, title: string) {
  await page.getByRole('button', { name: 'Create job' }).click()
  await page.getByLabel('Job title').fill(title)
  await choose(page, /^Province/, 'Ontario')
  await choose(page, /^Work arrangement/, 'On-site')
  await choose(page, /^Employment type/, 'Part-time')
  // The form is split over tabs, so a tab has to be opened before its fields can be filled in.
  await page.getByRole('tab', { name: 'Description' }).click()
  await page.getByRole('textbox', { name: 'Description' }).fill('Look after our Saturday guests.')
  // Noor's answer names both skills and Tim's names neither, which is why Noor is expected first.
  await page.getByLabel('AI must-have skills').fill('Balayage, Braiding')
  await page.getByRole('tab', { name: 'Apply Settings' }).click()
  await choose(page, 'Application form', APPLICATION_FORM)
  await expectSound(page)
  await page.getByRole('button', { name: 'Create', exact: true }).click()
  // Creating does not publish yet. The button for that carries the title, which picks out this
  // posting in the list.
  await page.getByRole('button', { name: `Publish: ${title}` }).click()
  await expect(page.getByRole('row').filter({ hasText: title })).toContainText('published')
}

/**
 * Two pages in a row: contact details with consent and a small sum, then the application form
 * itself. It expects to start on a list of jobs, so the caller opens one first.
 */
async function apply(page: Page, title: string, { name, email, skills }: Applicant) {
  await page.getByRole('article', { name: title }).getByRole('link', { name: 'View job' }).click()
  await page.getByLabel('Full name').fill(name)
  await page.getByLabel('Email', { exact: true }).fill(email)
  await page.getByRole('checkbox', { name: /^I agree/ }).check()
  const sum = await page.locator('label', { hasText: 'Security check' }).innerText()
  // Takes the first two numbers out of the label and adds them: a label with 3 and 4 in it gives
  // 7.
  const [first = 0, second = 0] = sum.match(/\d+/g)?.map(Number) ?? []
  await page.getByLabel('Security check').fill(String(first + second))
  await page.getByRole('button', { name: 'Continue to application' }).click()

  await page.getByLabel('Years of experience').fill('4')
  await page.getByLabel('Phone number').fill('555 0110')
  await page.getByLabel('What you are good at').fill(skills)
  await choose(page, /^When could you start/, 'Immediately')
  // The file is made in memory, and only its first bytes look like a PDF.
  const resume = { name: 'resume.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }
  await page.locator('input[type=file]').setInputFiles(resume)
  await page.getByRole('button', { name: 'Submit', exact: true }).click()
  await expect(page.getByText('Thank you! Your information has been submitted.')).toBeVisible()
}

async function signInByLink(page: Page, email: string) {
  await page.getByRole('button', { name: 'Candidate login' }).click()
  await page.getByRole('dialog').getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Send login link' }).click()
  await expect(page.getByText(/a login link is on its way/)).toBeVisible()
  // The outbox is read once, without waiting, so the message on the screen has to come first. The
  // subject tells the login mail from others to the same address.
  const mail = (await mailsTo(page, email)).find(({ subject }) => subject.startsWith('Your sign-in link'))
  await page.goto(mail?.links?.[0]?.href ?? '')
}

test('from a new posting through two applications to an offer that the candidate sees', async ({
  page,
  browser,
  baseURL,
}) => {
  test.slow()
  const stamp = Date.now()
  const title = `Saturday stylist ${stamp}`
  const noor = { name: 'Noor Haddad', email: `noor-${stamp}@journeys.test`, skills: 'Balayage and braiding' }
  const tim = { name: 'Tim Berg', email: `tim-${stamp}@journeys.test`, skills: 'Fades' }
  const ownDomain = baseURL?.replace('localhost', 'sunrise-studio.test')
  await enterAs(page, 'hr', '/manager/job-openings')
  await publishJob(page, title)
  const opened = page.context().waitForEvent('page')
  await page.getByRole('button', { name: `Open public link: ${title}` }).click()
  const publicPage = await opened
  await expect(publicPage.getByRole('heading', { name: title })).toBeVisible()
  await publicPage.close()

  const phone = await browser.newPage({ viewport: { width: 360, height: 740 } })
  // One applicant comes in through the studio's own domain and the other through its path on the
  // shared address. Both have to find the same posting.
  await phone.goto(`${ownDomain}/jobs`)
  await apply(phone, title, noor)
  await phone.goto(`${baseURL}/sunrise-studio/jobs`)
  await apply(phone, title, tim)

  await page.getByRole('button', { name: `Applications: ${title}` }).click()
  await page.getByRole('button', { name: 'AI Rank' }).click()
  // A list of patterns demands exactly two matching buttons, in this order.
  await expect(page.getByRole('button', { name: /Score \d+/ })).toHaveText([/^Noor Haddad/, /^Tim Berg/])
  await choose(page, 'Stage of Noor Haddad', 'Offered')
  await expect(page.getByText('Stage: Offered')).toBeVisible()
  await expectSound(page)
  const saved = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Export ranked CSV' }).click()
  // The first line holds the column names and is skipped; the next two follow the ranking.
  // Splitting accepts both kinds of line ending.
  const [, best, other] = (await readFile(await (await saved).path(), 'utf8')).split(/\r?\n/)
  expect(best).toMatch(/Noor Haddad.*Offered/)
  // Tim's stage must not have moved along with Noor's.
  expect(other).toMatch(/Tim Berg.*Applied/)

  await phone.goto(`${ownDomain}/jobs`)
  await signInByLink(phone, noor.email)
  await expect(phone.getByText(title).first()).toBeVisible()
  await expect(phone.getByText('Offered').first()).toBeVisible()
  await phone.close()

  // The applications are shown in a dialog, which is put away before the posting behind it is
  // closed.
  await page.getByRole('button', { name: 'Close dialog' }).click()
  await page.getByRole('button', { name: `Close: ${title}` }).click()
  await expect(page.getByRole('row').filter({ hasText: title })).toContainText('closed')
})
