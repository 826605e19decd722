/*
 * Builds the sample store: its settings, sellers, products with photos and variants, past orders
 * and one open cart. Each product is kept in two halves under one id, the store's details in
 * detailsOf and the shared record in the world's data. Ids come from readable keys through seedId,
 * which lets the seeded orders and the cart point at products without looking them up. seedStore
 * therefore adds sellers first, then products, and only then the orders that refer to both.
 */
import { readFileSync } from 'node:fs';
import type { PhotoKey } from '../../../src/ui';
import type { Seeding } from '../../area';
import { storedFile } from '../../files';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { sumOfVariants } from './products';
import { seededLine, seedOrders } from './seed-orders';
import { cartsOf, detailsOf, type ProductDetails, photosOf, type Seller, sellersOf, settingsOf } from './state';

const returnTerms =
  'Towar możesz zwrócić w ciągu 14 dni od odbioru, z wyjątkiem rzeczy z nadrukiem na życzenie.\nReklamacje rozpatrujemy w ciągu 14 dni. Zgłosisz je w szczegółach zamówienia.';

function sellers(world: World): Seller[] {
  // The defaults make a verified, active seller at Stripe with a commission of 10 percent.
  // `values` is spread last, so it can replace any of them.
  const seller = (
    key: string,
    legal_name: string,
    address: string,
    tax_no: string,
    values: Partial<Seller>,
  ): Seller => ({
    id: seedId('seller', key),
    version: 1,
    legal_name,
    address,
    tax_no,
    contact_email: `sklep@${key}.przyklad.test`,
    pickup_address: address,
    terms: `Sprzedaje ${legal_name}, ${address}.\n${returnTerms}`,
    provider: 'stripe',
    account_id: `acct_Przyklad${key}`,
    commission_bps: 1000,
    shipping_price: null,
    delegate_id: null,
    active: true,
    verified: true,
    ...values,
  });
  // The first seller is delegated to the sample instructor, who sees it through visibleSellers.
  // Its 1250 basis points on goods worth 14900 make 1862.5, which openSettlement rounds to 1863.
  // The last one is unverified, so isReady is false for it, and none of the offers below belongs
  // to it.
  return [
    seller('nitka', 'Szwalnia Nitka sp. z o.o.', 'ul. Tkacka 5, 90-156 Łódź', '7250000011', {
      provider: 'p24',
      account_id: 'p24_48213',
      commission_bps: 1250,
      shipping_price: 0,
      delegate_id: accountOf(world, 'instructor').id,
    }),
    seller('sprint', 'Sprint Akcesoria Sportowe', 'ul. Długa 31, 95-100 Zgierz', '7320000024', {}),
    seller(
      'glina',
      'Pracownia Ceramiczna Małgorzaty Źrebiec-Kołodziejczyk',
      'ul. Garncarska 2, 95-200 Pabianice',
      '7310000037',
      { verified: false },
    ),
  ];
}

interface Offer extends Partial<Omit<ProductDetails, 'variants'>> {
  /** Names its photos too. */
  key: string;
  name: string;
  description: string;
  image?: PhotoKey;
  isDraft?: boolean;
  /**
   * Prices are in grosze. The order of the variants counts, since the place becomes part of the id
   * and seededLine takes the first one.
   */
  variants: [size: string, color: string, price: number, stock: number][];
}

const offers: Offer[] = [
  {
    key: 'shirt',
    name: 'Koszulka klubowa',
    description: 'Lekka i oddychająca, z herbem klubu. Na plecach imię i numer.',
    category: 'Stroje',
    photos: ['shirt', 'shirt-crest', 'shirt-navy'],
    personalized: true,
    delivery_days: 10,
    variants: [
      ['128', 'fioletowy', 8900, 12],
      ['140', 'fioletowy', 8900, 9],
      ['152', 'fioletowy', 9500, 4],
      ['140', 'granatowy', 8900, 0],
    ],
  },
  {
    key: 'hoodie',
    name: 'Bluza z kapturem',
    description: 'Ciepła bawełna na drogę z treningu i na chłodne trybuny.',
    category: 'Odzież',
    photos: ['hoodie', 'hoodie-crest'],
    seller_id: seedId('seller', 'nitka'),
    variants: [
      ['134', 'granatowy', 14900, 7],
      ['146', 'granatowy', 14900, 5],
      ['158', 'granatowy', 15900, 2],
    ],
  },
  {
    key: 'shorts',
    name: 'Spodenki treningowe',
    description: 'Szybko schną i nie krępują ruchów. Pasują do koszulki klubowej.',
    category: 'Stroje',
    variants: [
      ['128', 'granatowy', 5900, 18],
      ['140', 'granatowy', 5900, 14],
    ],
  },
  {
    key: 'bottle',
    name: 'Bidon',
    description: 'Szczelny ustnik i uchwyt. Można go myć w zmywarce.',
    category: 'Akcesoria',
    delivery_days: 3,
    variants: [['600 ml', 'biały', 3500, 41]],
  },
  {
    key: 'bag',
    name: 'Worek na buty',
    description: 'Mieści buty i strój. Z imieniem nie zginie w szatni.',
    category: 'Akcesoria',
    personalized: true,
    delivery_days: 5,
    seller_id: seedId('seller', 'sprint'),
    variants: [['Uniwersalny', 'żółty', 3900, 23]],
  },
  {
    key: 'cap',
    name: 'Czapka z daszkiem',
    description: 'Regulowany obwód, haftowany herb. Na letnie turnieje.',
    category: 'Odzież',
    variants: [['Uniwersalny', 'fioletowy', 4500, 0]],
  },
  {
    key: 'swim',
    name: 'Czepek pływacki',
    description: 'Silikonowy, zielony z latawcem. Czekamy na dostawę i zdjęcia.',
    category: 'Akcesoria',
    image: 'swimming',
    photos: [],
    isDraft: true,
    variants: [['Dziecięcy', 'zielony', 2900, 18]],
  },
];

/**
 * The picture is read at once, so a name without a file in photos/ throws and stops the seeding.
 */
const photo = (name: string) =>
  storedFile(
    `${name}.png`,
    'image/png',
    readFileSync(new URL(`photos/${name}.png`, import.meta.url)),
    seedId('store photo', name),
  );

/** The club's own collection and that of two sellers; a third waits to be verified. */
export function seedStore(world: World, seeding: Seeding): void {
  Object.assign(settingsOf(world), {
    pickup_address: 'recepcja, ul. Źródłowa 14, Łódź',
    shipping_enabled: true,
    shipping_price: 1490,
    terms: `Sprzedaje ${world.organization.name}, ul. Źródłowa 14, Łódź.\n${returnTerms}`,
    version: 1,
  });
  // These have to be there before seedOrders runs, because openSettlement looks up the seller of
  // an order.
  sellersOf(world).push(...sellers(world));

  // A default replaces only what is undefined. A product without `photos` gets the one named after
  // its key, while the empty list of `swim` keeps the code from looking for swim.png.
  for (const { key, name, description, image = 'sport', isDraft, photos = [key], ...offer } of offers) {
    const id = seedId('product', key);
    const files = photos.map(photo);
    // Ids count from 0 and SKUs from 1, so the second shirt is 'shirt 1' and ZL-SHIRT-2.
    const variants = offer.variants.map(([size, color, price, stock], place) => ({
      id: seedId('variant', `${key} ${place}`),
      sku: `ZL-${key.toUpperCase()}-${place + 1}`,
      size,
      color,
      price,
      stock,
      minimum: 2,
      active: true,
    }));
    photosOf(world).push(...files);
    // The order within this object matters. The offer may replace the two defaults above it, but
    // it still carries its variants as bare tuples, so the full records have to come after it.
    detailsOf(world)[id] = {
      marketplace: true,
      delivery_days: 7,
      ...offer,
      photos: files.map((file) => file.id),
      variants,
    };
    world.data.products.push({
      id,
      version: 1,
      name,
      description,
      image,
      published: !isDraft,
      ...sumOfVariants(variants),
    });
  }

  // Runs after the loop because the order lines use the ids of products and variants made there.
  seedOrders(world, seeding);
  // Carts are kept by account, not by child.
  cartsOf(world)[accountOf(world, 'parent').id] = { items: [seededLine('bottle', 2)], version: 1 };
}
