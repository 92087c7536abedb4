/*
 * Shows a form for describing the business and, below it, the texts proposed in return. The main
 * component keeps no state: prompt, request state, result and the function that starts a request
 * all arrive as props. A result goes to `Suggestions`, which shows the hero first, then sections,
 * questions and search texts. Nothing is written into the page from here; sections and questions
 * have buttons that copy them.
 */
import AutoAwesome from '@mui/icons-material/AutoAwesome'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { CopyButton } from '@/core/ui/CopyButton'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { GuideHeading } from './GuideHeading'
import type { CopyAssistant } from './useCopyAssistant'
import type { WebsiteCopy } from './websiteCopyApi'

/** Proposes texts from a description of the business. The manager copies what is useful. */
export function AiWebsiteCopyAssistant({ prompt, setPrompt, copy, isPending, error, generate }: CopyAssistant) {
  const texts = useTexts(builderTexts).assistant
  // The button is off while a request runs and while the prompt is blank, so a click can neither
  // start a second request nor send mere spaces. The suggestions depend on `copy` alone: earlier
  // ones stay in view during a new request for as long as the caller passes them.
  return (
    <>
      <GuideHeading icon={<AutoAwesome color="primary" />}>{texts.title}</GuideHeading>
      <Muted>{texts.description}</Muted>
      <TextField
        multiline
        minRows={3}
        placeholder={texts.example}
        value={prompt}
        onChange={({ target }) => setPrompt(target.value)}
        slotProps={{ htmlInput: { 'aria-label': texts.prompt } }}
      />
      <FailureAlert error={error} fallback={texts.failed} />
      <Row>
        <Button size="small" variant="contained" disabled={isPending || !prompt.trim()} onClick={generate}>
          {isPending ? texts.generating : texts.generate}
        </Button>
        {copy && <Chip size="small" color="success" icon={<AutoAwesome />} label={texts.ready} />}
      </Row>
      {copy && <Suggestions {...copy} />}
    </>
  )
}

/**
 * Returns a fragment, so divider, heading and children become direct children of the surrounding
 * layout and take their spacing from it.
 */
const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Divider />
    <Heading variant="subtitle2">{title}</Heading>
    {children}
  </>
)

/**
 * The texts stand on the left and `children`, here a copy button, on the right. Aligning to the
 * top keeps the button beside the title when the body runs over several lines.
 */
const SuggestionCard = ({ title, body, children }: { title?: string; body?: string; children: ReactNode }) => (
  <Card
    variant="outlined"
    sx={{ display: 'flex', alignItems: 'flex-start', justifyContent: 'space-between', gap: 1, p: 1.5 }}
  >
    <div>
      <Typography sx={{ fontWeight: 700 }}>{title}</Typography>
      <Muted>{body}</Muted>
    </div>
    {children}
  </Card>
)

/**
 * Parts of the answer may be missing, so each is checked before use. Without a hero its card shows
 * just the heading; sections or questions that are no array, or an empty one, leave out their
 * group together with its heading.
 */
function Suggestions({ hero, sections, faq, seo }: WebsiteCopy) {
  const texts = useTexts(builderTexts).assistant
  // The empty defaults also serve the copied text, which would otherwise contain the word
  // "undefined" for a missing field. A section is copied as headline, blank line and body, a
  // question with its answer on the next line. The place is part of a section's React key because
  // two sections may carry the same `key`.
  return (
    <>
      <Card variant="outlined" sx={{ display: 'grid', gap: 0.5, p: 1.5 }}>
        <Heading variant="subtitle2">{texts.hero}</Heading>
        <Typography variant="h6" component="p">
          {hero?.title}
        </Typography>
        <Muted>{hero?.subtitle}</Muted>
        <Row>
          {hero?.primary_cta && (
            <Chip size="small" variant="outlined" label={fill(texts.primaryCta, { text: hero.primary_cta })} />
          )}
          {hero?.secondary_cta && (
            <Chip size="small" variant="outlined" label={fill(texts.secondaryCta, { text: hero.secondary_cta })} />
          )}
        </Row>
      </Card>
      {Array.isArray(sections) && sections.length > 0 && (
        <Group title={texts.sections}>
          {sections.map(({ key, headline = '', body = '' }, place) => (
            <SuggestionCard key={`${key}-${place}`} title={headline} body={body}>
              <CopyButton iconOnly label={fill(texts.copy, { headline })} text={`${headline}\n\n${body}`} />
            </SuggestionCard>
          ))}
        </Group>
      )}
      {Array.isArray(faq) && faq.length > 0 && (
        <Group title={texts.faq}>
          {faq.map(({ q = '', a = '' }, place) => (
            <SuggestionCard key={place} title={q} body={a}>
              <CopyButton variant="text" text={`${q}\n${a}`} />
            </SuggestionCard>
          ))}
        </Group>
      )}
      {seo && (
        <Group title={texts.seo}>
          <Typography variant="body2">{fill(texts.seoTitle, { text: seo.title ?? '' })}</Typography>
          <Typography variant="body2">{fill(texts.seoDescription, { text: seo.meta_description ?? '' })}</Typography>
        </Group>
      )}
    </>
  )
}
