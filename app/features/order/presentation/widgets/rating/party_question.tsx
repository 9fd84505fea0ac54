import type { ReactNode } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedTextAreaFieldWithOkAction } from '@/app/shared/presentation/widgets/shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { RatingCubit } from '../../cubit/rating_cubit'
import type { RatedParty } from '../../cubit/rating_state'
import styles from './party_question.module.css'
import { RatingChips } from './rating_chips'
import { RatingStars } from './rating_stars'

interface PartyQuestionProps {
  party: RatedParty
  question: string
  name: string
  color: string
  /** Comes between what can be chosen and what can be written. */
  children?: ReactNode
}

/** Asks how one party of the order did: stars first, then why. */
export function PartyQuestion({ party, question, name, color, children }: PartyQuestionProps) {
  const rating = useCubit(RatingCubit)
  const state = useCubitState(RatingCubit)
  const { stars, tags, comment } = state[party]
  const offered = state.tagsOf(party)
  return (
    <section className={styles.party} aria-label={name}>
      <p className={styles.question}>
        {question}
        <b>{name}</b>?
      </p>
      <RatingStars stars={stars} color={color} onChanged={(chosen) => rating.setStars(party, chosen)} />
      {stars > 0 && (
        <div className={styles.reasons}>
          {offered.length > 0 && (
            <>
              <h3>{translate(stars === 5 ? 'rating_what_went_great' : 'rating_better')}</h3>
              <RatingChips
                texts={offered}
                selected={tags}
                color={color}
                onTap={(tag) => {
                  closeKeyboard()
                  rating.toggleTag(party, tag)
                }}
              />
            </>
          )}
          {children}
          <div className={styles.comment}>
            <h3>{translate('rating_title_textarea')}</h3>
            <SharedTextAreaFieldWithOkAction
              label={translate('rating_title_textarea')}
              value={comment}
              hintText={translate('rating_courier_hint_text')}
              cursorColor={color}
              maxLines={4}
              maxLength={500}
              onChanged={(text) => rating.setComment(party, text)}
            />
          </div>
        </div>
      )}
    </section>
  )
}
