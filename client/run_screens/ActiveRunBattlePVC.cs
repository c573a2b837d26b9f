namespace Trailvex.Client;

/// <summary>The screen of a running battle.</summary>
public partial class ActiveRunBattlePVC : KelvadiPVCBehaviour<ActiveRunBattlePV>;
