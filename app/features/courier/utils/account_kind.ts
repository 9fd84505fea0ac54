import { preferences } from '@/app/core/preferences/preferences'

/** Whether the customer's company pays the errand. */
export const isPaidByCompany = (): boolean => preferences.selectCorporate && preferences.isCourierCorporate

/** Whether customers can choose who pays. */
export const canCompanyPay = (): boolean => preferences.isCorporate && preferences.isCourierCorporate
