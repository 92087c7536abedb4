import { screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as hosts from '@/core/hosts/hosts'
import { renderSection } from '@/testing/renderSection'

const linkOf = (title: string) => screen.getByRole('link', { name: `Read more: ${title}` }).getAttribute('href')

test('posts lead to the blog page of the site', async () => {
  await renderSection('blogList', {
    posts: [
      { title: 'Hello, World!', date: '2026-01-09' },
      { slug: 'a b', title: 'Second', date: 'last spring' },
    ],
    siteSlug: 'acme',
  })
  expect(linkOf('Hello, World!')).toBe('/acme?page=blog&post=hello-world')
  expect(linkOf('Second')).toBe('/acme?page=blog&post=a%20b')
  expect(screen.getByText('Jan 9, 2026')).toBeVisible()
  expect(screen.getByText('last spring')).toBeVisible()
})

test('without a setting they stay on the site that is shown; its own domain needs no slug', async () => {
  const { redraw } = await renderSection('blogList', { posts: [{ title: 'Post' }] })
  expect(linkOf('Post')).toBe('/sunrise-studio?page=blog&post=post')
  vi.spyOn(hosts, 'classifyHost').mockReturnValue('custom')
  redraw({ posts: [{ title: 'Next' }] })
  expect(linkOf('Next')).toBe('/?page=blog&post=next')
})
