namespace Trailvex.Client;

/// <summary>The group of friends who run together.</summary>
public partial class PartyController : GameController<PartyController>;
