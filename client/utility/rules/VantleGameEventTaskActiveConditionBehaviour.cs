namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public class VantleGameEventTaskActiveConditionBehaviour : VantleActiveConditionBehaviour<IEternalGameEventTaskContext>;
