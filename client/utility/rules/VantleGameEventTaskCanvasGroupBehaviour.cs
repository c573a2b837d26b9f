namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public class VantleGameEventTaskCanvasGroupBehaviour : VantleCanvasGroupBehaviour<IEternalGameEventTaskContext>;
