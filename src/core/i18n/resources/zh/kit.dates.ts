/*
 * Chinese texts and date patterns for picking dates, times, months and time zones. Patterns and
 * placeholders show the same order, year first.
 */
import type { Translation } from '../../section'
import type { dateTexts } from '../en/kit.dates'

/**
 * In heading, L is the month number and 年 and 月 are literal, giving 2027年2月. months packs twelve
 * names into one string, split by | with January first, so order and count matter.
 */
export default {
  from: '从',
  to: '到',
  reversed: '结束早于开始。',
  month: '月份',
  formats: {
    date: 'yyyy/MM/dd',
    time: 'HH:mm',
    heading: 'yyyy年L月',
    weekday: 'ccccc',
  },
  placeholders: {
    date: '年/月/日',
    time: '时:分',
    month: '年/月',
  },
  choose: {
    date: '选择日期',
    time: '选择时间',
    month: '选择月份',
  },
  now: '{{choose}}，当前为 {{value}}',
  months: '一月|二月|三月|四月|五月|六月|七月|八月|九月|十月|十一月|十二月',
  incomplete: '内容不完整或无法识别，请更正或清空。',
  noSuchDate: '没有这个日期，请更正或清空。',
  noMonth: '只填年和月，例如 2027/2。',
  whichHalf: '上午还是下午？',
  previousMonth: '上个月',
  nextMonth: '下个月',
  toYears: '选择年份',
  toDays: '选择日期',
  zone: {
    label: '时区',
    unknown: '没有这个时区，请从列表中选择。',
    help: '通常会自动识别，也可以搜索任何 IANA 时区。',
    useMine: '使用我的时区',
  },
} satisfies Translation<typeof dateTexts>
