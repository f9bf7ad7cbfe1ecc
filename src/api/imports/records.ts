export interface GymConnection {
  /** Only from a gym whose classes are booked through BRP. */
  brp?: { customer_id: number; access_token: string; expire_date: string };
}

export interface ImportCounts {
  imported_workouts_count?: number;
  imported_step_notations_count?: number;
  imported_weight_notations_count?: number;
}
