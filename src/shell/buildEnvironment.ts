import { Envs, isMember } from '@/services/environment/environment';

const named: unknown = import.meta.env.VITE_BUILD_ENV;

/** The environment that this build was made for. */
export const buildEnv: Envs = isMember(Envs, named) ? named : Envs.PROD;
