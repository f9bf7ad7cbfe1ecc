/** A product of the store. */
export interface ProductRecord {
  id: number;
  name: string;
  product_type: string;
  header_image?: string;
  template_id?: number;
  is_favorite: boolean;
}

export interface FavouriteRecord {
  id: number;
  type: string;
  refId: number;
  product: {
    id: number;
    name: string;
    image: string | null;
    type: string;
    channel: { id: number; name: string } | null;
    coach: { id: number; userName: string; firstName: string; lastName: string; image: string | null } | null;
  };
  createdAt: string;
}
