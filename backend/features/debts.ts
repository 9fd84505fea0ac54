import { toDollars } from '../orders/bill.ts'
import { debtOf, olderDebts } from '../orders/debts.ts'
import type { Routes } from '../routes.ts'
import { customerOf } from './auth.ts'

const account = '/customer/auth/v3/api'

export const debts: Routes = {
  [`GET ${account}/customer-user/debt`]: ({ world, session }) => {
    const debt = olderDebts(world).get(customerOf(session).phone) ?? 0
    return { has_debt: debt > 0, user_debt: toDollars(debt) }
  },

  [`GET ${account}/customer-user/zuvi/debt`]: ({ world, session }) => {
    const debt = debtOf(world, customerOf(session))
    return { has_debt: debt > 0, debt: toDollars(debt) }
  },
}
