/*
 * Draws the subject and body fields of the invitation beside a live preview. The text itself lives
 * in the composer that comes in as a prop: typing and the variable buttons both call editEmail
 * with a patch of one part, and the email and its preview come back through that prop. The only
 * state kept here is which of the two fields had the focus last, which decides where a variable
 * button writes.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, useRef } from 'react'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { InvitationEmail } from './emailText'
import { insertableVariables } from './invitationVariables'
import type { Composer } from './useInvitationComposer'

const previewSx = { p: 2, borderRadius: 1, bgcolor: 'action.hover', typography: 'body2', overflowWrap: 'anywhere' }

export function EmailEditor({ composer: { profession, email, editEmail, preview } }: { composer: Composer }) {
  // A ref will do, since a change of focus needs no new render. It starts at the body, so a
  // variable clicked before either field was focused goes there.
  const lastFocused = useRef<keyof InvitationEmail>('body')
  // Adds to the end of the text, not at the cursor: when the subject "Tea, " had the focus last,
  // inserting candidate_name gives "Tea, {candidate_name}".
  const insert = (name: string) => editEmail({ [lastFocused.current]: `${email[lastFocused.current]}{${name}}` })
  const input = (part: keyof InvitationEmail) => ({
    value: email[part],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => editEmail({ [part]: target.value }),
    onFocus() {
      // Remembered on focus, because a click on a variable button can take the focus away from the
      // field before insert runs.
      lastFocused.current = part
    },
  })
  return (
    <Section
      title="Email invitation message"
      description="This is the email the candidate will receive. The booking/profile link is inserted automatically."
    >
      <Row role="group" aria-label="Insert variable">
        <Muted>Insert variable</Muted>
        {insertableVariables(profession).map(({ name, label }) => (
          <Button key={name} size="small" variant="outlined" onClick={() => insert(name)}>
            {label}
          </Button>
        ))}
      </Row>
      <AutoGrid min={380}>
        <Stack spacing={2}>
          <TextField label="Subject" {...input('subject')} />
          <TextField label="Email body" multiline minRows={8} {...input('body')} />
        </Stack>
        <Box component="section" aria-label="Email preview" sx={previewSx}>
          <Heading variant="subtitle2" gutterBottom>
            Email preview
          </Heading>
          <div>
            <strong>To:</strong> {preview.to}
          </div>
          <div>
            <strong>Subject:</strong> {preview.subject}
          </div>
          <Box sx={{ mt: 1.5, pt: 1.5, borderTop: 1, borderColor: 'divider', whiteSpace: 'pre-wrap' }}>
            {preview.body}
          </Box>
        </Box>
      </AutoGrid>
    </Section>
  )
}
