/*
 * Drives the inspector panel through its real inputs, on top of a very small builder that holds
 * sections, a selection and a count of changes. Typing, uploads and undo go through the panel's
 * `onChange` into that state, and the tests then read the stored props and what the boxes show.
 * Text may wait before it is stored, so many tests call `flushPendingEdits` before they look at
 * the props. Uploads are answered by hand, which lets a test choose when and in which order they
 * finish.
 */
import { ThemeProvider } from '@mui/material/styles'
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { StrictMode, useSyncExternalStore } from 'react'
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { themesByName } from '@/core/theme/themes'
import { waitingNotices } from '@/core/ui/notify'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { BlockInspectorPanel } from './BlockInspectorPanel'
import { flushPendingEdits, type SectionEditorProps } from './sectionEditor'

// Puts the real `fetch` back after the tests that replace it.
afterEach(() => vi.unstubAllGlobals())

const openCard = { open: true, onToggle: () => undefined }

interface BuilderProps {
  subscribe: (listener: () => void) => () => void
  getState: () => { selected: number }
  editorOf: (index: number) => SectionEditorProps
}

function Builder({ subscribe, getState, editorOf }: BuilderProps) {
  // `getState` must return the same object until something changes, since React compares snapshots
  // by identity and would otherwise render without end.
  const { selected } = useSyncExternalStore(subscribe, getState)
  return (
    <BlockInspectorPanel
      pageStylePanel={null}
      pageStyleCard={openCard}
      inspectorCard={openCard}
      editor={editorOf(selected)}
      onStatus={vi.fn()}
    />
  )
}

/** The least of a builder: a page of sections, one of them selected, and a count of the changes. */
function openInspector(sections: SiteSection[], tab = 'Content') {
  let state = { sections, selected: 0, changes: 0 }
  let redraw = () => {}
  const subscribe = (listener: () => void) => {
    // One listener is enough for one `Builder`. Strict Mode subscribes, unsubscribes and
    // subscribes again; as the last listener simply replaces the former, unsubscribing has nothing
    // to do.
    redraw = listener
    return () => undefined
  }
  function set(changes: Partial<typeof state>) {
    // A new object each time, because a changed one with the same identity would not cause a
    // redraw.
    state = { ...state, ...changes }
    redraw()
  }
  // Made once for each section, so a writer keeps its identity between renders and stays bound to
  // its index. An edit that arrives after the selection has moved still reaches the section it was
  // made in.
  const writers = sections.map((_, index): SectionEditorProps['onChange'] => (change) => {
    // Read when the change arrives and not when the panel was drawn, so that successive edits
    // build on each other.
    const before = state.sections[index] as SiteSection
    const after = change(before)
    // A change that returns the same section is no change: nothing is stored, and the count that
    // tests compare with 0 stays put.
    if (after !== before) set({ sections: state.sections.with(index, after), changes: state.changes + 1 })
  })
  function editorOf(index: number): SectionEditorProps {
    return {
      section: state.sections[index] as SiteSection,
      otherSectionIds: state.sections.toSpliced(index, 1).map(({ id }) => id ?? ''),
      onChange: writers[index] as SectionEditorProps['onChange'],
    }
  }
  render(
    <StrictMode>
      <ThemeProvider theme={themesByName.cool}>
        <Builder subscribe={subscribe} getState={() => state} editorOf={editorOf} />
      </ThemeProvider>
    </StrictMode>,
  )
  fireEvent.click(screen.getByText(tab, { selector: 'button' }))

  return {
    user: userEvent.setup(),
    section: (index = 0) => state.sections[index],
    props: (index = 0) => state.sections[index]?.props,
    changes: () => state.changes,
    // Stands for a change from outside the panel, such as an undo or another selection. It does
    // not raise `changes`, so that count shows only what the panel wrote.
    set: (changes: Partial<typeof state>) => act(() => set(changes)),
  }
}

/**
 * A number can have a slider under the same label as its box; the selector leaves the slider out
 * so that one element matches.
 */
const box = (label: string, scope = document.body) =>
  within(scope).getByLabelText<HTMLInputElement>(label, { selector: 'input:not([type=range]), textarea' })

/** Lets the test answer each upload when it pleases. */
function holdUploads() {
  const waiting: ((answer: Response) => void)[] = []
  vi.stubGlobal('fetch', () => new Promise((resolve) => waiting.push(resolve)))
  return async (body: unknown, status = 200) => {
    // The request may start some time after the file is picked, so there may be nothing to answer
    // yet.
    await waitFor(() => expect(waiting).not.toHaveLength(0))
    // Answers the oldest waiting request first, so answers are given in the order in which the
    // files were sent.
    waiting.shift()?.(Response.json(body, { status }))
  }
}

function pickFile(label: string, size = 10) {
  // An own `size` property hides the real one, so a file can claim 5 MB without holding them.
  const file = Object.defineProperty(new File(['x'], 'a.png', { type: 'image/png' }), 'size', { value: size })
  fireEvent.change(box(`${label} file`), { target: { files: [file] } })
}

test('boxes keep what is typed, store it cleaned and clamped, and write nothing when only visited', async () => {
  const { user, props, changes } = openInspector([{ id: 'a', type: 'mapEmbed', props: { query: '<b>Main</b>  St' } }])
  await user.click(box('Address / query'))
  await user.click(box('Height (px)'))
  // The stored address has tags and a double space that cleaning would remove, yet merely passing
  // through the box must not store the cleaned form.
  expect(changes()).toBe(0)

  await user.clear(box('Height (px)'))
  await user.keyboard('50')
  // 50 lies under the lower limit and is stored as 180, while the box goes on showing 50 so that
  // typing is not disturbed.
  await waitFor(() => expect(props()?.height).toBe(180))
  expect(box('Height (px)')).toHaveValue('50')

  await user.type(box('Address / query'), ' 5 ')
  // Typing into the other box has taken the focus away, and only then does the height show the
  // stored number.
  expect(box('Height (px)')).toHaveValue('180')
  act(flushPendingEdits)
  expect(props()?.query).toBe('Main St 5')
  // The store has the trimmed text, but the box keeps the last space; otherwise the next word
  // would stick to this one.
  expect(box('Address / query')).toHaveValue('Main St 5 ')

  await user.clear(box('Address / query'))
  // `#add` is also a complete hex color. A write in the middle of the word must leave the box
  // alone so that the remaining letters still make `#address`.
  await user.keyboard('#add')
  act(flushPendingEdits)
  await user.keyboard('ress')
  await user.tab()
  expect(props()?.query).toBe('#address')
})

test.each([
  ['mapEmbed', 'embedUrl', 'Embed URL (optional)'],
  ['contact', 'mapEmbedUrl', 'Google Maps Embed URL'],
])('the code of a map is kept in a %s section', (type, name, label) => {
  const { props } = openInspector([{ id: 'a', type, props: {} }])
  const code = '<iframe src="https://maps.test/x" width="600"></iframe>'
  fireEvent.change(box(label), { target: { value: code } })
  // The address box above loses its tags when stored, whereas these fields must keep the whole
  // iframe code as it was pasted.
  act(flushPendingEdits)
  expect(props()?.[name]).toBe(code)
})

test('a waiting text goes to its own section when the selection moves, and an undo replaces it', async () => {
  const sections = ['a', 'b'].map((id) => ({ id, type: 'textFree', props: { text: id } }))
  const { props, set } = openInspector(sections)
  fireEvent.change(box('Text'), { target: { value: 'typed' } })
  set({ selected: 1 })
  // There is no flush here: moving the selection must itself store the waiting text, and in
  // section `a`, not in the newly shown `b`.
  expect([props(0)?.text, props(1)?.text]).toEqual(['typed', 'b'])

  fireEvent.change(box('Text'), { target: { value: 'again ' } })
  act(flushPendingEdits)
  // Puts the first sections back, as an undo does. The box must drop its own text and show the
  // restored one.
  set({ sections })
  expect(box('Text')).toHaveValue('b')
})

test('half a color can be typed into a gradient, and a solid one may be emptied', async () => {
  const background = 'linear-gradient(90deg, #000 0%, #fff 100%)'
  const { user, props } = openInspector([{ id: 'a', type: 'textFree', props: { background } }])
  await user.clear(box('Stop 1'))
  await user.keyboard('rgb(255,')
  // `rgb(255,` is not a color yet, so the box holds it and the stored gradient stays whole.
  expect(props()?.background).toBe(background)
  await user.keyboard('0,0)')
  // Once the color is complete the whole gradient is written anew, which also turns the untouched
  // `#fff` into its rgba form.
  expect(props()?.background).toBe('linear-gradient(90deg, rgba(255, 0, 0, 1) 0%, rgba(255, 255, 255, 1) 100%)')

  await user.click(screen.getByLabelText('Solid color'))
  await user.clear(box('Background (CSS) color'))
  await user.keyboard('#12')
  expect(box('Background (CSS) color')).toHaveValue('#12')
  // A solid color is stored as typed, even unfinished, because there is no gradient around it that
  // could break.
  expect(props()?.background).toBe('#12')
})

test('an upload lands in its own row after the row has moved and another section is selected', async () => {
  const answer = holdUploads()
  // Both sections share this array, one entry being a plain address and the other a record with an
  // `alt`.
  const images = ['https://example.com/1.png', { assetKey: 'old', alt: 'Two' }]
  const { user, props, set } = openInspector([
    { id: 'a', type: 'galleryCarousel', props: { images } },
    { id: 'b', type: 'galleryCarousel', props: { images } },
  ])
  pickFile('Image 1')
  pickFile('Image 2')
  // The second picture moves up to the first place while both uploads are still waiting.
  await user.click(within(screen.getByLabelText('Images 1')).getByText('Remove'))
  set({ selected: 1 })
  // This answer belongs to the removed row and must not land in the row that took its place.
  await answer({ items: [{ url: 'https://example.com/gone.png' }] })
  await answer({ items: [{ url: 'https://example.com/new.png' }] })
  // The new address replaces the old `assetKey`, and the row keeps its `alt`.
  await waitFor(() => expect(props(0)?.images).toEqual([{ url: 'https://example.com/new.png', alt: 'Two' }]))
  expect(props(1)?.images).toBe(images)
})

test('of two pictures the one chosen last stays, also when it was uploaded first', async () => {
  const answers: ((answer: Response) => void)[] = []
  // `unshift` puts the newest request first, so the loop below answers the second pick with
  // `right` and only then the first with `wrong`.
  vi.stubGlobal('fetch', () => new Promise((resolve) => answers.unshift(resolve)))
  const { props } = openInspector([{ id: 'a', type: 'hero', props: { image: '/old.png' } }], 'Style')
  pickFile('Background image')
  pickFile('Background image')
  await waitFor(() => expect(answers).toHaveLength(2))
  for (const name of ['right', 'wrong'])
    answers.shift()?.(Response.json({ items: [{ url: `https://example.com/${name}.png` }] }))
  // Waits until both uploads are done; checking earlier could miss the late answer overwriting the
  // picture.
  await waitFor(() => expect(screen.queryByLabelText('Uploading')).toBeNull())
  expect(props()).toMatchObject({ backgroundUrl: 'https://example.com/right.png' })
})

test('a refused or empty upload says so and leaves the picture', async () => {
  const answer = holdUploads()
  const notices: string[] = []
  // `take` hands over the waiting notices, which are collected here in the order they came. The
  // subscription ends with the test.
  onTestFinished(waitingNotices.subscribe(() => notices.push(...waitingNotices.take().map(({ text }) => text))))
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const { changes } = openInspector([{ id: 'a', type: 'hero', props: { image: '/old.png' } }], 'Style')
  const tooLarge = 'Image is too large. Max size 5MB. Please upload a smaller JPG/PNG/WebP.'
  // One byte over 5 × 1024 × 1024 is refused without a request, while the next file, exactly at
  // the limit, is sent.
  pickFile('Background image', 5_242_881)
  pickFile('Background image', 5_242_880)
  // A successful answer without any item counts as a failed upload.
  await answer({ items: [] })
  await waitFor(() => expect(notices).toHaveLength(2))
  pickFile('Background image')
  // The status 413 gives the same text as the check made before sending.
  await answer({}, 413)
  await waitFor(() => expect(notices).toEqual([tooLarge, 'Image upload failed.', tooLarge]))
  expect(changes()).toBe(0)
})

test('a list stored as JSON text keeps its other entries and unknown keys, and a new form field has a name', async () => {
  // The list is stored as text and holds a plain entry beside a record, whose `type` must survive
  // the edit.
  const fields = JSON.stringify(['email', { name: 'phone', type: 'tel' }])
  const { user, props } = openInspector([{ id: 'a', type: 'contactForm', props: { fields } }])
  await user.type(box('Label (optional)', screen.getByLabelText('Fields 2')), 'Mobile')
  await user.click(screen.getByText('Add item'))
  // After the first edit the list is stored as a real array. The added entry already has a `name`,
  // which it needs in order to be drawn.
  expect(props()?.fields).toEqual(['email', { name: 'phone', type: 'tel', label: 'Mobile' }, { name: 'name' }])
})

test('a letter typed into an answer leaves its paragraphs and links', async () => {
  const answer = '<p>Ask <a href="/contact">us</a>.</p><p>Any time.</p>'
  const { user, props } = openInspector([{ id: 'a', type: 'faq', props: { items: [{ question: 'How?', answer }] } }])
  await user.type(box('Answer'), '!')
  act(flushPendingEdits)
  // The letter ends up after the last closing tag, and the markup before it is stored unchanged.
  expect(props()?.items).toEqual([{ question: 'How?', answer: `${answer}!` }])
})

test('hostile rich text is shown without its scripts, and an outside change is not written back', async () => {
  const body = '<p onclick="x()">Hi <a href="javascript:x()">there</a><img src=x onerror="x()"><script>x()</script></p>'
  const { changes, set } = openInspector([{ id: 'a', type: 'richText', props: { body } }])
  const editor = await screen.findByLabelText('Body (rich text; sanitized on render)', {
    selector: '[contenteditable]',
  })
  // Only the text and its paragraph are left: the handler, the script link, the picture and the
  // script are gone, while the word inside the link stays.
  expect(editor.innerHTML).toBe('<p>Hi there</p>')

  set({ sections: [{ id: 'a', type: 'richText', props: { body: '<ul><li>Undone</li></ul>' } }] })
  expect(editor).toHaveTextContent('Undone')
  // Entering and leaving the editor must not store its own rendering of the text, which would
  // count as an edit the user never made.
  fireEvent.focus(editor)
  fireEvent.blur(editor)
  expect(changes()).toBe(0)
})

test('the raw props follow the form until they are edited, and only their changed members are applied', async () => {
  const { user, props } = openInspector([{ id: 'a', type: 'text', props: { title: 'Old', body: 'Kept' } }], 'Advanced')
  const raw = box('Advanced: raw JSON props')
  await user.type(box('Title'), ' one')
  // While nobody has edited the raw box, it takes over what is typed into the form.
  expect(raw.value).toContain('Old one')

  // Valid JSON, but a list cannot be a section's props, so it is refused like broken text.
  fireEvent.change(raw, { target: { value: '[1]' } })
  await user.click(screen.getByText('Apply'))
  expect(screen.getByText('Invalid JSON')).toBeVisible()

  fireEvent.change(raw, { target: { value: '{ "title": "Old one", "extra": 1 }' } })
  // The form moves on while the raw text still says `Old one`.
  await user.type(box('Title'), '!')
  await user.click(screen.getByText('Apply'))
  // The raw title equals the one its editing began with, so the newer title from the form wins.
  // `extra` is added, and `body` stays although the raw text leaves it out.
  expect(props()).toEqual({ title: 'Old one!', body: 'Kept', extra: 1 })
  expect(screen.queryByText('Invalid JSON')).toBeNull()
})

test('an id that another section has is not stored, but can be typed past', async () => {
  const { user, section } = openInspector(
    [
      { id: 'a', type: 'cta' },
      { id: 'top', type: 'cta' },
    ],
    'Advanced',
  )
  await user.clear(box('Section ID (optional)'))
  // An emptied ID removes the key instead of storing an empty text.
  expect(section()).not.toHaveProperty('id')
  await user.keyboard('top')
  expect(screen.getByText('Another section of this page has this ID.')).toBeVisible()
  // Each letter is stored as it is typed, so `to` is the last ID that was free. The box itself
  // already holds `top`, which is why typing on reaches `top-2`.
  expect(section()?.id).toBe('to')
  await user.keyboard('-2')
  expect(section()?.id).toBe('top-2')
})

test('the Style tab keeps an emptied color until it is left, and edits a shadow by its parts', async () => {
  const style = { backgroundColor: '#fff', cardRadius: 0, cardShadow: '0 8px 24px rgba(0,0,0,0.12)' }
  const { user, props } = openInspector([{ id: 'a', type: 'pageStyle', props: style }], 'Style')
  await user.clear(box('Background color'))
  // Fails if emptying the color rebuilds the box, which would lose the focus in the middle of
  // typing.
  expect(box('Background color')).toHaveFocus()
  await user.click(screen.getByText('Shadow builder'))
  expect(screen.queryByText('Background')).toBeNull()

  await user.clear(box('Y'))
  await user.keyboard('10')
  // The shadow is taken apart and written back in full: 8 becomes 10, the blur of 24 and the color
  // stay, and the spread that was not given appears as 0px.
  expect(props()?.cardShadow).toBe('0px 10px 24px 0px rgba(0, 0, 0, 0.12)')
  expect(box('Card shadow (CSS)')).toBeVisible()
})
