namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public class VantleGameEventCanvasGroupBehaviour : VantleCanvasGroupBehaviour<IEternalGameEventContext>;
