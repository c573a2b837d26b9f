namespace Trailvex.Server;

[CloudFunction("MarkQuestLineAsRead")]
internal sealed class MarkQuestLineAsRead : ICloudFunction<MarkQuestLineAsReadRequest, string>
{
    /// <summary>Only ever clears the mark: clients send what it was before.</summary>
    public FrameTask<string> Run(Call call, MarkQuestLineAsReadRequest request)
    {
        var line = call.Player.Quests.Find(request.QuestLineContextId);
        if (request.MarkAsRead)
            line.HasUnreadContent = false;
        return FrameTask<string>.FromResult("Success");
    }
}
