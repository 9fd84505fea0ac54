import { expect, test } from 'vitest'
import { EnumLoginType } from '../../enums/enum_login_type'
import { ValueTypesCubit } from './value_types_cubit'

test.each([
  [
    'textFieldInputChanged',
    'phoneError',
    ['6', '61234567', '6'.repeat(100)],
    ['', '6123 4567', '6'.repeat(101), '+507'],
  ],
  ['textFieldFirstNameInput', 'nameError', ['José Ángel', 'Ñandú', 'Ana 2'], ['', '  ', "O'Neill", 'Ana#', 'Ana-Lía']],
  ['textFieldLastNameInput', 'lastNameError', ['Núñez'], [' ', 'Paz!']],
  [
    'textFieldEmailInput',
    'emailError',
    ['a.b@correo.com.pa', '"a b"@c.pa', 'a@[10.0.0.1]'],
    ['a@correo', 'a b@c.pa', 'a@c.p', ''],
  ],
] as const)('%s knows good input from bad', (input, error, good, bad) => {
  const cubit = new ValueTypesCubit()
  const isWrong = (text: string) => {
    cubit[input](text)
    return cubit.state[error]
  }
  expect(good.filter(isWrong)).toEqual([])
  expect(bad.filter((text) => !isWrong(text))).toEqual([])
})

test('emptying the form keeps how the code is sent, and a new customer keeps the phone, too', () => {
  const cubit = new ValueTypesCubit()
  cubit.changeOtpSelectionType(EnumLoginType.whatsapp)
  cubit.textFieldInputChanged('6123')
  cubit.textFieldFirstNameInput('#')
  cubit.addEmailError()
  cubit.clearInputWithout()
  expect(cubit.state).toMatchObject({ phone: '6123', firstName: '', nameError: false, emailError: false })
  cubit.clearInput()
  expect(cubit.state).toMatchObject({ phone: '', selectedOTPtype: 'whatsapp' })
  cubit.emitInitial()
  expect(cubit.state.selectedOTPtype).toBeUndefined()
})
