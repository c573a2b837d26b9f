namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public class VantleGameEventActiveConditionBehaviour : VantleActiveConditionBehaviour<IEternalGameEventContext>;
