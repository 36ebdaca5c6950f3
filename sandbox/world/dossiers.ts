import type { ApiDevice } from '#api/core/models/accounts';
import type { Clock } from '../clock';
import { candidateDossier, type CandidateDossier } from './candidate-dossier';
import { customerDossier, type CustomerDossier } from './customer-dossier';
import type { Candidate } from './people';
import type { World } from './world';

/** The dossiers of all people by their number, opened when somebody first asks. */
export class Dossiers {
  private readonly ofCandidates = new Map<number, CandidateDossier>();
  private readonly ofCustomers = new Map<number, CustomerDossier>();

  constructor(
    private readonly world: World,
    private readonly clock: Clock,
  ) {}

  candidate(id: number | string): CandidateDossier {
    return open(this.ofCandidates, this.world.candidate(id), (candidate) => candidateDossier(candidate, this.clock));
  }

  /** Nothing has changed in those that nobody has asked for. */
  get openCandidates(): [Candidate, CandidateDossier][] {
    return [...this.ofCandidates].map(([id, dossier]) => [this.world.candidate(id), dossier]);
  }

  customer(id: number | string): CustomerDossier {
    return open(this.ofCustomers, this.world.customer(id), (customer) =>
      customerDossier(customer, this.world.candidates),
    );
  }

  /** A phone rings for one person: whoever registers it takes it from everybody else. */
  addDevice(owner: CandidateDossier | CustomerDossier, device: ApiDevice): void {
    for (const dossier of [...this.ofCandidates.values(), ...this.ofCustomers.values()])
      dossier.devices = dossier.devices.filter(({ notiToken }) => notiToken !== device.notiToken);
    owner.devices.push(device);
  }
}

function open<Owner extends { id: number }, Dossier>(
  dossiers: Map<number, Dossier>,
  owner: Owner,
  make: (owner: Owner) => Dossier,
): Dossier {
  const dossier = dossiers.get(owner.id) ?? make(owner);
  dossiers.set(owner.id, dossier);
  return dossier;
}
