using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>The screen behind the Friends tab.</summary>
public class PlayerRelationshipsPVC : KelvadiPVCBehaviour<PlayerRelationshipsPV>;
