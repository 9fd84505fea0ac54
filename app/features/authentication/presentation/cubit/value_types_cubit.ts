import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { EnumLoginType } from '../../enums/enum_login_type'
import { ValueTypesState } from './value_types_state'

const phonePattern = /^[0-9]{1,100}$/
const namePattern = /^[a-zA-ZÀ-ÿ\w ]*$/
const emailPattern =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/

const noName = { firstName: '', lastName: '', email: '' }
const noError = { phoneError: false, nameError: false, lastNameError: false, emailError: false }
const empty = { phone: '', ...noName, ...noError }

/** The forms that customers sign in and up with. */
export class ValueTypesCubit extends Cubit<ValueTypesState> {
  constructor() {
    super(new ValueTypesState(empty))
  }

  textFieldInputChanged(phone: string): void {
    this.#change({ phone, phoneError: !phonePattern.test(phone) })
  }
  textFieldFirstNameInput(firstName: string): void {
    this.#change({ firstName, nameError: !isName(firstName) })
  }
  textFieldLastNameInput(lastName: string): void {
    this.#change({ lastName, lastNameError: !isName(lastName) })
  }
  textFieldEmailInput(email: string): void {
    this.#change({ email, emailError: !emailPattern.test(email) })
  }
  changeOtpSelectionType(selectedOTPtype: EnumLoginType): void {
    this.#change({ selectedOTPtype })
  }

  /** The backend did not take the e-mail. */
  addEmailError(): void {
    this.#change({ emailError: true })
  }

  clearInput(): void {
    this.#change(empty)
  }
  /** Keeps the phone, for the sign-up. */
  clearInputWithout(): void {
    this.#change({ ...noName, ...noError })
  }
  emitInitial(): void {
    this.emit(new ValueTypesState(empty))
  }

  #change(changes: Partial<ValueTypesState>): void {
    this.emit(this.state.copyWith(changes))
  }
}

function isName(text: string): boolean {
  return text.trim() !== '' && namePattern.test(text)
}

injector.registerLazySingleton(ValueTypesCubit, () => new ValueTypesCubit())
