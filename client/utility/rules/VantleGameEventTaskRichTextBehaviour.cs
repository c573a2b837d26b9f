namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public class VantleGameEventTaskRichTextBehaviour : VantleRichTextBehaviour<IEternalGameEventTaskContext>;
