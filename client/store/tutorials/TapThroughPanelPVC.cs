namespace Trailvex.Client;

/// <summary>Pages that tell a new player what this is all about.</summary>
public class TapThroughPanelPVC : KelvadiPVCBehaviour<TapThroughPanelPV>;
