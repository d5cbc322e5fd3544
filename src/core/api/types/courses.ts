/** A video of a course, in the course's order. */
export type PartnerVideo = {
  id: number;
  name: string;
  duration: string;
  /** The number of the part, if the video is split. */
  part?: string | number;
  url: string;
  watched: boolean;
};
