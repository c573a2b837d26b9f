namespace Trailvex.Client;

/// <inheritdoc/>
public class VantleGameEventRichTextBehaviour : VantleRichTextBehaviour<IEternalGameEventContext>;
