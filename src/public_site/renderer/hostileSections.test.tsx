/*
 * Draws every registered section type with unsuitable content in all its fields at once and
 * inspects the resulting page. One group of tests fills the fields with scripts, markup and styles
 * and searches the document for anything that would run or leak out. The other fills them with
 * values of the wrong kind and looks for errors logged while drawing. Since the types come from
 * sectionRenderers, a new one is covered as soon as it is registered, but a field with a new name
 * has to be added to the lists here.
 */
import { describe, expect, test, vi } from 'vitest'
import { renderPage } from '@/testing/renderSection'
import { sectionRenderers } from './sectionRenderers'

/** Every field that some section reads. A renderer takes what it knows and ignores the rest. */
const texts =
  'address align alt author avatar background backgroundPosition backgroundUrl backgroundVideo badge body brand ' +
  'buttonLink buttonText caption color contentBackground contentColor contentPadding copyBody copyTitle coverImage ' +
  'ctaButtonLink ctaButtonText ctaColor ctaLink ctaSubtitle ctaText ctaTitle date description disclaimer email embedUrl ' +
  'excerpt eyebrow feature gap gridTemplateLg headingColor heading height href icon image imageAlt imageUrl intro label ' +
  'linkedin link linkText mapEmbedUrl mediaAspectRatio meta name notes overlayColor overlayGradient phone photo poster ' +
  'price query question answer quote ribbon role secondaryCtaLink secondaryCtaText sectionBackground shadow sideImage ' +
  'source src statLabel statValue subheading subtitle subtitleColor summary supportingText surface text tileAspectRatio ' +
  'tileBorder title titleAlign titleColor url value video videoUrl website ' +
  'ago assetKey borderRadius cardRadius columnsMd fontSize fontWeight imageShape padding placeholder provider rating ' +
  'sideImageAlt siteSlug slug successMessage type width x y ' +
  'aspectRatio backgroundPositionY badgeBg blur bodyFontSize border borderColor brightness bulletGap chipFontSize ' +
  'columnMinWidth columns contentMaxWidth dataSource gridTemplateMd headingSize heroHeight imageHoverScale ' +
  'imageMaxWidth intervalMs overlay perView posterUrl radius shadowHover tileBorderRadius videoPosition'
const lists =
  'bullets chips features fields images items legend logos metrics perks pillars plans posts reviews slides steps ' +
  'stories tabs testimonials videos'
const records = 'badgeStyle card lightbox tile'

/**
 * Puts the value into each text field, both at the top and in a nested record. Lists get that
 * record and the bare value as entries, so a renderer meets both kinds.
 */
function everywhere(value: unknown) {
  const fields = (names: string, content: unknown) => names.split(' ').map((name) => [name, content] as const)
  const record = Object.fromEntries([...fields(texts, value), ...fields('bullets chips features', [value])])
  return Object.fromEntries([
    ...fields(texts, value),
    ...fields(lists, [record, value]),
    ...fields(records, record),
    ['followSiteTheme', false],
  ])
}

/**
 * The first address hides its scheme behind a no-break space, which trim() removes, and a tab,
 * which browsers drop when they parse an address.
 */
const attacks = {
  'a script as an address': '\u00a0java\tscript:window.pwned=1',
  'a page as an address': 'data:text/html,<script>window.pwned=1</script>',
  'markup that runs scripts':
    '<img src=x onerror="window.pwned=1"><script>window.pwned=1</script><svg onload="window.pwned=1"></svg>' +
    '<iframe srcdoc="<script>parent.pwned=1</script>"></iframe><a href="javascript:window.pwned=1">x</a>',
  'styles for the whole page': 'red;}*{--pwned:1}</style><style>*{--pwned:1}</style>',
}

function runsScripts(element: Element): boolean {
  return [...element.attributes].some(({ name, value }) => {
    const isAddress = ['href', 'src', 'action', 'formaction', 'data', 'poster'].includes(name)
    // Blanks and control characters go first, so that a scheme split by a tab is still recognised.
    const bare = value.replace(/[\s\p{Cc}]/gu, '')
    return name.startsWith('on') || name === 'srcdoc' || (isAddress && /^(javascript|vbscript|data:text)/i.test(bare))
  })
}

describe.each(Object.keys(sectionRenderers))('%s', (type) => {
  test.each(Object.entries(attacks))('shows %s harmlessly', async (_, attack) => {
    const { scope } = await renderPage([{ type: 'footer' }, { type, props: everywhere(attack), sx: { color: attack } }])
    expect(scope.querySelector('script, style, object, embed, form[action], base, meta, link')).toBeNull()
    expect([...scope.querySelectorAll('*')].filter(runsScripts).map((element) => element.outerHTML)).toEqual([])
    expect([...scope.querySelectorAll('iframe')].filter((frame) => !frame.src.startsWith('https://'))).toEqual([])
    // Generated style rules land in the head, so a value that closed its own rule and opened
    // another would show up there.
    expect(document.head.textContent).not.toContain('--pwned')
  })

  // Each row is spread into arguments, so the fourth passes [null]. The last is text that fails to
  // parse as a JSON list.
  test.each([[null], [7], [{}], [[null]], ['[']])('is not broken by settings that all hold %j', async (value) => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => undefined)
    await renderPage([{ type, props: everywhere(value) }])
    // A section that throws may be replaced by nothing without failing the page, so the error has
    // to be looked for in what was logged. Plain text warnings are let through.
    expect(errors.mock.calls.flat().filter((entry) => entry instanceof Error)).toEqual([])
  })
})
