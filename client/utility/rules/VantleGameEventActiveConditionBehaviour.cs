namespace Trailvex.Client;

/// <inheritdoc/>
public class VantleGameEventActiveConditionBehaviour : VantleActiveConditionBehaviour<IEternalGameEventContext>;
