/*
 * Lays out the open chat as a dialog, with the log between the header and the composer. It keeps
 * only refs and an id of its own; the conversation comes from the parent and is handed on to the
 * log and the composer. The panel also steers the focus, on opening and after a suggestion is
 * chosen, and Escape pressed inside it calls onClose.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { useEffect, useId, useRef } from 'react'
import type { ChatbotConfig } from '../shared/chatbotSettings'
import { ChatActions } from './ChatActions'
import { ChatComposer } from './ChatComposer'
import { ChatMessageList } from './ChatMessageList'
import type { ChatLook } from './chatLook'
import { configText } from './chatMessages'
import { SpeakerBadge } from './SpeakerBadge'
import type { Conversation } from './useConversation'

interface Props {
  /**
   * Empty on the platform's own pages. Title, texts, text color and highlights all depend on
   * whether it is empty.
   */
  companySlug: string
  config: ChatbotConfig | null
  look: ChatLook
  conversation: Conversation
  onClose: () => void
}

/**
 * An empty hint leaves its row out, while the subtitle's row keeps its minimum height even when
 * empty.
 */
const platformTexts = {
  subtitle: '',
  hint: 'Ask about scheduling, payroll, pricing, onboarding, and setup.',
  placeholder: 'Ask about payroll, booking, onboarding...',
}
const tenantTexts = {
  subtitle: 'Booking help, services, and business info',
  hint: '',
  placeholder: 'Ask about services, booking, or policies...',
}

export function ChatPanel({ companySlug, config, look, conversation, onClose }: Props) {
  const titleId = useId()
  const panel = useRef<HTMLElement>(null)
  const composer = useRef<HTMLInputElement>(null)
  const log = useRef<HTMLElement>(null)
  // For a name that is missing, blank or not a string configText gives '', and || then moves on to
  // 'Assistant'. With ?? the empty title would stay, and the dialog would have no name.
  const title = companySlug ? configText(config?.assistant_name) || 'Assistant' : 'Korvanta Assistant'
  const { subtitle, hint, placeholder } = companySlug ? tenantTexts : platformTexts
  // Spreading splits the title by code points, so a name that begins with an emoji beyond the
  // basic plane is not cut in half, as title[0] would do. ' Ava ' was trimmed before and gives
  // 'A'.
  const letter = [...title][0] ?? 'K'

  // Runs on mount, and so at each opening, because the parent unmounts the panel on closing. A
  // fine pointer is taken as the sign of a real keyboard. Otherwise the panel itself gets the
  // focus, which its tabIndex of -1 permits, and Escape is heard from there.
  useEffect(() => {
    // On a phone the keyboard would cover the greeting.
    const hasKeyboard = window.matchMedia('(pointer: fine)').matches
    ;(hasKeyboard ? composer : panel).current?.focus()
  }, [])

  return (
    <Box
      ref={panel}
      role="dialog"
      aria-labelledby={titleId}
      lang="en"
      tabIndex={-1}
      onKeyDown={({ key }) => key === 'Escape' && onClose()}
      sx={{
        position: 'fixed',
        right: 20,
        bottom: 20,
        zIndex: 1220,
        display: 'flex',
        flexDirection: 'column',
        width: { xs: 'calc(100vw - 24px)', sm: 390 },
        maxHeight: { xs: '78dvh', md: '74dvh' },
        overflow: 'hidden',
        borderRadius: 4,
        border: `1px solid ${look.panelBorder}`,
        boxShadow: '0 24px 60px rgba(15,23,42,0.35)',
        outline: 0,
        background: look.panelBg,
        color: companySlug ? '#0f172a' : look.headingText,
      }}
    >
      <Box
        sx={{
          display: 'flex',
          alignItems: 'center',
          gap: 1.5,
          p: 1.5,
          color: look.headingText,
          bgcolor: look.headerBg,
        }}
      >
        <SpeakerBadge letter={letter} size={44} look={look} />
        <Box sx={{ flex: 1, minWidth: 0 }}>
          <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: 1 }}>
            <Box
              component="h2"
              id={titleId}
              sx={{ m: 0, font: 'inherit', fontWeight: 700, color: 'inherit', overflowWrap: 'anywhere' }}
            >
              {title}
            </Box>
            <Box
              component="span"
              sx={{ px: 1, border: '1px solid', borderRadius: 999, fontSize: 12, lineHeight: '20px' }}
            >
              Online
            </Box>
          </Box>
          <Box sx={{ minHeight: 18, fontSize: 13 }}>{subtitle}</Box>
        </Box>
        <IconButton aria-label="Close chat" onClick={onClose} sx={{ color: 'inherit' }}>
          <Close />
        </IconButton>
      </Box>
      {hint && (
        <Box sx={{ px: 2, py: 1, fontSize: 13, color: look.mutedText }}>
          <bdi>{hint}</bdi>
        </Box>
      )}
      <ChatMessageList
        ref={log}
        look={look}
        letter={letter}
        highlights={companySlug ? 0 : 2}
        conversation={conversation}
        onChoose={(question) => {
          // The suggestion is asked directly and does not pass through the composer, so a
          // different text being written there stays.
          conversation.ask(question)
          // The chosen suggestion goes away, and would take the focus with it.
          log.current?.focus()
        }}
      />
      <ChatActions companySlug={companySlug} config={config} look={look} />
      <ChatComposer ref={composer} look={look} placeholder={placeholder} conversation={conversation} />
    </Box>
  )
}
