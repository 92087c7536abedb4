/*
 * Shows a company's public address with a copy button, shortcuts to parts of the site, and a check
 * whether visitors would see a page there. The address and the shortcuts are built from the slug
 * alone; the check asks the backend when its button is pressed. Without a slug a notice takes the
 * place of all this.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { linkOrigin } from '@/core/hosts/origins'
import { useAction } from '@/core/http/useAction'
import { companyProfileTexts } from '@/core/i18n/resources/en/manager.companyProfile'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { CopyButton } from '@/core/ui/CopyButton'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'

/**
 * The first part is both the key of the button's text and its React key, the second what follows
 * the slug: "editor" for "my-shop" leads to "/my-shop?edit=1".
 */
const LINKS = [
  ['viewer', ''],
  ['editor', '?edit=1'],
  ['services', '?page=services-classic'],
  ['reviews', '/reviews'],
] as const

/** A site without pages answers too, but shows its visitors nothing. */
async function hasPublicPage(slug: string): Promise<boolean> {
  const { data: site } = await websiteBuilderApi.publicBySlug(slug)
  // Either list is enough. A missing site, a missing list and an empty one all count as no page.
  return Boolean(site?.pages?.length || site?.pages_meta?.length)
}

export function PublicSiteLinks({ slug }: { slug: string }) {
  const texts = useTexts(companyProfileTexts).public
  // Has to stand above the early return for an empty slug, since hooks must run in the same order
  // on each render.
  const check = useAction({ mutationFn: () => hasPublicPage(slug) })
  // Encoding keeps a character such as "?" or "/" in a slug from changing where the path leads.
  const path = `/${encodeURIComponent(slug)}`
  const address = `${linkOrigin()}${path}`

  if (!slug)
    return (
      <Section title={texts.title}>
        <Alert severity="info">
          <TaggedText text={texts.noSlug} />
        </Alert>
      </Section>
    )

  // Before the first check the data is undefined, so the warning compares with false; a plain
  // "not" would show it at once. A failed request and a site without pages end in the same
  // warning.
  return (
    <Section title={texts.title}>
      <TextField value={address} slotProps={{ htmlInput: { readOnly: true, dir: 'ltr', 'aria-label': texts.title } }} />
      <Row>
        <CopyButton text={address} label={texts.copy} />
        {LINKS.map(([name, ending]) => (
          <Button key={name} size="small" href={`${path}${ending}`}>
            {texts[name]}
          </Button>
        ))}
        <Button size="small" variant="outlined" disabled={check.isPending} onClick={() => check.run()}>
          {check.isPending ? texts.checking : texts.check}
        </Button>
      </Row>
      {check.data && <Alert severity="success">{texts.success}</Alert>}
      {(check.isError || check.data === false) && <Alert severity="warning">{texts.notFound}</Alert>}
    </Section>
  )
}
