import { ask } from '@/core/ui/ask'

export const askToUnpublish = (site = 'your site') =>
  ask({
    title: 'Take the website offline?',
    text: `Visitors will not see ${site} until you publish it again.`,
    confirmLabel: 'Unpublish',
    isDangerous: true,
  })
