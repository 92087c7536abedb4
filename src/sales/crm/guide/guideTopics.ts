/*
 * Holds the wording of the help drawer as plain data, one list for each of its two tabs. A topic
 * has a title and then a text, points, steps or a mix of them; steps are for things done in order,
 * points for things that stand side by side. The strings carry inline tags for bold and code, so a
 * literal angle bracket or ampersand in them needs care. Nothing here is computed from the
 * program: labels, column names and outcome codes are typed out by hand, and a change to any of
 * them elsewhere has to be repeated here.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * Several topics repeat what other modules define and must be kept in step with them. "Finding
 * leads" names the searched fields and the first six selects of the filter panel, but leaves out
 * the two for sorting. "Importing a CSV file" lists the lead columns and, split over two points,
 * the keys of the alias map: company and business_name stand beside the required column, while
 * contact, name, phone_number and domain come last. A new alias or column therefore needs a word
 * here too. "Bulk actions" describes ticking single leads; the table's select-all replaces the
 * selection instead.
 */
export const CRM_GUIDE: GuideSection[] = [
  {
    title: 'Two ways of calling',
    points: [
      '<strong>Legacy direct-call mode:</strong> reps see full phone numbers and dial outside the system.',
      '<strong>Protected Twilio mode:</strong> reps see masked numbers and can call only the lead that is locked to them, from the browser or by a bridge call to their own phone.',
      'Admins see every number in both modes.',
    ],
  },
  {
    title: 'Turning on protected calling',
    steps: [
      'In Calling Workflow, press Refresh status and check that the browser softphone is ready.',
      'Set Call mode to Protected Twilio mode.',
      'Keep the browser softphone as the flow. Choose the bridge only as a fallback; it needs a phone number on every rep.',
      'Press Save workflow. Reps get the new mode the next time their queue loads.',
    ],
  },
  {
    title: 'What a rep sees',
    text: [
      'In legacy mode Maple Leaf Spa shows <code>+14165550140</code>. The rep dials it and submits the outcome.',
      'In protected mode the same lead shows only the last digits. The rep presses Call via Twilio, and the full number never reaches the browser.',
    ],
  },
  {
    title: 'Finding leads',
    text: 'The search matches company, contact, email, phone and website. The list can also be narrowed by:',
    points: ['Status', 'Assigned rep', 'Source', 'Flags', 'Outcome', 'Callback'],
  },
  {
    title: 'Admin overrides',
    points: [
      '<strong>Reassign</strong> gives a lead to another rep; <strong>take back</strong> returns it to the admin pool.',
      '<strong>Force unlock</strong> frees a lead that a rep holds and keeps its assignment.',
      '<strong>Suppress</strong> and <strong>Mark duplicate</strong> take a lead out of the queues; <strong>Restore</strong> brings it back.',
      '<strong>Convert</strong> links it to a company or a deal. <strong>Delete</strong> is final, and is refused for converted, subscribed and deal-linked leads.',
    ],
  },
  {
    title: 'Bulk actions',
    text: 'Tick leads to assign, unassign, suppress or delete them together. The selection stays while you page and filter. When some leads of a bulk unassign or suppress fail, only those stay selected.',
  },
  {
    title: 'Importing a CSV file',
    points: [
      'Required: <code>company_name</code>, also written <code>company</code> or <code>business_name</code>.',
      'Optional: <code>contact_name</code>, <code>phone</code>, <code>email</code>, <code>website</code>, <code>industry</code>, <code>city</code>, <code>country</code>, <code>source</code>, <code>priority</code>.',
      'Also understood: <code>contact</code>, <code>name</code>, <code>phone_number</code>, <code>domain</code>.',
    ],
  },
  {
    title: 'Locks and queue safety',
    text: 'A rep works one lead at a time, and moves on only by submitting an outcome or skipping. The daily attempt limit, the retry cooldown and the company throttle keep a prospect from being called too often.',
  },
  {
    title: 'Reps in protected mode',
    points: [
      'They can call their current lead, record its outcome, book a callback and link a deal.',
      'They cannot see or copy the full number, browse other leads, or call a lead that is not locked to them.',
    ],
  },
  {
    title: 'Troubleshooting',
    points: [
      '<strong>A rep gets no lead:</strong> check that active leads are assigned to them and that they are below the soft cap.',
      '<strong>The call button is disabled:</strong> look at the lead’s flags and phone number, then at the Twilio status.',
      '<strong>A lead is stuck with a rep:</strong> use Force unlock on its Assignment tab.',
      '<strong>A rep is missing from the lists:</strong> open this page anew.',
    ],
  },
]

/**
 * Result codes stand in code tags exactly as they are written, underscores included, because a
 * reader compares them with what the lead's tab shows; rewording one would break that match. Five
 * codes share one point since each becomes an outcome of its own name, while the other four are
 * explained singly because their effect differs from their name. "A safe sequence" uses steps, as
 * its order matters: eligibility is checked before the first run, and more leads follow only after
 * a result was reviewed. Apostrophes inside the texts are typographic, so they do not end the
 * single-quoted strings.
 */
export const AI_SDR_GUIDE: GuideSection[] = [
  {
    title: 'What it is',
    text: 'The AI SDR is an automated outbound caller that runs in the back end. It takes no inbound calls, and changes nothing about how human reps work.',
  },
  {
    title: 'Ownership',
    text: 'It calls only leads that are assigned to an active AI rep. A lead has one owner, so a person and the AI never share one.',
  },
  {
    title: 'Primary controls',
    points: [
      '<strong>Run once</strong> calls the oldest eligible AI-owned lead.',
      '<strong>Start AI call</strong> and <strong>Exclude from AI</strong> act on one lead.',
      'An AI rep is paused and resumed on the Sales Reps page.',
    ],
  },
  {
    title: 'Stopping and resuming',
    points: [
      'Everything: turn off <code>AI_SDR_ENABLED</code> in the back end.',
      'One rep: pause it. One lead: exclude it, set a future callback, or mark it do-not-call.',
      'To resume, resume the rep or include the lead, then start a call or run once.',
    ],
  },
  {
    title: 'The AI SDR tab of a lead',
    text: 'It shows who owns the lead, whether it may be called now, what the caller knows about it, and every AI call with a form for applying its result.',
  },
  {
    title: 'Results and outcomes',
    points: [
      '<code>asked_not_to_call_again</code> makes the lead do-not-call.',
      '<code>asked_for_info_by_email</code> is interested, with a demo link when appropriate. A demo link never means a booked demo.',
      '<code>wants_account_or_registration</code> is interested, through a deal invitation.',
      '<code>unavailable_but_open_later</code> needs a callback time.',
      '<code>no_answer</code>, <code>voicemail</code>, <code>busy</code>, <code>wrong_number</code> and <code>not_interested</code> become the outcome of the same name.',
    ],
  },
  {
    title: 'A safe sequence',
    steps: [
      'Assign a few leads to the AI rep.',
      'Check on a lead’s AI SDR tab that it is eligible.',
      'Run once, review the call and apply its result.',
      'Assign more only then, and pause the rep whenever something looks wrong.',
    ],
  },
  {
    title: 'Troubleshooting',
    text: 'When no call starts, check AI ownership, the rep’s pause, the lead’s exclusion, its callback time, business hours and do-not-call.',
  },
]
