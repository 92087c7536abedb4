import { section } from '../../section'

/** What the kit says of files, new tabs and the mobile app. */
export const fileTexts = section('kit.files', {
  uploading: 'Uploading',
  opening: 'Opening…',
  tabBlocked: 'Your browser blocked the new tab. Allow pop-ups for this site and try again.',
  isEmpty: '“{{file}}” is empty.',
  noPicture: '“{{file}}” is no picture that every browser can show. Choose a JPG, PNG or WebP.',
  scan: { ready: 'Ready', blocked: 'Blocked', pending: 'Security check' },
  webOnly: {
    text: 'This screen is not available in the mobile app. Open it in a web browser to continue.',
    payments: 'Use the desktop web for Stripe checkout and for the payment account onboarding.',
    copy: 'Copy web URL',
    copied: 'Copied',
  },
})
