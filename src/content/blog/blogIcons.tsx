/*
 * Maps icon names to ready-made elements, so that text modules can refer to an icon by a plain
 * string.
 */
import AutoStories from '@mui/icons-material/AutoStories'
import Insights from '@mui/icons-material/Insights'
import IntegrationInstructions from '@mui/icons-material/IntegrationInstructions'
import Payments from '@mui/icons-material/Payments'
import RequestQuote from '@mui/icons-material/RequestQuote'
import Reviews from '@mui/icons-material/Reviews'
import Web from '@mui/icons-material/Web'

export const blogIcons = {
  blogMark: <AutoStories />,
  website: <Web />,
  tax: <RequestQuote />,
  payroll: <Payments />,
  reviews: <Reviews />,
  analytics: <Insights />,
  integrations: <IntegrationInstructions />,
}

export interface TopicCard {
  title: string
  description: string
  /**
   * A misspelt name fails to compile.
   */
  icon: keyof typeof blogIcons
}

/**
 * Returns new objects and leaves the cards as they were: 'tax' becomes the `RequestQuote` element,
 * while title and description are copied over.
 */
export const withIcons = (cards: readonly TopicCard[]) => cards.map((card) => ({ ...card, icon: blogIcons[card.icon] }))
