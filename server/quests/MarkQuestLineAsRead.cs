namespace Trailvex.Server;

internal sealed class MarkQuestLineAsRead() : PlayerFunction<MarkQuestLineAsReadRequest, string>(QuestFunctions.MarkQuestLineAsRead)
{
    /// <summary>Only ever clears the mark: clients send what it was before.</summary>
    public override FrameTask<string> Run(Call call, MarkQuestLineAsReadRequest request)
    {
        var line = call.Player.Quests.Find(request.QuestLineContextId);
        if (request.MarkAsRead)
            line.HasUnreadContent = false;
        return FrameTask<string>.FromResult("Success");
    }
}
