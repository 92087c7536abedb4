/*
 * These tests copy one look to a store of three pages held in memory, and check which pages are
 * sent, what they keep, and what is reported when something fails. The store's methods can be
 * replaced one by one to provoke each failure.
 */
import { expect, test, vi } from 'vitest'
import { applyPageStyleToAllPages, type PageStore } from './copyPageStyle'

const style = { backgroundColor: '#111113' }

/**
 * The list gives outlines without content, so sections and layout can only come from `read`.
 * `update` echoes the page it was sent.
 */
const pageStore = (changed: Partial<PageStore> = {}) => ({
  list: async () => [1, 2, 3].map((id) => ({ id, slug: `page-${id}` })),
  read: async (id: unknown) => ({
    id,
    layout: 'full',
    content: { sections: [{ id: `text-${id}`, type: 'richText' }] },
  }),
  update: vi.fn<PageStore['update']>(async (_id, page) => page),
  ...changed,
})

// The open page is given as the string '2' while the list has the number 2; ids are compared as
// strings, so it is still left out.
test('every page but the open one gets the look, and keeps its sections and layout', async () => {
  const { stored, message } = await applyPageStyleToAllPages(style, '2', pageStore())
  expect(stored).toMatchObject(
    [1, 3].map((id) => ({
      id,
      layout: 'full',
      content: {
        sections: [{ type: 'pageStyle', props: style }, { id: `text-${id}` }],
        meta: { pageStyle: style },
        style,
      },
    })),
  )
  expect(message).toBe('Applied this Page Style to all pages. ✔')
})

// Page 1 is stored and page 2 refused, so two calls prove that page 3 was never sent.
test('the copy stops at the first failure, and tells which pages it had stored', async () => {
  const refusal = { response: { data: { error: 'Page is locked' } } }
  const update = vi.fn<PageStore['update']>(async (id, page) => (id === 2 ? Promise.reject(refusal) : page))
  const outcome = await applyPageStyleToAllPages(style, undefined, pageStore({ update }))
  expect(outcome).toEqual({ stored: [expect.objectContaining({ id: 1 })], error: 'Page is locked' })
  expect(update).toHaveBeenCalledTimes(2)
})

// In the last row `read` gives null, and the list's entry cannot stand in because it has no
// content.
test.each([
  ['there is no look', null, {}, 'Nothing to apply: add or edit a Page Style first.'],
  ['the list is none', style, { list: async () => '<html>' }, 'Failed to apply style to all pages.'],
  ['only the outline of a page is known', style, { read: async () => null }, 'Failed to apply style to all pages.'],
])('nothing is sent when %s', async (_, look, changed, error) => {
  const pages = pageStore(changed)
  expect(await applyPageStyleToAllPages(look, 2, pages)).toEqual({ stored: [], error })
  expect(pages.update).not.toHaveBeenCalled()
})
