/*
 * Looks up the player's quest lines among those held in memory, and returns tasks that are already
 * complete. Nothing here calls Unlock, so a line that has become due may still be missing. A
 * lookup of a single line gives null when there is no match.
 */
namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    public FrameTask<List<IEternalQuestLineContext>> GetAllQuestLineContexts() =>
        FrameTask<List<IEternalQuestLineContext>>.FromResult([.. Quests.Lines]);

    public FrameTask<List<IEternalQuestLineContext>> GetQuestLineContexts(List<QuestLine> questLines) =>
        FrameTask<List<IEternalQuestLineContext>>.FromResult([.. Quests.Lines.Where(line => questLines.Contains(line.TheQuestLine!))]);

    public FrameTask<IEternalQuestLineContext?> GetQuestLineContext(QuestLine questLine) =>
        FrameTask<IEternalQuestLineContext?>.FromResult(Quests.Lines.FirstOrDefault(line => line.TheQuestLineId == questLine.Id));

    public FrameTask<IEternalQuestLineContext?> GetQuestLineContext(string contextId) =>
        FrameTask<IEternalQuestLineContext?>.FromResult(Quests.Lines.FirstOrDefault(line => line.ContextId == contextId));
}
