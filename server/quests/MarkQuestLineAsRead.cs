namespace Trailvex.Server;

internal sealed class MarkQuestLineAsRead() : PlayerFunction<MarkQuestLineAsReadRequest, string>(QuestFunctions.MarkQuestLineAsRead)
{
    /// <summary>Only ever clears the unread flag: clients send the flag's previous value.</summary>
    public override FrameTask<string> Run(Call call, MarkQuestLineAsReadRequest request)
    {
        var line = call.Player.Quests.Find(request.QuestLineContextId);
        if (request.MarkAsRead)
            line.HasUnreadContent = false;
        return FrameTask<string>.FromResult("Success");
    }
}
