import { PostOtpEntry } from '@/modules/login/one-time-password/PostOtpEntry';

/** The log-in's code page at an address of this module. It brings its own texts and style scope. */
export function ServicingPostOtpEntry() {
  return <PostOtpEntry />;
}
