namespace Trailvex.Client;

/// <summary>Starts a party and shows its code.</summary>
public partial class PartyInviteInfoPVC : KelvadiPVCBehaviour<PartyInviteInfoPV>;
