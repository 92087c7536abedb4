/*
 * Checks where the cards of the blog list lead and how their dates read. The links are built from
 * a site's home address and a slug per post, so the tests vary the titles, the site setting and
 * the kind of host.
 */
import { screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as hosts from '@/core/hosts/hosts'
import { renderSection } from '@/testing/renderSection'

/**
 * The link is found by its aria-label, since the visible text "Read more" is the same on every
 * card.
 */
const linkOf = (title: string) => screen.getByRole('link', { name: `Read more: ${title}` }).getAttribute('href')

test('posts lead to the blog page of the site', async () => {
  await renderSection('blogList', {
    posts: [
      { title: 'Hello, World!', date: '2026-01-09' },
      { slug: 'a b', title: 'Second', date: 'last spring' },
      { title: 'Third', date: 'Dec 24' },
      { title: 'Fourth', date: 'Summer 2026' },
    ],
    siteSlug: 'acme',
  })
  expect(linkOf('Hello, World!')).toBe('/acme?page=blog&post=hello-world')
  expect(linkOf('Second')).toBe('/acme?page=blog&post=a%20b')
  // A complete date is written out; the others lack a day or a year and stay as they were typed,
  // with nothing filled in.
  expect(screen.getByText('Jan 9, 2026')).toBeVisible()
  expect(screen.getByText('last spring')).toBeVisible()
  expect(screen.getByText('Dec 24')).toBeVisible()
  expect(screen.getByText('Summer 2026')).toBeVisible()
})

test('each post has an address of its own, whatever its title', async () => {
  const posts = ['Holiday hours', 'Новый сезон', 'Наши мастера', 'Holiday hours', 'Café №1'].map((title) => ({ title }))
  await renderSection('blogList', { posts, siteSlug: 'acme' })
  // The links are relative, so URL needs some base to parse them. searchParams also undoes the
  // percent-encoding, which lets the slugs be compared in readable letters.
  const addresses = screen
    .getAllByRole('link')
    .map((link) => new URL(link.getAttribute('href') ?? '', 'https://x.test'))
  expect(addresses.map(({ searchParams }) => searchParams.get('post'))).toEqual([
    'holiday-hours',
    'новый-сезон',
    'наши-мастера',
    'holiday-hours-2',
    'caf-1',
  ])
})

test('without a setting they stay on the site that is shown; its own domain needs no slug', async () => {
  const { redraw } = await renderSection('blogList', { posts: [{ title: 'Post' }] })
  expect(linkOf('Post')).toBe('/sunrise-studio?page=blog&post=post')
  // On a custom host the home address is "/", so the slug "sunrise-studio" disappears from the
  // link.
  vi.spyOn(hosts, 'classifyHost').mockReturnValue('custom')
  redraw({ posts: [{ title: 'Next' }] })
  expect(linkOf('Next')).toBe('/?page=blog&post=next')
})
