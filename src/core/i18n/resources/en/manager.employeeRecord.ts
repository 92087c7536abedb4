import { section } from '../../section'

/** The parts of an opened employee profile; its form's fields are in `manager.employeeProfiles`. */
export const employeeRecordTexts = section('manager.employeeRecord', {
  what: 'employee profile',
  departmentsFailed: 'Failed to load departments.',
  electionFailed: 'Profile saved, but the 401(k) election could not be saved.',
  notSet: 'Not set',
  snapshot: {
    title: 'Employee Snapshot',
    description: 'Quick summary of employment, scheduling, leave, and public profile status.',
    statuses: { active: 'active', inactive: 'inactive', archived: 'archived' },
    linkOn: 'Public booking link on',
    linkOff: 'Public booking link off',
    oneToCheck: '{{count}} attention item',
    manyToCheck: '{{count}} attention items',
    name: 'Name',
    nameless: 'Selected employee',
    role: 'Public title / role',
    department: 'Department',
    noDepartment: 'Not assigned',
    hireDate: 'Hire date',
    hourlyRate: 'Hourly rate',
    documents: 'Documents',
    stored: '{{count}} stored',
    link: { label: 'Public booking link', yes: 'Available', no: 'Off' },
    image: { label: 'Profile image', yes: 'Image set', no: 'Missing' },
    payDefaults: { label: 'Pay defaults', yes: 'Configured', no: 'Not set' },
    state: '{{label}}: {{state}}',
    more: '+{{count}} more',
    copyLink: 'Copy public booking link',
    openLeaves: 'Open leaves',
    openShifts: 'Open shifts',
    refresh: 'Refresh documents',
  },
  missing: {
    department: 'Missing department',
    hireDate: 'Missing hire date',
    sin: 'Missing SIN',
    insuranceNumber: 'Missing insurance number',
    image: 'Public booking link on, no image',
    documents: 'No signed documents',
  },
  rrsp: {
    rrsp_percent: {
      label: 'RRSP Contribution (%)',
      help: 'Percent of pay contributed to RRSP. 0–100%. Leave blank if no RRSP contribution.',
    },
    rrsp_employer_percent: {
      label: 'Employer RRSP Match (%)',
      help: 'Optional employer RRSP match for reporting. Paid by the company; does not reduce employee net pay. 0–100%. Leave blank if no match.',
    },
  },
  booking: {
    title: 'Public booking link',
    note: 'This toggle controls the employee’s personal “Book with me” link (public meeting page). It does <strong>not</strong> control whether services on your services page can be booked.',
    allow: 'Allow public bookings (shareable link)',
    image: 'Public profile image',
    upload: 'Upload',
    uploading: 'Uploading…',
    remove: 'Remove',
    removeImage: 'Remove image',
    noImage: 'No image set',
    showTips: 'Upload tips',
    hideTips: 'Hide info',
    tips: 'Upload a clear headshot (JPG/PNG/WebP, up to 5MB). This appears on booking pages so clients can recognize the provider.',
    tooLarge: 'Image is too large. Max 5MB. Please choose a smaller JPG/PNG/WebP.',
    refusedAsTooLarge: 'Image is too large. Max 5MB. Please upload a smaller JPG/PNG/WebP.',
    uploadFailed: "We couldn't upload that image. Please try again later or use a smaller file.",
    bio: {
      label: 'Public bio / introduction',
      placeholder: 'Short intro that appears on the meeting page and services.',
    },
    video: {
      label: 'Public booking YouTube link',
      helperText: 'Optional. Shows under Meeting details on the public booking page.',
    },
    off: 'Enable "Allow public bookings" to expose a shareable link.',
    link: 'Public booking link',
    copyLink: 'Copy link',
  },
  documents: {
    title: 'Documents (Zapier / e-sign)',
    description: 'Signed contracts and onboarding files pushed via Zapier attach_document appear here.',
    badge: 'Onboarding',
    what: 'documents',
    loadFailed: 'Unable to load documents for this employee.',
    empty:
      'No documents yet. Use the Zapier action attach_document after your e-sign tool finishes to store signed PDFs on this employee.',
    signed: 'Signed {{date}}',
    open: 'Open document',
    added: 'Added {{time}}',
    deleteOne: 'Delete {{name}}',
    deletion: {
      title: 'Delete this document?',
      text: '{{name}} is deleted from the profile of {{employee}}.',
      failed: 'Delete failed. Please try again.',
    },
    send: 'Send via Zapier',
    sendHint:
      'Triggers onboarding.started for this employee (Zapier can send contracts and start onboarding workflows)',
    sending: 'Sending…',
    sent: 'Onboarding event sent. Your Zapier hook should receive <strong>onboarding.started</strong> for this employee.',
    sendFailed: 'Failed to send onboarding event to Zapier.',
    upload: 'Upload signed doc',
    uploading: 'Uploading…',
    uploaded: 'Document uploaded.',
    uploadFailed: 'Upload failed. Please try again.',
    refresh: 'Refresh',
    refreshing: 'Refreshing...',
    help: 'How to wire this with Zapier and e-sign tools',
    problems: {
      tooMany: 'You have reached the {{count}} document limit for this employee.',
      type: 'File type not allowed. Use PDF, DOC/DOCX, CSV/XLS/XLSX, or PNG/JPG.',
      tooLarge: 'File is too large. Max 2MB.',
    },
    guide: [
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
    ],
  },
  payroll: {
    title: 'Payroll & compliance',
    description: 'Exemptions plus recurring payroll defaults for new pay periods.',
    hover: 'Hover for details',
    exemptions: {
      cpp_exempt: {
        label: 'CPP exempt (Canada)',
        help: 'Employee does not contribute to CPP for this job (e.g., already collecting CPP). CPP will not be withheld or reported.',
      },
      ei_exempt: {
        label: 'EI exempt (Canada)',
        help: 'Employee is exempt from EI. EI will not be withheld or reported for this employee.',
      },
      union_member: {
        label: 'Union member',
        help: 'For reporting and pre-filling union dues. Does not change pay by itself.',
      },
    },
    defaults: {
      title: 'Recurring payroll defaults (per pay period)',
      description:
        'These values auto-fill payroll preview each period. Managers can override per period before finalizing.',
      label: '{{name}} ({{sign}})',
    },
    amounts: {
      default_garnishment: 'Default Garnishment',
      default_union_dues: 'Default Union Dues',
      default_medical_insurance: 'Default Medical Insurance',
      default_dental_insurance: 'Default Dental Insurance',
      default_life_insurance: 'Default Life Insurance',
      default_retirement_amount: 'Default Retirement Contribution',
      default_deduction: 'Default Other Deduction',
      default_parental_insurance: 'Default Parental Insurance',
    },
    election: {
      title: 'Employee 401(k) Settings',
      description:
        '401(k) election for this employee. Blank uses the company default (Payroll → Retirement Plans). Fill only if this employee should differ from the default.',
      noPlan: 'No retirement plan configured for US. Configure at <plans>Payroll → Retirement Plans</plans>.',
      loadFailed: 'Failed to load the 401(k) settings.',
      percent: 'Contribution %',
      flat: 'Contribution flat ($)',
      type: 'Type',
      types: { traditional: 'Traditional', roth: 'Roth' },
      start: 'Effective start date',
      startHint: 'Election applies starting this date.',
      match: 'Employer match %',
      matchHelp: 'Employer 401(k) match percent (reporting only; does not affect net pay). Leave blank if none.',
    },
    guideTitle: 'Manager guide',
    guide: [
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
    ],
  },
})
