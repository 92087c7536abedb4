import AutoAwesome from '@mui/icons-material/AutoAwesome'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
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
  return (
    <>
      <GuideHeading icon={<AutoAwesome color="primary" />}>AI Website Assistant</GuideHeading>
      <Muted>
        Describe your business and instantly draft hero copy, sections, FAQ, and SEO ideas. Paste the suggestions into
        the editor or tweak them manually.
      </Muted>
      <TextField
        multiline
        minRows={3}
        placeholder="A hair salon in Toronto with four chairs. Clients book online."
        value={prompt}
        onChange={({ target }) => setPrompt(target.value)}
        slotProps={{ htmlInput: { 'aria-label': 'Describe your business' } }}
      />
      <FailureAlert error={error} fallback="Unable to generate copy right now." />
      <Row>
        <Button size="small" variant="contained" disabled={isPending || !prompt.trim()} onClick={generate}>
          {isPending ? 'Generating...' : 'Generate copy'}
        </Button>
        {copy && <Chip size="small" color="success" icon={<AutoAwesome />} label="Draft ready" />}
      </Row>
      {copy && <Suggestions {...copy} />}
    </>
  )
}

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Divider />
    <Heading variant="subtitle2">{title}</Heading>
    {children}
  </>
)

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

function Suggestions({ hero, sections, faq, seo }: WebsiteCopy) {
  return (
    <>
      <Card variant="outlined" sx={{ display: 'grid', gap: 0.5, p: 1.5 }}>
        <Heading variant="subtitle2">Hero</Heading>
        <Typography variant="h6" component="p">
          {hero?.title}
        </Typography>
        <Muted>{hero?.subtitle}</Muted>
        <Row>
          {hero?.primary_cta && <Chip size="small" variant="outlined" label={`Primary CTA: ${hero.primary_cta}`} />}
          {hero?.secondary_cta && (
            <Chip size="small" variant="outlined" label={`Secondary CTA: ${hero.secondary_cta}`} />
          )}
        </Row>
      </Card>
      {Array.isArray(sections) && sections.length > 0 && (
        <Group title="Sections">
          {sections.map(({ key, headline = '', body = '' }, place) => (
            <SuggestionCard key={`${key}-${place}`} title={headline} body={body}>
              <CopyButton iconOnly label={`Copy ${headline}`} text={`${headline}\n\n${body}`} />
            </SuggestionCard>
          ))}
        </Group>
      )}
      {Array.isArray(faq) && faq.length > 0 && (
        <Group title="FAQ Ideas">
          {faq.map(({ q = '', a = '' }, place) => (
            <SuggestionCard key={place} title={q} body={a}>
              <CopyButton variant="text" text={`${q}\n${a}`} />
            </SuggestionCard>
          ))}
        </Group>
      )}
      {seo && (
        <Group title="SEO Suggestions">
          <Typography variant="body2">Title: {seo.title}</Typography>
          <Typography variant="body2">Meta: {seo.meta_description}</Typography>
        </Group>
      )}
    </>
  )
}
