namespace Trailvex.Client;

/// <inheritdoc/>
public class VantleGameEventTaskCanvasGroupBehaviour : VantleCanvasGroupBehaviour<IEternalGameEventTaskContext>;
