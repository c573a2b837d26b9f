namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public class VantleGameEventRichTextBehaviour : VantleRichTextBehaviour<IEternalGameEventContext>;
