/*
 * Checks the agreements between the blog's data and its pages: posts against body files, slugs
 * against categories, and dates against what a reader sees. The first tests look at data alone,
 * and the last two render the app at an address.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { blogCategoryOf } from './blogCategories'
import { blogPosts } from './blogPosts'

test('every post has a body, except the one that has a page of its own', () => {
  // Only the paths are read, so no body is imported. Comparing whole sorted lists catches a post
  // without a file and a file without a post.
  const files = Object.keys(import.meta.glob('./posts/*.ts'))
  const expected = blogPosts.filter(({ slug }) => slug !== 'client-journey').map(({ slug }) => `./posts/${slug}.ts`)
  expect(files.sort()).toEqual(expected.sort())
})

// 'Payroll' shows that case matters, and 'constructor' that a name inherited from
// `Object.prototype` is not taken for a category.
test.each([
  ['payroll', 'Payroll operations'],
  ['Payroll', 'Automation'],
  ['constructor', 'Automation'],
])('the category "%s" shows %s', (slug, name) => {
  expect(blogCategoryOf(slug).name).toBe(name)
})

test('a post shows its body, and its calendar date also west of UTC', async () => {
  // '2025-03-01' parses as midnight UTC, which is still 28 February in Los Angeles.
  await renderApp('/blog/fix-scheduling-chaos', { timezone: 'America/Los_Angeles' })
  expect(await screen.findByText('Move in order')).toBeVisible()
  expect(screen.getByText('Mar 1, 2025')).toBeVisible()
})

test('an unknown post gives way to the index, which lists the newest first', async () => {
  await renderApp('/blog/Fix-Scheduling-Chaos')
  const links = (await screen.findAllByText('Read article')).map((link) => link.getAttribute('href'))
  await waitFor(() => expect(window.location.pathname).toBe('/blog'))
  // In the array 'client-journey' stands before the ADP post, so this order appears only after
  // sorting by date.
  expect(links.slice(4, 7)).toEqual([
    '/blog/adp-alternative-canada-us-service-teams',
    '/blog/client-journey',
    '/blog/korvanta-vs-gusto',
  ])
  expect(links.at(-1)).toBe('/blog/fix-scheduling-chaos')
})
