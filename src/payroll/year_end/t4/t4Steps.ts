/*
 * Turns the buttons of the T4 page into steps that run on the shared desk. A step names what to
 * send, and where needed a question to ask before it, the lists to reload and the texts to show.
 * The inner functions do the work of several requests, such as checking a slip before it is
 * issued, and pass results back to the page through onChecked and onEdit. A refusal is thrown as a
 * UserError, so the requests after it are not made.
 */
import { countOf, shortList } from '@/core/format'
import { UserError } from '@/core/http/errorMessage'
import { say } from '../../common/say'
import type { Step } from '../../common/useSteps'
import { changedForm, nameOf, outdatedForm, outdatedInYear } from '../payrollBoxes'
import type { FormDesk } from '../useFormDesk'
import { type FormDecision, formFileName, formLists, listTaxForms } from '../yearEndForms'
import { t4Api } from './t4Api'
import type { SlipCheck, T4Slip } from './t4Slip'

interface Page {
  desk: FormDesk
  year: number
  onChecked: (id: number, check: SlipCheck) => void
  onEdit: (slip: T4Slip) => void
}

const XML_FAILED = { failureText: 'XML export failed.' }

/** What the buttons of the T4 page do. */
export function t4Steps({ desk, year, onChecked, onEdit }: Page) {
  // Records the result together with the boxes of the slip passed in, so the page can drop it once
  // those change. It is recorded before it is returned, so the findings show even when issuing is
  // then refused. The original failure is kept as the cause.
  async function check({ id, json_boxes: boxes }: T4Slip) {
    const result = await t4Api.validate(id).catch((cause) => {
      throw new UserError('Validation failed.', { cause })
    })
    onChecked(id, { result, boxes })
    return result
  }

  // The status is set only after a check that came out valid. A result without the valid flag
  // counts as not valid.
  async function issue(slip: T4Slip) {
    if (!(await check(slip)).valid)
      throw new UserError('Cannot issue T4. Please fix CRA validation errors (SIN / province / BN / caps).')
    await t4Api.setStatus(slip.id, 'issued')
  }

  // Leaves the page's employee filter out, because generating covers the whole year.
  const slipsOfYear = () => listTaxForms('t4', { year, employeeId: null })

  // Works out the question to ask before generating. Null means that there is nothing to ask. With
  // one approved, one issued and one rejected slip, only the approved one is named.
  async function replacedSlips() {
    const kept = (await slipsOfYear()).filter(({ status }) => status !== 'issued' && status !== 'rejected')
    if (!kept.length) return null
    return {
      title: 'Make these slips anew?',
      text: `Slips that are not issued take payroll’s amounts, and lose what was edited in them by hand: ${shortList(kept.map(nameOf))}.`,
      confirmLabel: 'Make them anew',
    }
  }

  /** Issued slips are never made anew, and nothing else would say so. */
  async function generate() {
    await t4Api.generate(year)
    // By now the slips are made, so a failure to list them must not look like a failure to
    // generate; the message just gets shorter.
    const slips = await slipsOfYear().catch(() => null)
    if (!slips) return say(`The slips of ${year} are made.`, 'success')
    const issued = slips.filter(({ status }) => status === 'issued')
    // With 12 slips of which 2 are issued, 10 count as made and the 2 are named as left alone. If
    // all are issued, the message says that there were none to make.
    const others = slips.length - issued.length
    const made = others ? `${countOf(others, 'slip')} of ${year} made.` : `No slips to make for ${year}.`
    const left = issued.length ? ` Issued slips stay as they are: ${shortList(issued.map(nameOf))}.` : ''
    say(made + left, 'success')
  }

  // The viewer opens only once the file has loaded, because the desk sets what is viewed after
  // load resolves. A failed load leaves it as it was.
  const offerXml = (load: () => Promise<Blob>, fileName: string, questionBefore: Step['questionBefore']) =>
    desk.fetchAndView(async () => ({ kind: 'download', title: 'Download CRA XML', file: await load(), fileName }), {
      ...XML_FAILED,
      questionBefore,
    })

  return {
    // Has no success text, since generate() says its own. onGenerated runs only if generating
    // succeeded.
    generate: (onGenerated: () => void) =>
      desk.take({
        send: () => generate().then(onGenerated),
        questionBefore: replacedSlips,
        reloads: formLists('t4'),
        failureText: 'Generation failed.',
      }),
    // Fetches the slip anew, so the dialog starts from the stored boxes and not from those in the
    // table.
    edit: (id: number) =>
      desk.take({ send: () => t4Api.get(id).then(onEdit), failureText: 'Failed to load the slip.' }),
    validate: (slip: T4Slip) => desk.take({ send: () => check(slip), failureText: 'Validation failed.' }),
    setStatus: (slip: T4Slip, status: FormDecision) =>
      desk.take({
        // Issuing takes the way through the check; approving and rejecting set the status
        // directly.
        send: () => (status === 'issued' ? issue(slip) : t4Api.setStatus(slip.id, status)),
        // Hands over the slip as listed along with a fresh copy, so that the two can be compared
        // before the decision.
        questionBefore: async () => changedForm('t4', year, slip, await t4Api.get(slip.id), status),
        reloads: formLists('t4'),
        successText: `Slip ${slip.id} ${status}.`,
        failureText: 'Status update failed.',
      }),
    offerYearXml: () =>
      offerXml(
        () => t4Api.yearXml(year),
        `t4_${year}.xml`,
        () => outdatedInYear('t4', year),
      ),
    offerSlipXml: (slip: T4Slip) =>
      offerXml(
        () => t4Api.slipXml(slip.id),
        `${formFileName('t4', year, slip)}.xml`,
        () => outdatedForm('t4', year, slip),
      ),
    previewSlipXml: (id: number) =>
      desk.fetchAndView(
        async () => ({ kind: 'text', title: 'CRA XML Preview', text: await t4Api.slipXmlText(id) }),
        XML_FAILED,
      ),
  }
}

/**
 * Derived from the function, so a step added above is known to the columns without a second
 * declaration.
 */
export type T4Steps = ReturnType<typeof t4Steps>
