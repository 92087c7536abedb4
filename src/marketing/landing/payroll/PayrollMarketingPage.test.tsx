/*
 * Checks how the payroll layout treats missing or empty content, by rendering it with a minimal
 * config and reading the headings, links and scripts that come out.
 */
import { render, screen } from '@testing-library/react'
import { MemoryRouter } from 'react-router'
import { expect, test } from 'vitest'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'

const bare: PayrollMarketingConfig = {
  meta: { title: 'Payroll', description: 'About payroll' },
  schema: { '@type': 'SoftwareApplication' },
  hero: { title: 'Top' },
  featuresHeading: 'Features',
  featuresTitle: 'What it does',
  faqTitle: 'Questions',
  cta: { overline: 'Last', title: 'Bottom', body: 'The end' },
}

/**
 * The merge is shallow: an override replaces a whole top-level field of bare. MemoryRouter gives
 * the page's links the router context they need.
 */
const show = (config: Partial<PayrollMarketingConfig>) =>
  render(<PayrollMarketingPage config={{ ...bare, ...config }} />, { wrapper: MemoryRouter })

test('a section without entries is left out with its headings and its structured data', () => {
  const { container } = show({ features: [], faq: [], nextSteps: { title: 'Onward', links: [] } })
  expect(screen.getAllByRole('heading').map((heading) => heading.textContent)).toEqual(['Top', 'Bottom'])
  // The one script comes from the schema in bare. An empty faq must add no record of its own.
  expect(container.querySelectorAll('script')).toHaveLength(1)
  expect(screen.queryByRole('navigation')).toBeNull()
})

test('next steps have headings and a button of their own when the record gives none', () => {
  // This link has no cta, so its button falls back to the name Open.
  show({ nextSteps: { links: [{ label: 'Docs', href: '/docs' }] } })
  expect(screen.getByText('Next steps')).toBeVisible()
  expect(screen.getByText('Explore the rest of payroll')).toBeVisible()
  expect(screen.getByRole('link', { name: 'Open' })).toHaveAttribute('href', '/docs')
})
