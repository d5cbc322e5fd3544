/** A video of a course. */
export type PartnerVideo = {
  id: number;
  name?: string;
  duration?: string;
  /** The number of the part, if the video is split. */
  part?: string | number;
  url: string;
  watched: boolean;
};
