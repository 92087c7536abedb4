/*
 * Checks that FAQ answers open independently of each other and that markup in them is kept while
 * scripts are dropped.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

test('answers open one by one, and run nothing', async () => {
  const { user, section } = await renderSection('faq', {
    items: [
      { question: 'Why &amp; how?', answer: 'Because <b>we</b> can<script>window.pwned = 1</script>' },
      { question: 'When?', answer: 'Soon' },
    ],
  })
  const [why, when] = screen.getAllByRole('button')
  expect(screen.getByText('Soon')).not.toBeVisible()
  await user.click(screen.getByRole('button', { name: 'Why & how?' }))
  await user.click(when as HTMLElement)
  expect(why).toHaveAttribute('aria-expanded', 'true')
  // "we" sits in its own <b>, so the whole answer is read from the parent. The anchors in the
  // pattern make the test fail if the script's source were left behind as text.
  expect(screen.getByText('we').parentElement).toHaveTextContent(/^Because we can$/)
  expect(screen.getByText('Soon')).toBeVisible()
  expect(section.querySelector('script')).toBeNull()
})
