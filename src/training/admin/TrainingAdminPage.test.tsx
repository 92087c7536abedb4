/*
 * Drives the training workspace through the whole app, signed in as a manager, against a test back
 * end. The tests press and type as a user would, then read either the screen or the back end's
 * tables. Writing to those tables directly plays the colleague who changes a record while the page
 * still shows the old one. Requests can also be made to fail, wait or lose their answer, and such
 * a step has to come before the press that sends the request.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

/**
 * The result stays bound to the element found now, so it can still be used after the card's title
 * has changed.
 */
const card = async (title: string) => within(await screen.findByLabelText(title))
const dialog = async () => within(await screen.findByRole('dialog'))

/**
 * The tab strip is pressed only once the summary is there, which shows that the first overview
 * load is over and a tab's content is drawn.
 */
async function openTab(name: string) {
  const app = await renderApp('/manager/training', { as: 'manager' })
  await screen.findByText('Training summary')
  // The selector narrows the match to the tab strip itself, in case something else on the page
  // carries the label "Training".
  const tabs = within(screen.getByLabelText('Training', { selector: '[role=tablist]' }))
  await app.user.click(tabs.getByText(name))
  // The list of options is sought on the whole screen and not inside the dialog, because MUI
  // renders its popups in a portal at the end of the body.
  const choose = async (field: HTMLElement, option: RegExp) => {
    await app.user.click(field)
    await app.user.click(within(screen.getByRole('listbox')).getByText(option))
  }
  return { ...app, tabs, choose }
}

test('a collection is copied once into a new set, whose items then move by one place', async () => {
  const { user, choose } = await openTab('Training Sets')
  await user.click(await screen.findByText('New set'))
  const editor = await dialog()
  // Saving without a name must be refused and leave the same dialog open, since the name is then
  // typed into it.
  await user.click(editor.getByText('Save set'))
  await editor.findByText('A name is required.')
  await user.type(editor.getByLabelText('Set name'), 'Day one')
  await user.click(editor.getByText('Save set'))
  await screen.findByText(/This set has no items yet/)

  await user.click(screen.getByText('Add collection'))
  const copy = await dialog()
  await choose(copy.getByLabelText('Collection'), /New Employee Basics · 3 item/)
  // One of each kind adds up to the 3 items that the option's label promised.
  expect(copy.getByText('1 video · 1 document · 1 quiz')).toBeVisible()
  // The second click of the pair must not copy the collection again.
  await user.dblClick(copy.getByText('Copy collection'))
  // This also proves the single copy: with two copies the label would match twice and the query
  // would fail.
  await user.click(await screen.findByLabelText('Move up Studio safety check'))
  // One step up puts the quiz between the other two items, not at the head of the list.
  await waitFor(() =>
    expect(screen.getByLabelText('Items')).toHaveTextContent(/Welcome.*Studio safety check.*Staff handbook/),
  )
})

test('a blocked document offers no way in, and an upload that outlives its dialog stays with its own asset', async () => {
  const { user, backend } = await openTab('Library')
  const blocked = await card('Supplier safety sheets')
  // The text may sit in an element within the button, so the nearest button is the one to check.
  for (const text of ['Preview', 'Download', 'TXT preview'])
    expect(blocked.getByText(text).closest('button')).toBeDisabled()

  const rota = await card('Holiday rota rules')
  await user.click(rota.getByText('Upload'))
  const first = await dialog()
  const file = new File(['Ask early.'], 'rota.txt', { type: 'text/plain' })
  // The star stands for the asset's id, so the rule holds for whichever asset is uploaded to.
  const route = 'POST /manager/training/assets/*/upload-document'
  // A refused upload must show the server's own words and leave the dialog ready for the same file
  // again.
  backend.failNext(route, 413, { error: 'Too large.' })
  await user.upload(first.getByLabelText('Choose file'), file)
  await first.findByText('Too large.')

  // The second upload is held open while its dialog closes and the one of another asset opens.
  // Only then is it released, so its answer arrives with the wrong dialog in front.
  const release = backend.holdNext(route)
  await user.upload(first.getByLabelText('Choose file'), file)
  await user.click(first.getByLabelText('Close dialog'))
  await user.click(blocked.getByText('Upload'))
  release()
  await rota.findByText('rota.txt')
  // The open dialog must still belong to the other asset, untouched by the upload that has just
  // ended.
  expect((await dialog()).getByText(/document for Supplier safety sheets/)).toBeVisible()
})

test('a department’s sets count as saved even when its rules then fail to load', async () => {
  const { user, backend, choose } = await openTab('Assignments')
  await screen.findByText('Treatment rooms')
  await choose(screen.getAllByLabelText('Department')[0] as HTMLElement, /Front desk/)
  await choose(screen.getByLabelText('Training sets'), /Hygiene refresher/)
  // A set without items cannot be assigned, but it stays in the list with the reason beside it.
  expect(screen.getByText('Retail season · 0 item(s) · add items first')).toHaveAttribute('aria-disabled', 'true')
  // The menu allows several choices and stays open after one, so it has to be closed before the
  // save button can be pressed.
  await user.keyboard('{Escape}')
  const release = backend.holdNext('PUT /manager/training/departments/*/sets')
  await user.click(screen.getByText('Save department assignment'))
  // The save must have reached the back end before the next read is set to fail. Set earlier, the
  // failure could hit a read that came before the save instead of the one that follows it.
  await waitFor(() => expect(backend.seen('PUT /manager/training/departments/*/sets')).toHaveLength(1))
  backend.failNext('GET /manager/training/department-assignments')
  release()
  await screen.findByText('Failed to load department rules.')
  // The new assignments show although the rules could not be read again, so the failed read is not
  // taken for a failed save.
  await screen.findAllByText('Hygiene refresher · Front desk')
  expect(screen.queryByText('Unable to update department training sets.')).toBeNull()
  // The front desk's switched-off rule stays off.
  expect(screen.queryByText('First week at Sunrise · Front desk')).toBeNull()
})

test('a department keeps a set that a colleague renames meanwhile, and gets none for having the same name', async () => {
  const { user, backend, choose } = await openTab('Assignments')
  await screen.findByText('Treatment rooms')
  const [programs, rules] = [backend.store.table('training_programs'), backend.store.table('department_set_rules')]
  const [refresher] = programs.list(({ name }) => name === 'Hygiene refresher')
  const [other] = programs.list(({ name }) => name === 'Retail season')
  // Both sets get the same name after the page has loaded, so the page still offers them under
  // their old ones.
  for (const set of [refresher, other]) programs.update(set?.id ?? 0, { name: 'Hygiene 2027' })
  await choose(screen.getAllByLabelText('Department')[0] as HTMLElement, /Salon/)
  await choose(screen.getByLabelText('Training sets'), /First week at Sunrise/)
  await user.keyboard('{Escape}')
  await user.click(screen.getByText('Save department assignment'))
  // While two sets share the name, the save stops with this message instead of picking one of
  // them.
  await screen.findByText(/Several training sets are called “Hygiene 2027”/)
  programs.update(other?.id ?? 0, { name: 'Hygiene 2028' })
  await user.click(screen.getByText('Save department assignment'))
  // Two active rules are right: the set that the department had, under its new name, and the one
  // just chosen. The set that shared the name for a while would make three.
  await waitFor(() => expect(rules.list((rule) => rule.department_id === 1 && rule.is_active)).toHaveLength(2))
})

test('sharing with one more employee keeps the title that a colleague has given meanwhile', async () => {
  const { user, backend, choose } = await openTab('Learning Resources')
  const shares = backend.store.table('learning_resources')
  // Finds the share that has both employees and departments, since the product is 0 if either list
  // is empty. It is a function so that each call reads the store afresh and sees what the save has
  // changed.
  const share = () =>
    shares.list(({ employee_ids, department_ids }) => employee_ids.length * department_ids.length > 0)[0]
  await user.click((await card('Cleaning checklist')).getByText('Edit'))
  const editor = await dialog()
  await choose(await editor.findByLabelText('Add individual employees'), /Theo Laurent/)
  await user.keyboard('{Escape}')
  // The dialog is already open with the old title, so saving its whole form would undo this
  // change.
  shares.update(share()?.id ?? 0, { title_override: 'Broom rules' })
  await user.click(editor.getByText('Save resource'))
  await waitFor(() => expect(share()?.employee_ids).toContain(7))
  expect(share()?.title_override).toBe('Broom rules')
  // The departments go along unchanged although only the employees were edited.
  expect(backend.seen('PATCH /manager/training/resources/*')[0]?.body).toMatchObject({
    department_ids: share()?.department_ids,
  })
})

test('a large library is on offer as a whole, and archiving keeps the name that a colleague has given meanwhile', async () => {
  const { user, backend } = await openTab('Library')
  const till = await card('Closing the till')
  const assets = backend.store.table('training_assets')
  const [asset] = assets.list(({ title }) => title === 'Closing the till')
  // The id is left out so that the copies do not repeat it. expect.fail never returns, which lets
  // the fields count as defined.
  const { id: _, ...fields } = asset ?? expect.fail('no asset')
  // With the assets already there this makes more than a hundred, so a picker that stopped at the
  // first hundred could miss one.
  for (let number = 1; number <= 100; number++) assets.insert({ ...fields, title: `Lesson ${number}` })
  // The card on screen still holds the old title, and archiving must not write that back.
  assets.update(asset?.id ?? 0, { title: 'Evening routine' })
  await user.click(till.getByText('Archive'))
  await waitFor(() => expect(assets.get(asset?.id)).toMatchObject({ title: 'Evening routine', is_active: false }))

  await user.click(screen.getByText('Training Sets'))
  await user.click(await screen.findByText('Hygiene refresher'))
  await user.click(await screen.findByRole('button', { name: 'Video' }))
  await user.type(await (await dialog()).findByLabelText('Video asset'), 'evening')
  // The archived asset can be found under its new name and is marked as inactive.
  expect(within(screen.getByRole('listbox')).getByText('Evening routine - inactive')).toBeVisible()
})

test('editing an item or a question keeps what a colleague has changed of it meanwhile', async () => {
  const { user, backend } = await openTab('Training Sets')
  // Changes one field of a record and saves it. The wait for the dialog to go matters, as the next
  // step would otherwise find the old one.
  async function retype(opener: string, field: string, text: string, submit: string) {
    await user.click(await screen.findByLabelText(opener))
    const editor = await dialog()
    await user.clear(editor.getByLabelText(field))
    await user.type(editor.getByLabelText(field), text)
    await user.click(editor.getByText(submit))
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  }
  const items = backend.store.table('training_items')
  await user.click(await screen.findByText('First week at Sunrise'))
  await screen.findByLabelText('Edit House rules')
  const rules = items.list(({ title_override }) => title_override === 'House rules')[0]
  // The list has loaded by now, so the page knows only the former text. The save may send the
  // title but must leave this one alone.
  items.update(rules?.id ?? 0, { acknowledgement_text: 'I know the rules of 2027.' })
  await retype('Edit House rules', 'Title override', 'Our rules', 'Save item')
  expect(items.get(rules?.id)).toMatchObject({
    title_override: 'Our rules',
    acknowledgement_text: 'I know the rules of 2027.',
  })

  const questions = backend.store.table('quiz_questions')
  await user.click(screen.getByText('Quizzes'))
  await user.click(await screen.findByText('Studio safety check'))
  await screen.findByLabelText('Edit question 1')
  const [question] = questions.list()
  // The colleague moves the correct mark to option 2 while the page still shows the earlier
  // answers.
  const options = question?.options.map((option) => ({ ...option, is_correct: option.id === 2 })) ?? []
  questions.update(question?.id ?? 0, { options })
  await retype('Edit question 1', 'Question', 'Where do we meet?', 'Save question')
  // Only the wording was edited, so the colleague's answers must survive it.
  expect(questions.get(question?.id)).toMatchObject({ question_text: 'Where do we meet?', options })

  // The answers stand or fall together.
  await user.click(await screen.findByLabelText('Edit question 1'))
  const editor = await dialog()
  await user.type(editor.getByLabelText('Answer option 3'), '!')
  // This time both sides touch the answers: the manager retypes option 3 while the colleague marks
  // it as correct. Merging them one by one could give a set of answers that neither had meant.
  const corrected = options.map((option) => ({ ...option, is_correct: option.id === 3 }))
  questions.update(question?.id ?? 0, { options: corrected })
  await user.click(editor.getByText('Save question'))
  await screen.findByText(/At the front desk \(correct\)/)
  // More than one Cancel may be on screen, and the last belongs to the dialog in front.
  await user.click(screen.getAllByText('Cancel').at(-1) as HTMLElement)
  // The colleague's answers stand in full, and the added exclamation mark has not reached the
  // store.
  expect(questions.get(question?.id)).toMatchObject({ options: corrected })
})

test('a second file waits for the upload that an earlier dialog began', async () => {
  const { user, backend } = await openTab('Library')
  const rota = await card('Holiday rota rules')
  const release = backend.holdNext('POST /manager/training/assets/*/upload-document')
  await user.click(rota.getByText('Upload'))
  await user.upload((await dialog()).getByLabelText('Choose file'), new File(['Old.'], 'draft.txt'))
  await user.click((await dialog()).getByLabelText('Close dialog'))

  await user.click(rota.getByText('Upload'))
  const second = await dialog()
  // The dialog is a new one, yet it knows of the upload that the closed one began, so a slow old
  // file cannot land after the newer one.
  expect(second.getByText('Uploading...')).toBeDisabled()
  release()
  // The file field comes back once the first upload is over, so the wait is part of the check.
  await user.upload(await second.findByLabelText('Choose file'), new File(['New.'], 'final.txt'))
  await rota.findByText('final.txt')
})

test('an item whose file was blocked says so, one is removed after a question, and a copy whose answer was lost is shown', async () => {
  const { user, backend, choose } = await openTab('Training Sets')
  await user.click(await screen.findByText('Hygiene refresher'))
  await screen.findByText('Blocked file')
  await user.click(await screen.findByLabelText('Remove Disinfecting tools'))
  await user.click((await dialog()).getByText('Remove'))
  await screen.findByText('Training set item removed.')

  await user.click(screen.getByText('Add collection'))
  const copy = await dialog()
  await choose(copy.getByLabelText('Collection'), /New Employee Basics/)
  // The copy is carried out but its answer never arrives, so the page has to read the set again to
  // learn of it.
  backend.loseAnswer('POST /manager/training/sets/*/add-collection')
  await user.click(copy.getByText('Copy collection'))
  // A single match also shows that the copy was not sent a second time.
  await screen.findByLabelText('Remove Studio safety check')
  expect(backend.seen('DELETE /manager/training/set-items/*')).toHaveLength(1)
})

test('the share dialog says that its audience failed to load, and keeps what was typed through the retry', async () => {
  const { user, backend } = await openTab('Overview')
  // The failure is set while another tab is open, so it meets the first read of the resources.
  backend.failNext('GET /manager/training/resources')
  await user.click(screen.getByText('Learning Resources'))
  await user.click(screen.getByText('Share resource'))
  const editor = await dialog()
  await user.type(editor.getByLabelText('Title override'), 'Read me')
  // An audience that has not loaded must not look like a company without departments.
  expect(editor.queryByText('No departments found')).toBeNull()
  await user.click(editor.getByText('Try again'))
  await editor.findByLabelText('Share with departments')
  expect(editor.getByLabelText('Title override')).toHaveValue('Read me')
})

test('the overview is read again when its tab opens', async () => {
  const { user, backend, tabs } = await openTab('Progress')
  await screen.findByText('Refresh progress')
  const assignments = backend.store.table('training_assignments')
  // The store changes without any request from the page, so only a new read of the overview can
  // show 0 completed.
  for (const { id } of assignments.list()) assignments.update(id, { progress: {} })
  await user.click(tabs.getByText('Overview'))
  await screen.findByText(/9 assignment\(s\) exist, with 0 completed/)
})
