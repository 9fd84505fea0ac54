import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import type { FavoriteLocationModel } from '@/app/features/location/data/models/favorite_location_model'
import { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { FavoriteLocationInput } from './favorite_location_input'
import styles from './favorite_location_inputs.module.css'
import { FavoriteLocationsTypeButton } from './favorite_locations_type_button'

const { home, work, other } = EnumFavoriteLocationType

const inputs = [
  {
    name: 'labelAdress',
    label: translate('favorites_locations_form_label'),
    hint: translate('favorites_locations_form_placeholder_label'),
    maxLength: 100,
  },
  {
    name: 'building',
    label: translate('favorites_locations_form_building'),
    hint: translate('favorites_locations_form_placeholder_building'),
    maxLength: 63,
    hasCounter: true,
  },
  {
    name: 'referencePoint',
    label: translate('favorites_locations_form_reference_point'),
    hint: translate('favorites_locations_form_placeholder_reference_point'),
    maxLength: 63,
    hasCounter: true,
  },
  {
    name: 'aditionalInstructions',
    label: translate('favorites_locations_form_general_instructions'),
    hint: translate('favorites_locations_form_placeholder_aditional_instructions'),
    maxLength: 4000,
    lines: 4,
    hasCounter: true,
  },
] as const

/** What the customer makes of an address. */
export function useFavoriteLocationInputs(form: FavoriteLocationModel) {
  const { adressName = '', position, locationType = other } = form
  const [type, setType] = useState(locationType)
  const [texts, setTexts] = useState({
    labelAdress: (locationType === other && form.labelAdress) || '',
    building: form.building ?? '',
    referencePoint: form.referencePoint ?? '',
    aditionalInstructions: form.aditionalInstructions ?? '',
  })
  // Everybody calls home and work the same.
  const labelAdress = type === other ? texts.labelAdress : undefined
  const needed = [adressName, texts.building, texts.referencePoint, labelAdress ?? type]
  return {
    type,
    texts,
    isComplete: position !== undefined && needed.every((text) => text.trim()),
    choose: setType,
    write: (name: keyof typeof texts, text: string) => setTexts({ ...texts, [name]: text }),
    filled: { ...form, ...texts, labelAdress, locationType: type },
  }
}

type Inputs = Pick<ReturnType<typeof useFavoriteLocationInputs>, 'type' | 'texts' | 'choose' | 'write'>

/** Asks what kind of address it is, and how to find its door. */
export function FavoriteLocationInputs({ type, texts, choose, write }: Inputs) {
  const question = translate('favorites_locations_form_save_as')
  return (
    <>
      <h2 className={styles.question}>{question}</h2>
      <div role="radiogroup" aria-label={question} className={styles.types}>
        {[home, work, other].map((each) => (
          <FavoriteLocationsTypeButton key={each} type={each} isSelected={each === type} onTap={() => choose(each)} />
        ))}
      </div>
      {inputs
        .filter(({ name }) => name !== 'labelAdress' || type === other)
        .map(({ name, ...input }) => (
          <FavoriteLocationInput key={name} {...input} value={texts[name]} onChanged={(text) => write(name, text)} />
        ))}
    </>
  )
}
