/*
 * Shows either a launcher button or the chat panel, never both. The conversation is held here and
 * not in the panel, so closing the panel and opening it again keeps the messages, the draft and a
 * question still under way. The company slug picks the colors and the launcher's label.
 */
import ForumOutlined from '@mui/icons-material/ForumOutlined'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import GlobalStyles from '@mui/material/GlobalStyles'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import type { ChatbotConfig } from '../shared/chatbotSettings'
import { ChatPanel } from './ChatPanel'
import { platformChatPalette, tenantChatLook } from './chatLook'
import { useConversation } from './useConversation'

interface Props {
  /** Whose assistant it is; the platform's own without one. */
  companySlug?: string
  config?: ChatbotConfig | null
}

/** The button in the corner of the window, and the conversation behind it. */
export function ChatAssistantWidget({ companySlug = '', config = null }: Props): ReactNode {
  const conversation = useConversation(companySlug, config)
  const [isOpen, setIsOpen] = useState(false)
  const launcher = useRef<HTMLButtonElement>(null)
  // Holds isOpen as the effect last saw it. Both the first render and a closing have isOpen false,
  // but only a closing finds true here. Without it the launcher would take the focus as soon as it
  // is first shown.
  const wasOpen = useRef(false)
  const look = companySlug ? tenantChatLook : platformChatPalette

  useEffect(() => {
    // The launcher is mounted again when the effect runs, so its ref is set. The focus has to be
    // put back because the panel that held it is gone.
    if (wasOpen.current && !isOpen) launcher.current?.focus()
    wasOpen.current = isOpen
  }, [isOpen])

  if (isOpen)
    return (
      <ChatPanel
        companySlug={companySlug}
        config={config}
        look={look}
        conversation={conversation}
        onClose={() => setIsOpen(false)}
      />
    )
  return (
    <Box component="aside" aria-label="Chat assistant" lang="en">
      {/* For whatever else stays at the bottom of the window. */}
      <GlobalStyles styles={{ ':root': { '--assistant-room': '64px' } }} />
      <ButtonBase
        ref={launcher}
        onClick={() => setIsOpen(true)}
        sx={{
          position: 'fixed',
          right: 20,
          bottom: 20,
          zIndex: 1210,
          gap: 1,
          px: 2.25,
          height: 52,
          borderRadius: 999,
          font: 'inherit',
          fontWeight: 600,
          background: look.launcherBg,
          boxShadow: look.launcherShadow,
          color: look.userText,
          '&.Mui-focusVisible': { outline: '3px solid currentColor', outlineOffset: -6 },
        }}
      >
        <ForumOutlined />
        {companySlug ? 'Chat with us' : 'Ask Korvanta'}
      </ButtonBase>
    </Box>
  )
}
