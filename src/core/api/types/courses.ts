/** A video of a course, in the course's order. */
export type PartnerVideo = {
  id: number;
  name: string;
  duration: string;
  /** Of a video that was split. */
  part?: string | number;
  url: string;
  watched: boolean;
};
