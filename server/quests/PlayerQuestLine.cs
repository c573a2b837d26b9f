/*
 * Holds the saved state of a quest line, which is its detail and its tasks' variables, and the
 * quest objects built over that state. A line is read from JSON or created from content, and both
 * ways add the quests that the detail lacks. Actions reach just the first quest whose reward is
 * unclaimed. HasChanged tells PlayerQuests to save the line, so code that alters the detail or
 * variables directly must set it.
 */
namespace Trailvex.Server;

/// <summary>One quest line of a player. Only its current quest makes progress.</summary>
public sealed class PlayerQuestLine : ActionListener, IEternalQuestLineContext
{
    private readonly State state;
    private readonly List<PlayerQuest> quests;

    internal PlayerQuestLine(ServerPlayer owner, string json) : this(owner, PlainJson.Read<State>(json)!)
    {
    }

    /// <summary>Creates a newly unlocked quest line.</summary>
    internal PlayerQuestLine(ServerPlayer owner, QuestLine content)
        : this(owner, new State { Line = new() { ContextId = NewId(), ContentId = content.Id, HasUnreadContent = true } }) => HasChanged = true;

    private PlayerQuestLine(ServerPlayer owner, State state)
    {
        (Owner, this.state) = (owner, state);
        // Must precede the conversion below, which makes one quest object per stored detail: a
        // quest added afterwards would have no object and couldn't progress.
        AddNewQuests();
        quests = Detail.Quests.ConvertAll(quest => new PlayerQuest(this, quest));
    }

    public IEternalPlayerContext Owner { get; }
    public QuestLineDetail Detail => state.Line;
    public string ContextId => Detail.ContextId;
    public QuestLine? TheQuestLine => Detail.Content;
    public string TheQuestLineId => Detail.ContentId;
    public List<IEternalQuestContext> AllQuests => [.. quests];
    public List<IEternalQuestContext> IncompleteQuests => [.. quests.Where(quest => !quest.RewardClaimed)];
    public List<IEternalQuestContext> CompletedQuests => [.. quests.Where(quest => quest.RewardClaimed)];
    public IEternalQuestContext? CurrentQuest => Current;

    public bool HasUnreadContent
    {
        get => Detail.HasUnreadContent;
        set
        {
            // Assigning the present value causes no save, and an earlier change stays noted.
            HasChanged |= Detail.HasUnreadContent != value;
            Detail.HasUnreadContent = value;
        }
    }

    /// <summary>
    /// Null once all rewards are claimed. A quest whose tasks are done stays current until its own
    /// reward is claimed, which holds back the quests after it.
    /// </summary>
    internal PlayerQuest? Current => quests.Find(quest => !quest.RewardClaimed);

    internal bool HasChanged { get; set; }

    internal string ToJson() => BaseJsonObject.ToJson(state);

    internal SerializableValueContainer VariablesOf(QuestTaskDetail task)
    {
        // The new container goes into the state at once, so that the task and ToJson share one
        // instance. HasChanged stays as it is: an empty container that isn't saved is simply
        // created again at the next load.
        if (!state.Variables.TryGetValue(task.ContextId, out var variables))
            state.Variables[task.ContextId] = variables = new();
        return variables;
    }

    internal override FrameTask React(PlayerAction action) => Current?.React(action) ?? default;

    /// <summary>Adds the quests that the content has gained since the player unlocked the line.</summary>
    private void AddNewQuests()
    {
        // Quests are matched by content id, so known ones keep their context ids and progress. New
        // ones go to the end: if the content inserts C between A and B, the player's order is A,
        // B, C. Without content, nothing is added.
        foreach (var entry in TheQuestLine?.QuestSequence ?? [])
        {
            if (Detail.Quests.Exists(quest => quest.ContentId == entry.Quest!.Id))
                continue;
            Detail.Quests.Add(new()
            {
                ContextId = NewId(),
                ContentId = entry.Quest!.Id,
                Tasks = entry.Quest.TaskEntries.ConvertAll(task => new QuestTaskDetail { ContextId = NewId(), ContentId = task.Task!.Id }),
            });
            HasChanged = true;
        }
    }

    private static string NewId() => Guid.NewGuid().ToString();

    private sealed class State
    {
        public required QuestLineDetail Line { get; init; }

        /// <summary>By the context id of their task.</summary>
        public Dictionary<string, SerializableValueContainer> Variables { get; init; } = [];
    }
}
