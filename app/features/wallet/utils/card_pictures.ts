import generic from '@/assets/icons/card_generic.png'
import mastercard from '@/assets/icons/mastercard.png'
import visa from '@/assets/icons/visa.png'
import bancoGeneral from '@/assets/images/banco_general.png'
import { EnumCardType } from '../enums/enum_card_type'

export const cardPictures: Readonly<Record<EnumCardType, string>> = {
  [EnumCardType.master]: mastercard,
  [EnumCardType.visa]: visa,
  [EnumCardType.bg]: bancoGeneral,
  [EnumCardType.others]: generic,
  [EnumCardType.invalid]: generic,
}
