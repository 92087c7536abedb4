/*
 * Holds the Chinese texts for choosing what employees see of a booking and whether they may close
 * their own time. `groups` names the quick toggles, `flags` the single settings, and `sample`
 * gives a made-up booking for the preview.
 */
import type { Translation } from '../../section'
import type { visibilityTexts } from '../en/settings.visibility'

/**
 * `flags` and `sample` share their keys, so one name finds a setting's label and its preview line.
 * `hints` has just some of them, so whoever reads it must allow for none. The price is the listed
 * one, while the paid amount adds up successful payments: $20 paid on a $35 service shows as 35
 * and 20.
 */
export default {
  title: '员工可见内容与权限',
  description: '设置员工能看到预约的哪些信息，以及能否调整自己的可预约时间',
  restore: '恢复推荐设置',
  reset: '恢复默认',
  save: '保存全部设置',
  quickToggles: '快速选择',
  groups: {
    identity: { title: '客户信息', show: '显示客户信息', hide: '隐藏客户信息' },
    service: { title: '服务与金额', show: '显示服务与金额', hide: '隐藏服务与金额' },
    misc: { title: '其他', show: '显示其他', hide: '隐藏其他' },
  },
  flags: {
    show_client_name: '客户姓名',
    show_client_email: '客户邮箱',
    show_service_name: '服务名称',
    show_service_duration: '服务时长',
    show_service_price: '服务价格',
    show_payment_status: '付款状态',
    show_paid_amount: '已付金额',
    show_booking_notes: '预约备注',
    show_meeting_link: '会议链接',
  },
  hints: {
    show_service_price: '开启后，员工可以看到所预约服务的标价',
    show_payment_status: '例如已付款、未付款、已退款',
    show_paid_amount: '该预约所有成功付款的总额',
  },
  preview: '预览（员工看到的内容）',
  sample: {
    show_client_name: { label: '姓名', value: '李娜' },
    show_client_email: { label: '邮箱', value: 'lina@example.com' },
    show_service_name: { label: '服务', value: '修眉与染眉' },
    show_service_duration: { label: '时长', value: '20 分钟' },
    show_service_price: { label: '价格', value: '$35.00' },
    show_payment_status: { label: '状态', value: '已付款' },
    show_paid_amount: { label: '已付', value: '$35.00' },
    show_meeting_link: { label: '会议链接', value: 'https://meet.example.com/appt-123' },
    show_booking_notes: { label: '备注', value: '客户喜欢深一些的颜色' },
  },
  permissions: {
    title: '员工权限（可预约时间）',
    closeSlots: '允许员工关闭或缩短自己某一天的可预约时间',
    closeSlotsHelp: '在可预约时间日历的“Bulk”菜单中启用“Close rest of day”和“Truncate day to time”',
  },
} satisfies Translation<typeof visibilityTexts>
