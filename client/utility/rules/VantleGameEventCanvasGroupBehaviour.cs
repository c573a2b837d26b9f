namespace Trailvex.Client;

/// <inheritdoc/>
public class VantleGameEventCanvasGroupBehaviour : VantleCanvasGroupBehaviour<IEternalGameEventContext>;
