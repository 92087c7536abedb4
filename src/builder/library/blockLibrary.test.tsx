/*
 * Tests the block library from the user's side: offered blocks have an editing schema and share no
 * objects, keys without a sample fall back on the schema, sample pictures exist on disk, and the
 * renderers show the sample content. One helper that walks nested values serves both the identity
 * check and the search for picture paths.
 */
import { existsSync } from 'node:fs'
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { sectionSchemas } from '@/builder_inspector/shared/sectionSchemas'
import { renderPage } from '@/testing/renderSection'
import { blockFactories, libraryBlockKeys, newLibraryBlock } from './blockLibrary'

/**
 * Lists a value and then everything inside it, depth first: { a: [1] } yields the object, the
 * array and 1. It would not end on data that contains itself.
 */
const nested = (value: unknown): unknown[] =>
  value && typeof value === 'object' ? [value, ...Object.values(value).flatMap(nested)] : [value]

test.each(libraryBlockKeys)('%s can be edited, and shares nothing with the next one added', (key) => {
  const [first, second] = [newLibraryBlock(key), newLibraryBlock(key)]
  expect(sectionSchemas).toHaveProperty(first.type)
  // A Set finds objects by identity, so equal content passes while a shared array or record fails.
  // Plain strings and numbers are left out because both blocks rightly hold the same ones.
  const ownRecords = new Set(nested(first).filter((value) => value && typeof value === 'object'))
  expect(nested(second).filter((value) => ownRecords.has(value))).toEqual([])
})

test('a key without a sample starts from its schema, and an unknown one empty', () => {
  expect(newLibraryBlock('pricingTable').props).toMatchObject({ plans: [], titleAlign: 'left', bleedLeft: false })
  expect(newLibraryBlock('pricingTable').props).not.toHaveProperty('gutterX')
  expect(newLibraryBlock('mapEmbed').props).toMatchObject({ provider: 'google', borderRadius: '16px' })
  expect(newLibraryBlock('later')).toEqual({ type: 'later', props: {} })
})

test('every sample picture ships with the application', () => {
  const values = nested(libraryBlockKeys.map(newLibraryBlock))
  const files = values.filter((value) => typeof value === 'string' && value.startsWith('/images/'))
  // Without this, the next check would also pass if no picture path were found at all.
  expect(files).not.toEqual([])
  // The path is relative, so the test must run from the project root. A fragment is cut off first:
  // '/images/a.svg#b' is looked up as 'public/images/a.svg'.
  expect(files.filter((file) => !existsSync(`public${file}`.replace(/#.*/, '')))).toEqual([])
})

test('the renderers read the samples: each shows its words and all of its pictures', async () => {
  const blocks = Object.keys(blockFactories).map(newLibraryBlock)
  const { scope } = await renderPage(blocks)
  const sections = [...scope.querySelectorAll('section')]
  // The loop below pairs blocks with sections by index, which needs equal counts.
  expect(sections).toHaveLength(blocks.length)

  for (const [index, { props }] of blocks.entries()) {
    const { textContent, innerHTML } = sections[index] as HTMLElement
    // A carousel has no title of its own, so its first slide's heading is looked for instead.
    const [firstSlide] = (props.slides ?? []) as { heading: string }[]
    expect(textContent).toContain(props.title ?? props.heading ?? props.text ?? firstSlide?.heading)
    const pictures = nested(props).filter((value) => typeof value === 'string' && value.endsWith('.svg'))
    for (const picture of pictures) expect(innerHTML).toContain(picture)
  }
  // These words lie deeper, in items and plans that the loop does not check. getByText also fails
  // on more than one match, so no second sample may show the same text.
  for (const words of ['45m', 'Use the Book button or call us.', 'Requires Intro', 'Weekend sessions'])
    expect(screen.getByText(words)).toBeInTheDocument()
})
