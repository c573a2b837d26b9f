/*
 * Answers with the details of the player's quest lines, either all or those whose content ids the
 * request lists. Due lines are unlocked first, so they appear in the same answer.
 */
namespace Trailvex.Server;

internal sealed class GetQuestLines() : PlayerFunction<GetQuestLinesRequest, GetQuestLinesResponse>(QuestFunctions.GetQuestLines)
{
    public override FrameTask<GetQuestLinesResponse> Run(Call call, GetQuestLinesRequest request)
    {
        call.Player.Quests.Unlock();
        return FrameTask<GetQuestLinesResponse>.FromResult(new()
        {
            QuestLines = [.. call.Player.Quests.Lines
                .Where(line => request.QuestLineIds is null || request.QuestLineIds.Contains(line.TheQuestLineId))
                .Select(line => line.Detail)],
        });
    }
}
