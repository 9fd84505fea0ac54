import { idOf } from '../random.ts'

interface Group {
  title: string
  selection_type?: 'radio' | 'check'
  limits: [lower: number, upper: number]
  /** Name and surcharge; a minus in front of the name: sold out. */
  options: [name: string, price: number][]
}

const side: Group = {
  title: 'ELIGE TU ACOMPAÑANTE',
  selection_type: 'check',
  limits: [1, 1],
  options: [
    ['Papas fritas', 0],
    ['Patacones', 0.5],
    ['Ensalada de la casa', 0.75],
    ['-Yuca frita', 0],
  ],
}

const extras: Group = {
  title: 'Agrega extras',
  selection_type: 'check',
  limits: [0, 3],
  options: [
    ['Queso amarillo', 0.75],
    ['Huevo frito', 0.9],
    ['Aguacate', 1],
    ['Tocino ahumado', 1.25],
  ],
}

const sauces: Group = {
  title: 'Salsas',
  selection_type: 'check',
  limits: [1, 2],
  options: [
    ['De la casa', 0],
    ['Ajo y culantro', 0],
    ['Picante de ají chombo', 0],
    ['Rosada', 0.25],
  ],
}

const size: Group = {
  title: 'Tamaño',
  selection_type: 'radio',
  limits: [1, 1],
  options: [
    ['Regular', 0],
    ['Grande', 1.35],
  ],
}

const toppings: Group = {
  title: 'Ingredientes adicionales',
  selection_type: 'check',
  limits: [0, 5],
  options: [
    ['Champiñones', 0.95],
    ['Aceitunas negras', 0.85],
    ['Pimentón', 0.65],
    ['Jamón', 1.45],
    ['Doble queso', 1.95],
    ['Piña', 0.75],
  ],
}

const drink: Group = {
  title: 'Bebida',
  selection_type: 'radio',
  limits: [1, 1],
  options: [
    ['Chicha de maracuyá', 0],
    ['Limonada', 0],
    ['Agua', 0],
    ['Batido de fresa', 1.7],
  ],
}

/** Has no kind of selection, as some older groups. */
const cutlery: Group = { title: 'Cubiertos', limits: [0, 1], options: [['Incluir cubiertos', 0]] }

/** Everything in it is sold out, so that nobody may see it. */
const soldOut: Group = { title: 'Postre del día', selection_type: 'radio', limits: [1, 1], options: [['-Flan', 1.5]] }

const groupsOfSection: Record<string, Group[]> = {
  Hamburguesas: [side, extras, sauces, cutlery],
  Tacos: [sauces, extras],
  Pizzas: [size, toppings],
  Bebidas: [size],
  Café: [size],
  Postres: [cutlery],
  Combos: [drink, side, extras, soldOut],
}

/** The option groups of a dish, as the service gives them. */
export function describeOptions(section: string, corporate_id: string) {
  const groups = groupsOfSection[section] ?? [sauces, cutlery]
  return groups.map(({ title, selection_type, limits: [lower_limit, upper_limit], options }) => ({
    enabled: true,
    _id: idOf(`options ${corporate_id} ${title}`),
    corporate_id,
    title,
    selection_type,
    upper_limit,
    lower_limit,
    items_count: options.length,
    items: options.map(([name, price]) => ({
      _id: idOf(`option ${corporate_id} ${title} ${name}`),
      name: name.replace(/^-/, ''),
      active: !name.startsWith('-'),
      price,
    })),
  }))
}
