/*
 * Words a Chinese notice about bookings, interviews, shifts and leave that still lie ahead, with a
 * count and a link on each line.
 */
import type { Translation } from '../../section'
import type { comingWorkTexts } from '../en/manager.comingWork'

/**
 * The one and many groups hold equal strings because Chinese nouns do not change with number; edit
 * both together. A count of 3 gives "3 个预约". Keep the strong and open tags paired, since they mark
 * the bold and link parts.
 */
export default {
  what: '后续的预约、面试、班次和休假',
  none: '没有后续的预约、面试、班次或休假。',
  ahead: '以下安排仍然有效，不会自动取消，也不会通知任何人：',
  one: {
    visits: '<strong>{{count}} 个预约</strong>：<open>改派或取消</open>',
    interviews: '<strong>{{count}} 场面试</strong>：<open>查看面试</open>',
    shifts: '<strong>{{count}} 个班次</strong>：<open>打开班次管理</open>',
    approvedLeave: '<strong>{{count}} 个已批准的休假</strong>：<open>查看休假</open>',
    leaveRequests: '<strong>{{count}} 个请假申请</strong>：<open>查看休假</open>',
  },
  many: {
    visits: '<strong>{{count}} 个预约</strong>：<open>改派或取消</open>',
    interviews: '<strong>{{count}} 场面试</strong>：<open>查看面试</open>',
    shifts: '<strong>{{count}} 个班次</strong>：<open>打开班次管理</open>',
    approvedLeave: '<strong>{{count}} 个已批准的休假</strong>：<open>查看休假</open>',
    leaveRequests: '<strong>{{count}} 个请假申请</strong>：<open>查看休假</open>',
  },
} satisfies Translation<typeof comingWorkTexts>
