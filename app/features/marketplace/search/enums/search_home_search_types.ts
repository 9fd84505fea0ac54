/** What the id stands for by which a list of results is narrowed down. */
export enum SearchHomeSearchTypes {
  businessType = 'businessType',
  category = 'category',
  none = 'none',
}
