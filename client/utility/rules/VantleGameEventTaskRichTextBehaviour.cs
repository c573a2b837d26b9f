namespace Trailvex.Client;

/// <inheritdoc/>
public class VantleGameEventTaskRichTextBehaviour : VantleRichTextBehaviour<IEternalGameEventTaskContext>;
