/*
 * Runs the API functions against recorded requests and checks what would go over the wire: method,
 * path, company header and body. The table covers single calls; the later tests follow an upload
 * through its steps and a download that has to fail. `recordRequests` supplies the replies, so
 * each test sets it up before making its call.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import { savedFiles } from '@/testing/savedFiles'
import { candidateLoginApi } from '../portal/candidateLoginApi'
import { candidateIntakeApi } from './candidateIntakeApi'
import { downloadQuestionnaireFile } from './downloadQuestionnaireFile'
import { formTemplatesApi } from './formTemplatesApi'
import { uploadQuestionnaireFile } from './uploadQuestionnaireFile'

// With a company stored, a missing header in the table is the doing of the call itself and not of
// an empty storage.
beforeEach(() => {
  localStorage.setItem('token', 'session')
  localStorage.setItem('company_id', '3')
})

// Each row gives the expected request line, the expected company header (null for none) and the
// call. The intake path encodes a slash in the token, whereas the login path keeps it and encodes
// only the question mark.
test.each<[line: string, company: string | null, call: () => Promise<unknown>]>([
  ['GET /api/candidate-forms/intake/a%2Fb', null, () => candidateIntakeApi.get('a/b')],
  ['PATCH /api/candidate-forms/intake/abc', null, () => candidateIntakeApi.save('abc', {})],
  ['POST /api/candidate-forms/intake/abc/submit', null, () => candidateIntakeApi.submit('abc', {})],
  ['POST /api/candidate-forms/intake/abc/book-slot', null, () => candidateIntakeApi.bookSlot('abc', new FormData())],
  [
    'GET /api/candidate-forms/submissions?status=new',
    '3',
    () => candidateIntakeApi.listSubmissions({ status: 'new', profession: '' }),
  ],
  [
    'GET /api/form-templates?include_archived=true',
    '3',
    () => formTemplatesApi.list({ status: '', includeArchived: true }),
  ],
  ['GET /api/public/candidate-login/a/b%3Fc', null, () => candidateLoginApi.exchangeToken('a/b?c')],
])('%s', async (line, company, call) => {
  const requests = recordRequests(() => ({ status: 200, data: {} }))
  await call()
  expect(requests.map((request) => [request.line, request.headers.get('X-Company-Id')])).toEqual([[line, company]])
})

// The login path lets slashes through, so its token is tried with parent steps between them as
// well.
test('a token that leads to another path is refused before anything is sent', async () => {
  const requests = recordRequests()
  await expect(candidateIntakeApi.get('..')).rejects.toThrow()
  await expect(candidateLoginApi.exchangeToken('../../admin')).rejects.toThrow()
  expect(requests).toEqual([])
})

/**
 * The file is made without a type, so the "application/pdf" expected below has to come from its
 * name.
 */
const upload = { submissionId: 1, fieldKey: 'questionnaire_1', file: new File(['x'], 'a.pdf') }

test('for staff, a local upload carries the target’s fields and the session, and needs no completion', async () => {
  // The null field must be left out of the form: only `key` is sent ahead of `file` and `file_id`.
  const target = { provider: 'disk', fields: { key: 'k', unset: null } }
  // Both requests get this same reply; the second one is the transfer to the local address.
  const requests = recordRequests(() => ({ status: 200, data: { file: { id: 5 }, upload: target } }))
  await uploadQuestionnaireFile(upload)
  const [reservation, transfer] = requests
  expect(requests.map(({ line }) => line)).toEqual([
    'POST /api/questionnaires/uploads',
    'POST /api/questionnaires/uploads/local',
  ])
  expect(reservation?.body).toMatchObject({ filename: 'a.pdf', content_type: 'application/pdf', size: 1 })
  expect(transfer && [...(transfer.body as FormData).keys()]).toEqual(['key', 'file', 'file_id'])
  expect(transfer?.headers.get('X-Company-Id')).toBe('3')
})

// With no `upload` in the reply there is nothing to transfer, and the reserved file is returned at
// once.
test('a reservation without a target is the whole upload', async () => {
  const requests = recordRequests(() => ({ status: 200, data: { file: { id: 5 } } }))
  expect(await uploadQuestionnaireFile(upload)).toEqual({ id: 5 })
  expect(requests).toHaveLength(1)
})

// The first answer has no address at all, the second has one that `isSafeLink` must turn down.
test.each([{}, { download: { url: 'javascript:alert(1)' } }])(
  'the answer %j is neither saved nor opened',
  async (data) => {
    const tab = { close: vi.fn(), document: {} }
    vi.spyOn(window, 'open').mockReturnValue(tab as never)
    recordRequests(() => ({ status: 200, data }))
    await expect(downloadQuestionnaireFile({}, { id: 5 })).rejects.toThrow(
      'Unable to download the file. Please try again.',
    )
    expect(savedFiles()).toEqual([])
    // The tab was opened before the request, so a failure has to close it again.
    expect(tab.close).toHaveBeenCalled()
  },
)
