import { useState, type ReactNode } from 'react'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { NoInternetFailure } from '@/app/core/error/failures'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import type { IWalletRepository } from '@/app/features/wallet/data/repositories/wallet_repository'
import { EnumOpenWalletFrom } from '@/app/features/wallet/enums/enum_open_wallet_from'
import { EnumPaymentMethodsToShow } from '@/app/features/wallet/enums/enum_payment_methods_to_show'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { SharedWalletCards } from '@/app/features/wallet/presentation/widgets/methods/shared_wallet_cards'
import { Wallet } from '@/app/features/wallet/presentation/widgets/methods/wallet'
import { WalletZuviCash } from '@/app/features/wallet/presentation/widgets/methods/wallet_zuvi_cash'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import styles from '../kit.module.css'

const { all, none } = EnumPaymentMethodsToShow

const cards = [
  { last: '4815', type: 'visa', year: 2049, default_card: true },
  { last: '2093', type: 'mastercard', year: 2048 },
  { last: '7740', type: 'amex', year: 2025 },
].map(({ last, type, year, default_card = false }, index) =>
  CardResponseModel.fromJson({
    _id: last,
    default_card,
    type,
    name: 'Daniela Morales',
    last_numbers: last,
    ccexp: `08/${year % 100}`,
    month: 8,
    year,
    credit_card_brand: type,
    short_name: `**** ${last}`,
    created_at: `2026-01-0${index + 1}`,
  }),
)

type Cards = Promise<Result<readonly CardResponseModel[]>>

const answers: Record<string, Cards> = {
  'No cards': Promise.resolve({ value: [] }),
  'Cards that have not loaded': Promise.resolve({ failure: new NoInternetFailure() }),
  'Cards that load': new Promise(() => {}),
}

interface OwnCardsProps {
  answer?: Cards
  children: ReactNode
}

function OwnCards({ answer = Promise.resolve({ value: cards }), children }: OwnCardsProps) {
  const [cardList] = useState(() => {
    const cubit = new CardListCubit({ getAllCustomerVault: () => answer } as unknown as IWalletRepository)
    void cubit.getAllCards()
    return cubit
  })
  return (
    <CubitProvider type={CardListCubit} value={cardList}>
      {children}
    </CubitProvider>
  )
}

interface PaymentProps {
  answer?: Cards
  isDisabled?: boolean
  paymentMethodsToShow?: EnumPaymentMethodsToShow
}

const Payment = ({ answer, isDisabled = false, paymentMethodsToShow = all }: PaymentProps) => (
  <OwnCards answer={answer}>
    <Wallet
      isDisabled={isDisabled}
      color="var(--biz)"
      openWalletFrom={EnumOpenWalletFrom.marketplace}
      cancelDebtFrom={EnumCancelDebtFrom.marketCheckout}
      paymentMethodsToShow={paymentMethodsToShow}
    />
  </OwnCards>
)

function CardsOfASheet() {
  const [selected, setSelected] = useState('2093')
  return <SharedWalletCards isCardSelected={({ id }) => id === selected} onSelectCard={({ id }) => setSelected(id)} />
}

export default function PaymentMethods() {
  return (
    <div className={`${styles.column} ${styles.wide}`}>
      {Object.values(EnumPaymentMethodsToShow).map((methods) => (
        <div key={methods} id={methods}>
          <h3 className={styles.row}>{methods}</h3>
          <Payment paymentMethodsToShow={methods} />
        </div>
      ))}
      {Object.entries(answers).map(([name, answer]) => (
        <div key={name}>
          <h3>{name}</h3>
          <Payment answer={answer} />
        </div>
      ))}
      <h3>Nobody is signed in</h3>
      <Payment isDisabled paymentMethodsToShow={none} />
      <div className={styles.column} style={{ padding: 20 }}>
        <WalletZuviCash color="var(--biz)" isCompact />
        <WalletZuviCash color="var(--brand)" />
        <OwnCards>
          <CardsOfASheet />
        </OwnCards>
      </div>
    </div>
  )
}
