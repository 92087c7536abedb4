// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { FormTemplateEntry } from '../forms/formTemplate'
import { applicantInvitation } from '../job_applications/applicantInvitation'
import { aiScoreColor, recommendationColor } from '../job_applications/jobApplication'
import { bodyOfDraft, draftOf, draftProblem, withForm } from './jobDraft'

/**
 * The cast hides that only `id` and `status` are filled; a rule that reads another field of the
 * form gets undefined.
 */
const form = (id: number, status: 'active' | 'draft') => ({ id, status }) as FormTemplateEntry

/**
 * An acceptable draft that the cases below alter. It names no country, yet the body test expects
 * 'CA', so `draftOf` has to supply that default.
 */
const sound = draftOf({
  title: ' Barber ',
  description: 'Cuts',
  region: 'ON',
  employment_type: 'contract',
  location_type: 'remote',
  apply_form_id: 1,
})

// Each row gives the changes and the step that must refuse them, where undefined means accepted.
// Equal pay bounds (40 and 40) pass, while 50 to 40 does not; a region is demanded for US but not
// for GB.
test.each([
  [{ pay_min: '40', pay_max: '40' }, undefined],
  [{ country: 'GB', region: '' }, undefined],
  [{ country: 'US', region: '' }, 'basics'],
  [{ description: ' ' }, 'description'],
  [{ pay_min: '50', pay_max: '40' }, 'compensation'],
  [{ pay_min: 'much' }, 'compensation'],
  [{ apply_form_id: '' }, 'apply'],
])('a posting with %j is refused on the step %s', (changes, step) => {
  // Two active forms are on offer, so the row without a chosen form leaves a real choice open.
  expect(draftProblem({ ...sound, ...changes }, [form(1, 'active'), form(2, 'active')])?.step).toBe(step)
})

test('the body leaves out what is empty and carries numbers as numbers', () => {
  // The blank slug must vanish while '0' must stay as 0, so dropping falsy values after conversion
  // would fail here. `toEqual` ignores keys whose value is undefined.
  expect(bodyOfDraft({ ...sound, slug: '  ', pay_min: '0', apply_form_id: '12' })).toEqual({
    title: 'Barber',
    description: 'Cuts',
    country: 'CA',
    region: 'ON',
    employment_type: 'contract',
    work_arrangement: 'remote',
    location_type: 'remote',
    pay_min: 0,
    apply_form_id: 12,
    show_recruiter: false,
  })
})

test('the only form that there is needs no choice, and without any the posting can still be saved', () => {
  const open = { ...sound, apply_form_id: '' }
  // The draft form does not count, so 2 is the only candidate; adding the active form 4 makes two,
  // and nothing is chosen.
  const one = [form(2, 'active'), form(3, 'draft')]
  expect(withForm(open, one).apply_form_id).toBe('2')
  expect(withForm(open, [...one, form(4, 'active')]).apply_form_id).toBe('')
  expect(draftProblem(open, [form(3, 'draft')])).toBeUndefined()
})

test('scores and verdicts have their colors', () => {
  // 84.9 must not be rounded up to 85, and null or an empty score is 'default' and not 'error' as
  // a 0 would be.
  expect([85, 84.9, 69, null, ''].map(aiScoreColor)).toEqual(['success', 'warning', 'error', 'default', 'default'])
  expect(['Strong yes', 'Strong no', 'strong_no', 'Maybe'].map(recommendationColor)).toEqual([
    'success',
    'error',
    'error',
    'warning',
  ])
})

test('an applicant whose form is archived is invited to the latest active one of the profession', () => {
  // Gives form 1 archived, then 2 and 3 active, each with a later `updated_at` than the one
  // before, so 3 is expected.
  const templates = (['archived', 'active', 'active'] as const).map((status, index) => ({
    id: index + 1,
    status,
    profession_key: 'salon',
    created_at: '',
    updated_at: `2026-0${index + 1}-01`,
  }))
  const application = { application_id: 1, email: 'a@b.test', template_id: 1, profession_key: 'salon' }
  expect(applicantInvitation(application, '', templates)).toEqual({
    template_id: 3,
    invite_email: 'a@b.test',
    invite_name: '',
    profession_key: 'salon',
    template_variables: {},
  })
  // Without a profession key, and with 'Barber' as the second argument, none of the 'salon'
  // templates is taken: the call throws and returns no invitation.
  expect(() => applicantInvitation({ ...application, profession_key: null }, 'Barber', templates)).toThrow(
    /No active template/,
  )
})
