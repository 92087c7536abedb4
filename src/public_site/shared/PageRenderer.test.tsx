/*
 * Draws whole pages from stored records and checks what the page as a whole is responsible for:
 * order, page style, widths, spacing, colours, failures and links. Most tests read the result from
 * the page's scope element, as custom properties, computed styles or section elements. The helper
 * text makes a section whose title appears as a heading, so titles tells which sections were
 * drawn, and in which order.
 */
import { screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderPage } from '@/testing/renderSection'

const text = (title: string, more = {}) => ({ type: 'richText', props: { title, ...more } })
const titles = () => screen.queryAllByRole('heading').map((heading) => heading.textContent)

test('sections stand in their order, and a type that nothing draws leaves no trace', async () => {
  const { scope } = await renderPage([
    text('One'),
    { type: 'text', props: { title: 'Two' } },
    { type: 'constructor' },
    null as never,
    { ...text('Three'), id: 'three' },
  ])
  expect(titles()).toEqual(['One', 'Three'])
  expect(scope.querySelectorAll('section')).toHaveLength(2)
  expect(scope.querySelector('#three')).toHaveTextContent('Three')
})

// The overlay is the first child of the scope, with the opacity worked into its colour: #fff at
// 0.5 becomes rgba(255, 255, 255, 0.5).
test('the first page style dresses the page, a second one is an empty section', async () => {
  const { scope } = await renderPage([
    text('One'),
    { type: 'pageStyle', props: { headingColor: '#123456', overlayColor: '#fff', overlayOpacity: 0.5 } },
    { type: 'pageStyle', props: { headingColor: '#000000' } },
  ])
  expect(scope.style.getPropertyValue('--page-heading-color')).toBe('#123456')
  expect(scope.firstElementChild).toHaveStyle({ background: 'rgba(255, 255, 255, 0.5)' })
  expect([...scope.querySelectorAll('section')].map((section) => section.textContent)).toEqual(['One', ''])
})

test('a page without sections is an empty page', async () => {
  // Stored sections may be missing or of the wrong type, and each case has to end as a page
  // without sections.
  for (const sections of [undefined, null, 'none', []]) {
    const { scope } = await renderPage(sections as never)
    expect(scope).toHaveTextContent('')
    expect(scope.querySelector('section')).toBeNull()
  }
})

test('a section without a width of its own has the width of the page', async () => {
  const { scope } = await renderPage([
    { type: 'pageStyle', props: { contentMaxWidth: 'md' } },
    text('One'),
    text('Two', { maxWidth: 'full' }),
    text('Three', { maxWidth: 'sm' }),
  ])
  // The container inside another container is the one that carries the section's width, as two
  // letters after 'maxWidth' in its class name. 'full' leaves no such class, hence undefined.
  const widths = [...scope.querySelectorAll('section')].map(
    (section) => section.querySelector('.MuiContainer-root .MuiContainer-root')?.className.match(/maxWidth(..)/)?.[1],
  )
  expect(widths).toEqual(['Md', undefined, 'Sm'])
})

test('a record that cannot be drawn costs the page one section, until it is mended', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  // An object without a prototype has no toString, so turning it into text throws while the
  // section is being drawn. The console is silenced because React reports such errors there.
  const broken = text('One', { body: Object.create(null) })
  const { redraw } = await renderPage([broken, text('Two')])
  expect(titles()).toEqual(['Two'])
  redraw([text('One'), text('Two')])
  expect(titles()).toEqual(['One', 'Two'])
})

test('a section has its own room above and below, and the last one that of the page', async () => {
  const { scope } = await renderPage([
    { type: 'pageStyle', props: { pageBottomSpacing: 500 } },
    text('One', { spaceAbove: 7 }),
    { ...text('Two', { spaceAbove: 7, spaceBelow: 3 }), sx: { py: 24 } },
    { ...text('Three', { spaceAbove: 0, spaceBelow: 3 }), sx: { py: 24 } },
  ])
  const room = [...scope.querySelectorAll('section')].map((section) => {
    const { marginTop, paddingTop, paddingBottom, marginBottom } = getComputedStyle(section)
    return [marginTop, paddingTop, paddingBottom, marginBottom].map(Number.parseFloat)
  })
  // Spaces count 8px each: 7 above gives 56 and 3 below gives 24, while py is taken in px. The
  // first section has no margin above, whatever it asks for. The last one gives up its own room
  // below for that of the page, where 500 is cut to 240. NaN stands for a padding that nobody set.
  expect(room).toEqual([
    [0, Number.NaN, Number.NaN, 0],
    [56, 24, 24, 24],
    [0, 24, 240, 0],
  ])
})

test('a section on a ground of its own has texts and cards that can be read there', async () => {
  const on = (bgcolor: string) => ({ ...text(bgcolor), sx: { bgcolor } })
  const { scope } = await renderPage([
    { type: 'pageStyle', props: { backgroundColor: '#ffffff', bodyColor: '#333333', cardBg: '#ffffff' } },
    on('#222222'),
    on('#eeeeee'),
  ])
  const colors = [...scope.querySelectorAll('section')].map((section) =>
    ['--page-heading-color', '--page-body-color', '--page-card-bg'].map((name) =>
      getComputedStyle(section).getPropertyValue(name),
    ),
  )
  // On the dark ground the texts turn white and the card becomes a grey slightly lighter than the
  // ground, 52 against 34 per channel. On the light one the page's own colours stay, and the
  // heading is empty because the page style sets none.
  expect(colors).toEqual([
    ['#ffffff', '#ffffff', 'rgb(52,52,52)'],
    ['', '#333333', '#ffffff'],
  ])
})

test('links inside a text open in the application and keep the embed mode', async () => {
  const body = '<a href="/sunrise-studio/book">Book</a><a href="https://example.test/">Elsewhere</a>'
  // The page is opened with embed=1, which the link itself lacks, so the address afterwards shows
  // that it was carried over.
  const { user } = await renderPage([text('One', { body })], '/sunrise-studio?embed=1')
  await user.click(screen.getByText('Book'))
  expect(screen.getByTestId('address')).toHaveTextContent('/sunrise-studio/book?embed=1')
})
