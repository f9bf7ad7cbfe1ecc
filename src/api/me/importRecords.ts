/** What the gym's booking system knows the member by. */
export interface BrpCredentials {
  customer_id: number | string;
  access_token: string;
  expire_date: string;
}

export interface GymConnection {
  /** Only from a gym whose classes are booked through BRP. */
  brp?: BrpCredentials;
}

export interface ImportCounts {
  imported_workouts_count?: number;
  imported_step_notations_count?: number;
  imported_weight_notations_count?: number;
}
