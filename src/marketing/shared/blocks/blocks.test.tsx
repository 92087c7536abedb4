/*
 * Renders the marketing blocks into a test DOM and checks the result through roles, texts and
 * attributes. The blocks go through show, which supplies a router, and the cleanup after each test
 * undoes the stubs that the Reveal test puts on browser globals.
 */
import { act, render, screen } from '@testing-library/react'
import type { ReactNode } from 'react'
import { MemoryRouter } from 'react-router'
import { afterEach, expect, test, vi } from 'vitest'
import { ClosingCtaBand } from './ClosingCtaBand'
import { CtaButton } from './CtaButton'
import { GradientCardSection } from './GradientCardSection'
import { MarketingHero } from './MarketingHero'
import { Reveal } from './Reveal'

/**
 * An in-app call to action renders a router Link, which throws outside a router.
 */
const show = (block: ReactNode) => render(block, { wrapper: MemoryRouter })

// The Reveal test replaces a method on Element.prototype and the global IntersectionObserver; left
// in place, both would leak into later tests.
afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

// The first row gives both addresses, and the path in `to` wins. A null stands for an attribute
// that must be absent, as on the fragment, mail and phone links that stay in the tab.
test.each([
  [{ to: '/docs', href: 'https://example.com' }, '/docs', null, null],
  [{ href: 'https://example.com' }, 'https://example.com', '_blank', 'noreferrer'],
  [{ href: '/sitemap.xml', target: '_self' }, '/sitemap.xml', '_self', 'noreferrer'],
  [{ href: '#search' }, '#search', null, null],
  [{ href: 'mailto:hello@korvanta.test' }, 'mailto:hello@korvanta.test', null, null],
  [{ href: 'tel:+16045550100' }, 'tel:+16045550100', null, null],
])('the call to action %j leads to %s', (cta, ...expected) => {
  show(<CtaButton cta={{ label: 'Go', ...cta }} />)
  const link = screen.getByRole('link', { name: 'Go' })
  expect(['href', 'target', 'rel'].map((name) => link.getAttribute(name))).toEqual(expected)
})

test('a hero splits its title into lines, names a bare picture and draws no button without a label', () => {
  // The blank line in 'One\n\nTwo' must not yield an empty line, so two entries make three lines.
  show(<MarketingHero title={['One\n\nTwo', 'Three']} media="/a.svg" primaryCTA={{ to: '/register' }} />)
  const lines = [...screen.getByRole('heading', { level: 1 }).children]
  expect(lines.map((line) => line.textContent?.trim())).toEqual(['One', 'Two', 'Three'])
  expect(screen.getByAltText('Korvanta feature preview')).toHaveAttribute('src', '/a.svg')
  expect(screen.queryByRole('link')).toBeNull()
})

test('each field of a closing button takes its default on its own', () => {
  show(<ClosingCtaBand primaryCTA={{ label: 'Begin' }} secondaryCTA={{ to: '/demo' }} />)
  expect(screen.getByRole('link', { name: 'Begin' })).toHaveAttribute('href', '/register')
  expect(screen.getByRole('link', { name: 'Talk to Sales' })).toHaveAttribute('href', '/demo')
})

test('a band without cards is left out with its heading', () => {
  expect(show(<GradientCardSection title="Why" cards={[]} />).container).toBeEmptyDOMElement()
})

test('what is in view is never hidden; what lies below waits until it is scrolled to', () => {
  // Collects the callback of each observer, so that the test can play the browser and report an
  // intersection itself.
  const observers: ((entries: object[]) => void)[] = []
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(notify: (entries: object[]) => void) {
        observers.push(notify)
      }
      observe() {}
      disconnect() {}
    },
  )
  show(<Reveal>In view</Reveal>)
  expect(screen.getByText('In view')).not.toHaveAttribute('data-reveal')

  // A top of 5000 lies below the test window, so this Reveal hides its content and observes it.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue({ top: 5000 } as DOMRect)
  show(<Reveal>Below</Reveal>)
  // Index 0 is the second Reveal's observer: the first one returned from its effect before
  // creating any.
  act(() => observers[0]?.([{ isIntersecting: false }]))
  expect(screen.getByText('Below')).toHaveAttribute('data-reveal', 'waiting')
  act(() => observers[0]?.([{ isIntersecting: true }]))
  expect(screen.getByText('Below')).toHaveAttribute('data-reveal', 'shown')
})
