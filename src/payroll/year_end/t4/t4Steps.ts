import { UserError } from '@/core/http/errorMessage'
import type { FormDesk } from '../useFormDesk'
import { type FormDecision, formLists } from '../yearEndForms'
import { t4Api } from './t4Api'
import type { T4Slip, T4ValidationResult } from './t4Slip'

interface Page {
  desk: FormDesk
  year: number
  onChecked: (id: number, result: T4ValidationResult) => void
  onEdit: (slip: T4Slip) => void
}

const XML_FAILED = 'XML export failed.'

/** What the buttons of the T4 page do. */
export function t4Steps({ desk, year, onChecked, onEdit }: Page) {
  async function check(id: number) {
    const result = await t4Api.validate(id).catch((cause) => {
      throw new UserError('Validation failed.', { cause })
    })
    onChecked(id, result)
    return result
  }

  async function decide(id: number, status: FormDecision) {
    if (status === 'issued' && !(await check(id)).valid)
      throw new UserError('Cannot issue T4. Please fix CRA validation errors (SIN / province / BN / caps).')
    await t4Api.setStatus(id, status)
  }

  const offerXml = (load: () => Promise<Blob>) =>
    desk.fetchAndView(
      async () => ({ kind: 'download', title: 'Download CRA XML', file: await load(), fileName: `t4_${year}.xml` }),
      XML_FAILED,
    )

  return {
    generate: (onGenerated: () => void) =>
      desk.take({
        send: () => t4Api.generate(year).then(onGenerated),
        reloads: formLists('t4'),
        successText: 'Batch generation started.',
        failureText: 'Generation failed.',
      }),
    edit: (id: number) =>
      desk.take({ send: () => t4Api.get(id).then(onEdit), failureText: 'Failed to load the slip.' }),
    validate: (id: number) => desk.take({ send: () => check(id), failureText: 'Validation failed.' }),
    setStatus: (id: number, status: FormDecision) =>
      desk.take({
        send: () => decide(id, status),
        reloads: formLists('t4'),
        successText: `Slip ${id} ${status}.`,
        failureText: 'Status update failed.',
      }),
    offerYearXml: () => offerXml(() => t4Api.yearXml(year)),
    offerSlipXml: (id: number) => offerXml(() => t4Api.slipXml(id)),
    previewSlipXml: (id: number) =>
      desk.fetchAndView(
        async () => ({ kind: 'text', title: 'CRA XML Preview', text: await t4Api.slipXmlText(id) }),
        XML_FAILED,
      ),
  }
}

export type T4Steps = ReturnType<typeof t4Steps>
