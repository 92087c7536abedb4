import { section } from '../../section'

/** What an employee still has before them, said before they are archived or deleted. */
export const comingWorkTexts = section('manager.comingWork', {
  what: 'coming visits, interviews, shifts and leave',
  none: 'No visits, interviews, shifts or leave lie ahead.',
  ahead: 'Still ahead, and not cancelled by this; nobody is told:',
  one: {
    visits: '<strong>{{count}} booked visit</strong>: <open>Reassign or cancel them</open>',
    interviews: '<strong>{{count}} interview</strong>: <open>Open the interviews</open>',
    shifts: '<strong>{{count}} shift</strong>: <open>Open Shift Management</open>',
    approvedLeave: '<strong>{{count}} approved leave</strong>: <open>Open Leaves</open>',
    leaveRequests: '<strong>{{count}} leave request</strong>: <open>Open Leaves</open>',
  },
  many: {
    visits: '<strong>{{count}} booked visits</strong>: <open>Reassign or cancel them</open>',
    interviews: '<strong>{{count}} interviews</strong>: <open>Open the interviews</open>',
    shifts: '<strong>{{count}} shifts</strong>: <open>Open Shift Management</open>',
    approvedLeave: '<strong>{{count}} approved leaves</strong>: <open>Open Leaves</open>',
    leaveRequests: '<strong>{{count}} leave requests</strong>: <open>Open Leaves</open>',
  },
})
