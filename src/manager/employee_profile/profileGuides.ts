/*
 * Holds the wording of two help guides as plain data, one for getting signed contracts onto a
 * profile and one for retirement settings. A section has a title and then either text, as one
 * string or several, or a list of points. Some strings carry code or strong tags, so whatever
 * displays them has to understand that markup. The wording is fixed English and does not come from
 * the text resources.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * The titles number the steps from 0 to 5, and the last one refers back to "the key of step 0", so
 * renumbering means changing that text as well. The employee_id ties the steps together: step 3
 * sends it out, and step 5 has to send it back for the PDF to reach the same employee.
 */
export const signingGuide: GuideSection[] = [
  {
    title: 'Quick guide: send contracts via Zapier + e-sign (DocuSign/SignWell/Zoho Sign)',
    text: 'This card keeps signed PDFs on the employee’s profile once your e-signature tool has finished. Employees do not upload them themselves.',
  },
  {
    title: 'Step 0 — Create (or copy) your Korvanta Zapier API key',
    text: 'Make it in the Zapier tab, under Zapier API keys. It is only used for calls from Zapier into Korvanta.',
  },
  {
    title: 'Step 1 — Create a Zapier trigger (Korvanta → Zapier)',
    text: 'Start a Zap with the catch-hook trigger of Zapier’s webhooks, and copy its hook URL.',
  },
  {
    title: 'Step 2 — Register the hook in Korvanta',
    text: 'In the Zapier tab, under Event hooks, paste the URL, choose <code>onboarding.started</code> and save.',
  },
  {
    title: 'Step 3 — Trigger it for the right employee',
    text: 'Press "Send via Zapier" on this profile. It sends the employee’s name, email and <code>employee_id</code>.',
  },
  {
    title: 'Step 4 — Send the contract from Zapier',
    text: 'Add your e-signature app’s action, and send the template to the name and email of the payload.',
  },
  {
    title: 'Step 5 — When signed, attach the PDF back to this employee',
    text: [
      'A second Zap, triggered by the completed document, calls <code>attach_document</code> with the key of step 0 and sends <code>employee_id</code>, <code>file_url</code>, <code>name</code> and <code>signed_at</code>.',
      'Tip: the <code>employee_id</code> of the first payload is what makes the PDF land on the right profile.',
    ],
  },
]

/**
 * The rule for each country is told three times, in the short version, in its own section and in
 * the comparison, so a change to one has to be made in all of them. The sections on the United
 * States match useElection, which the profile editor enables only for a manager and a country of
 * "us" or "usa"; an amount left blank is held there as null.
 */
export const retirementGuide: GuideSection[] = [
  {
    title: 'TL;DR (When should I use this?)',
    points: [
      'U.S. 401(k): leave blank unless this employee should differ from the company default.',
      'Canada RRSP: fill only if the employee takes part.',
    ],
  },
  {
    title: 'Employee Retirement Settings – Manager Guide',
    text: 'These are managed by you, not by the employee. The fields depend on the employee’s country.',
  },
  {
    title: '🇺🇸 United States — 401(k)',
    text: '<strong>Do I need to fill this?</strong> Not usually. The election is an optional override of the company default; blank means that the default applies. Change it for everyone under Payroll → Retirement Plans.',
  },
  {
    title: 'Field explanations (US)',
    points: [
      'The contribution percent is withheld from gross pay. The employer match is for reporting only.',
      'Contributions are capped at the IRS annual limit: the payroll preview warns, and they resume next year.',
      'The W-2 follows by itself: Box 1 is reduced, Boxes 3 and 5 are unchanged, Box 12 code D holds the total deferral.',
    ],
  },
  {
    title: '🇨🇦 Canada — RRSP',
    text: '<strong>Do I need to fill this?</strong> Only if the employee contributes. There is no company-wide RRSP default, and no fallback.',
  },
  {
    title: 'Field explanations (Canada)',
    points: [
      'The contribution is a percent of pay; the employer match is paid by the company.',
      'RRSP room is per employee, and no company-wide cap is enforced. Enterprise retirement plans apply to the U.S. 401(k) only.',
    ],
  },
  {
    title: 'Quick comparison',
    points: [
      'United States: a company default, with optional overrides.',
      'Canada: set for each employee, or not at all.',
    ],
  },
]
