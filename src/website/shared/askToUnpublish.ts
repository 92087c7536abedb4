import { ask } from '@/core/ui/ask'

export const askToUnpublish = () =>
  ask({
    title: 'Take the website offline?',
    text: 'Visitors will not see your site until you publish it again.',
    confirmLabel: 'Unpublish',
    isDangerous: true,
  })
