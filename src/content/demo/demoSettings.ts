/**
 * Turns the environment variables of the demo into settings that the page can use without further
 * checks. Blank or missing variables become empty strings, an incomplete account becomes
 * undefined, and videos without an address are dropped. The reader takes the environment as a
 * parameter, so tests can pass their own, while the constant at the end applies it once to the
 * build's real one.
 */
export interface DemoAccount {
  email: string
  password: string
  code: string
}

/**
 * `setting` completes a variable name, so `MAIN` is read from `VITE_DEMO_VIDEO_MAIN`, and `file`
 * is the name used below the asset host. The order is kept on the page, where the first entry with
 * an address is shown largest.
 */
const walkthroughs = [
  { heading: 'Watch the 9-minute walkthrough', setting: 'MAIN', file: 'manager-demo.mp4' },
  {
    heading: 'Edit the website step-by-step',
    description: 'A short guide to the visual site builder: change the theme, edit sections and publish.',
    setting: 'WEBSITE',
    file: 'website-builder-demo.mp4',
  },
  {
    heading: 'Clock in/out & approvals',
    description: 'How employees clock in and out, and how managers review, approve or adjust their punches.',
    setting: 'TIME',
    file: 'korvanta-time-tracking.mp4',
  },
  {
    heading: 'Shift management overview',
    description: 'Assign shifts, review coverage and manage the roster in one view.',
    setting: 'SHIFTS',
    file: 'Korvanta.shift.management.mp4',
  },
  {
    heading: 'Payroll in under a minute',
    description: 'Generate a payroll, finalize it and send it to the employee.',
    setting: 'PAYROLL',
    file: 'Korvanta.Payroll.Under1Min.mp4',
  },
  {
    heading: 'Service management + client booking',
    description:
      'Add services, assign them to artists and let clients book, with payment switched off for the demo checkout.',
    setting: 'SERVICES',
    file: 'Korvanta.Service.Management.mp4',
  },
  {
    heading: 'Send invitations in minutes',
    description:
      'Invite clients and candidates with the right template, let them book themselves, and confirm automatically.',
    setting: 'INVITATIONS',
    file: 'invitations.korvanta.mp4',
  },
]

/** An address is empty when neither its own setting nor the asset host is given. The account has no default at all. */
export function readDemoSettings(env: Record<string, string | undefined>) {
  // Trimming makes a variable that holds only blanks count as not set.
  const setting = (name: string) => env[`VITE_DEMO_${name}`]?.trim() ?? ''
  // Paths are joined with a slash of their own, so final slashes are removed here, however many
  // there are.
  const assetOrigin = setting('ASSET_ORIGIN').replace(/\/+$/, '')
  // An empty origin short-circuits to an empty string, so a bare `/assets/...` path is never
  // produced.
  const asset = (name: string, path: string) => setting(name) || (assetOrigin && `${assetOrigin}/assets/${path}`)
  const account: DemoAccount = { email: setting('EMAIL'), password: setting('PASSWORD'), code: setting('CODE') }
  // The account is given whole or not at all: with an e-mail and code but no password it is
  // undefined.
  return {
    account: Object.values(account).every(Boolean) ? account : undefined,
    environmentLabel: setting('ENVIRONMENT') || 'Staging',
    /** Those that have an address. */
    videos: walkthroughs
      .map(({ heading, description, setting: name, file }) => ({
        heading,
        description,
        src: asset(`VIDEO_${name}`, `videos/${file}`),
      }))
      .filter(({ src }) => src),
    appPackage: asset('APK', 'apk/korvanta-staff-latest.apk'),
  }
}

/** Apart from `buildSettings`, which every page loads. */
export const demoSettings = readDemoSettings(import.meta.env)
