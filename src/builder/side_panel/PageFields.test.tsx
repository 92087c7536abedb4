/*
 * Checks the text boxes of a page against a real builder, typing as a user would and then reading
 * both the boxes and the draft.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { startHistory } from '../draft/history'
import { readyPage } from '../draft/pageChanges'
import { hostedStartUp } from '../operations/startUps'
import { createBuilder } from '../state/createBuilder'
import { draftOf } from '../state/selectors'
import { BuilderContext } from '../state/useBuilder'
import { PageText } from './PageFields'

test('a blank can be typed into a slug and ends none, and the menu follows a new title', async () => {
  const builder = createBuilder(1, hostedStartUp)
  // The menu title starts out equal to the title, which is the case that the last expectation
  // depends on.
  const page = readyPage({ id: 7, slug: '', title: 'Team', menu_title: 'Team' })
  builder.set({ pages: [page], history: startHistory(page) })
  const { user } = await renderControl(
    <BuilderContext value={builder}>
      <PageText name="slug" label="Slug" />
      <PageText name="title" label="Title" />
    </BuilderContext>,
  )
  await user.type(screen.getByLabelText('Slug'), 'our team ')
  expect(screen.getByLabelText('Slug')).toHaveValue('our team ')
  await user.type(screen.getByLabelText('Title'), 's')
  // Typing in the title took the focus from the slug box, and only now is its closing blank gone.
  // The menu title that matched the old title ends up empty, not left at 'Team'.
  expect(screen.getByLabelText('Slug')).toHaveValue('our team')
  expect(draftOf(builder.get())).toMatchObject({ slug: 'our team', title: 'Teams', menu_title: '' })
})
