const yearMs = 365 * 86_400_000

export interface Membership {
  active: boolean
  /** When it expires. */
  date: string
  membership_number: string
  onboarding_status: 'completed'
}

export const createMembership = (membership_number: string, isExpired = false): Membership => ({
  active: !isExpired,
  date: new Date(Date.now() + (isExpired ? -30 * 86_400_000 : yearMs)).toISOString(),
  membership_number,
  onboarding_status: 'completed',
})

export const memberPhone = '+50765000000'
export const expiredMemberPhone = '+50766000000'
/** The club lets this customer in without a membership. */
export const exemptPhone = '+50767000000'

/** What the app knows of a customer and the club. Everybody may go on without a membership after failed tries. */
export const clubSettingsOf = (phone: string) => ({
  memberships: {
    ...(phone === memberPhone && { pricesmart: createMembership('70123450001') }),
    ...(phone === expiredMemberPhone && { pricesmart: createMembership('70123450002', true) }),
    ...(phone === exemptPhone && { exceptions: ['pricesmart'] }),
  },
  memberships_retry: { pricesmart: { is_retry: true } },
})
