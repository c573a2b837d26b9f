namespace Trailvex.Client;

/// <inheritdoc/>
public class VantleGameEventTaskActiveConditionBehaviour : VantleActiveConditionBehaviour<IEternalGameEventTaskContext>;
