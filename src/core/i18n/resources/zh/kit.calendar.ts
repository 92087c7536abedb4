/*
 * Chinese labels for a calendar: its views, navigation and empty state.
 */
import type { Translation } from '../../section'
import type { calendarTexts } from '../en/kit.calendar'

/**
 * {{count}} in more stands for the additional entries, not the day's total.
 */
export default {
  view: '日历视图',
  views: {
    month: '月',
    week: '周',
    day: '日',
    list: '列表',
    agenda: '日程',
  },
  today: '今天',
  previous: '上一页',
  next: '下一页',
  allDay: '全天',
  more: '另外 {{count}} 项',
  noEvents: '没有日程',
} satisfies Translation<typeof calendarTexts>
