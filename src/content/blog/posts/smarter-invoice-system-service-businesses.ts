/*
 * Holds the text of a blog post about billing clients from payroll, as an ordered list of
 * sections. The argument runs from the reason for such invoices, through recipient, period, wages
 * and fee, to simple invoices, tax and a closing routine. Unlike a purely textual post, it has a
 * run-time import: `productPicture` is called while the module loads, and its results sit in the
 * `image` field of two sections. Everything else is constant strings that depend on no state.
 */
import { productPicture } from '@/marketing/shared/blocks/productPictures'
import type { BlogSection } from '../blogPosts'

/**
 * Later sections lean on earlier ones, so move them with care: the fee is explained as standing
 * apart from the wages described just before it, and the closing routine repeats the order of
 * approving time, finalizing payroll and then invoicing. That order carries the promise made under
 * the period heading, that a draft payroll never reaches a client. `image` is optional, and a
 * section without it simply leaves the field out. The first argument of `productPicture` picks the
 * picture, and the second describes it in words, so both change together when a picture is
 * swapped. `satisfies` reports a misspelled field at compile time.
 */
export default [
  {
    heading: 'Two documents, one set of hours',
    image: productPicture('team-calendar', 'A week of shifts on the team calendar'),
    paragraphs: [
      'An agency that places people with clients writes the same hours down twice: once to pay its staff, and once to bill for them.',
      'When the two are prepared apart, they drift. A late correction reaches the payslip and misses the invoice.',
      'The client finds the difference, or worse, nobody does.',
      'Payroll billing invoices remove the second writing-down.',
    ],
  },
  {
    heading: 'Who this is for',
    paragraphs: [
      'Staffing agencies that bill each client for the people placed there.',
      'Outsourcing teams, such as call centers, that run a department for a customer.',
      'Larger businesses in which one company pays the staff and charges another for them.',
    ],
  },
  {
    heading: 'Keep your billing recipients',
    paragraphs: [
      'A billing recipient is the company that you invoice.',
      'Enter its details once, and choose it on every later invoice.',
      'Your own business details are filled in for you, and can be changed on the invoice.',
    ],
  },
  {
    heading: 'Choose the period and the people',
    paragraphs: [
      'Start an invoice by choosing the recipient and the payroll period.',
      'Narrow it to a department when a department stands for a client or a site.',
      'Or pick the employees one by one, when a client had only a few of them.',
      'Only finalized payroll counts, so a draft never reaches a client.',
    ],
  },
  {
    heading: 'Wages and employer costs come from payroll',
    image: productPicture('hero-dashboard', 'The manager dashboard with the figures of the week'),
    paragraphs: [
      'The invoice takes its wages from the finalized rows of the period.',
      'Employer costs come from the same rows, so you recover what the placement really cost.',
      'Show the wages as a total, or break them down by employee for clients who want to check.',
      'Either way, the figures are those on the payslips.',
    ],
  },
  {
    heading: 'Add your fee',
    paragraphs: [
      'Some contracts pay a percentage, and some a flat amount.',
      'The invoice has a field for each, and you can use both.',
      'Because the fee stands apart from the wages, the client can see what they pay for the people and what they pay for you.',
    ],
  },
  {
    heading: 'Simple invoices for everything else',
    paragraphs: [
      'Not every bill comes from payroll. There are placement fees, training days and equipment.',
      'A simple invoice holds lines that you type yourself.',
      'It goes to the same recipients and carries the same business details.',
    ],
  },
  {
    heading: 'A word on tax',
    paragraphs: [
      'A simple invoice takes a tax rate of your choice.',
      'Whether staffing services are taxed, and on which part of the bill, depends on where you and your client are.',
      'Korvanta does not decide that for you.',
      'Ask your accountant before the first invoice goes out.',
    ],
  },
  {
    heading: 'Drafts first',
    paragraphs: [
      'A new invoice can be changed, and a draft can be deleted.',
      'Read it beside the payroll once, as the client will.',
      'Then download the PDF and send it the way your client prefers.',
    ],
  },
  {
    heading: 'When a client asks a question',
    paragraphs: [
      'Questions about an invoice are nearly always questions about hours.',
      'The invoice leads back to a payroll, and the payroll to approved time entries.',
      'You can answer from the record, without rebuilding the week from memory.',
    ],
  },
  {
    heading: 'A routine for each period',
    paragraphs: [
      'Approve the time entries.',
      'Finalize the payroll.',
      'Create an invoice for each recipient while the period is fresh.',
      'Keep that order, and what you bill will match what you paid.',
    ],
  },
] satisfies BlogSection[]
