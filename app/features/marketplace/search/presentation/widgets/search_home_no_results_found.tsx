import { translate } from '@/app/core/localization/translate'
import { SearchHomeHint } from './search_home_hint'

export function SearchHomeNoResultsFound({ text }: { text: string }) {
  return (
    <SearchHomeHint color="var(--delete)">
      <strong>
        {translate('search_home_no_results')} “{text}”.
      </strong>
      {translate('search_home_no_results_body')}
    </SearchHomeHint>
  )
}
