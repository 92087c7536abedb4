/*
 * Joins a help button to the guide it opens and holds the open flag for both. The drawer stays
 * mounted while closed and follows `open`; its onClose is what sets the flag back.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import type { DomainCardProps } from '../useDomainCard'
import { DomainHelpDrawer } from './DomainHelpDrawer'

export function DomainHelpButton({ card }: DomainCardProps) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Button
        size="small"
        title={card.texts.tooltips.help}
        startIcon={<HelpOutlined />}
        onClick={() => setIsOpen(true)}
      >
        {card.texts.buttons.help}
      </Button>
      <DomainHelpDrawer card={card} open={isOpen} onClose={() => setIsOpen(false)} />
    </>
  )
}
