/*
 * Presents a QuestLineDetail and its quests through the rules engine's interface. Quest contexts
 * are built once and read their records on access. The unread flag is the one value that can be
 * changed: its setter hands a request to the queue, and the getter shows the requested value until
 * the backend has answered.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>One quest line of the player, read from the backend's record.</summary>
public class ClientEternalQuestLineContext : ClientEternalQuestContextLike, IEternalQuestLineContext
{
    private readonly List<IEternalQuestContext> Quests;
    private readonly TurnQueue updates = new();

    /// <summary>The unread flag that the pending request will set.</summary>
    private bool? pendingUpdate_HasUnreadContent;

    public ClientEternalQuestLineContext(IEternalPlayerContext owner, QuestLineDetail detail)
    {
        Owner = owner;
        Detail = detail;
        Quests = [.. detail.Quests.Select(quest => new ClientEternalQuestContext(this, quest))];
    }

    public QuestLineDetail Detail { get; }
    public virtual IEternalPlayerContext Owner { get; }
    public virtual string ContextId => Detail.ContextId;
    public virtual QuestLine? TheQuestLine => Detail.Content;
    public virtual string TheQuestLineId => Detail.ContentId;
    public virtual List<IEternalQuestContext> AllQuests => [.. Quests];
    public virtual List<IEternalQuestContext> IncompleteQuests => Quests.FindAll(quest => !quest.Completed);
    public virtual List<IEternalQuestContext> CompletedQuests => Quests.FindAll(quest => quest.Completed);
    /// <summary>
    /// The first unfinished quest in the record's order, or null when all are completed or there
    /// are none.
    /// </summary>
    public virtual IEternalQuestContext? CurrentQuest => Quests.Find(quest => !quest.Completed);

    /// <summary>Setting it tells the backend, which can only mark a quest line as read.</summary>
    public virtual bool HasUnreadContent
    {
        get => pendingUpdate_HasUnreadContent ?? Detail.HasUnreadContent;
        // Returns before the request is done, so the caller doesn't learn of a failure here.
        set => updates.Run(() => UpdateReadFlagAsync(value)).Forget();
    }

    private async FrameTask UpdateReadFlagAsync(bool value)
    {
        // Compared when the update runs, not when the property is set. Setting false again after a
        // successful first request therefore sends nothing.
        if (value == Detail.HasUnreadContent)
            return;

        pendingUpdate_HasUnreadContent = value;
        try
        {
            // The record changes only on success. If it says true and false is set, readers see
            // false during the request, and true again if it fails.
            if (await QuestController.Instance.MarkQuestLineAsRead(Detail))
                Detail.HasUnreadContent = value;
        }
        finally
        {
            // Runs on success, failure and exceptions, so the getter always goes back to the
            // record.
            pendingUpdate_HasUnreadContent = null;
        }
    }
}
