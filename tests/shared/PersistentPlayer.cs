/*
 * Holds a player's state in plain properties and serves it through interfaces that tests hand to
 * the shared code. Context is a Stub over this object, so a call on it ends at the public member
 * here with the same name; renaming one silently turns the answer into a default. Event, quest
 * task and map lead back to that same Context, so a change to a property is seen through all of
 * them.
 */
namespace OskelShared.Tests;

/// <summary>A fake of one player's backend state, with contexts for quests, live events and the map.</summary>
public sealed class PersistentPlayer
{
    private readonly Dictionary<VariableDefinition, IValue?> variables = [];

    public PersistentPlayer()
    {
        // The stub only keeps the reference and looks members up at each call, so it can be made
        // before the rest is filled in.
        Context = Stub.Of<IEternalPlayerContext>(this);
        Event = new GameEventDetail { Owner = Context, ContextId = "event", Tasks = [new() { ContextId = "task" }] };
        EventTask = Event.Tasks[0];
        // Built from anonymous objects: the task leads to its quest, the quest to its line and the
        // line to the owner.
        QuestTask = Stub.Of<IEternalQuestTaskContext>(new
        {
            Progress = 3,
            QuestContext = Stub.Of<IEternalQuestContext>(new { QuestLineContext = Stub.Of<IEternalQuestLineContext>(new { Owner = Context }) }),
        });
        Barricade = new() { ElementId = "barricade", Health = 4, StartingHealth = 5 };
        // The id must equal that of the barricade, which makes it the element the player stands
        // on.
        Map = new() { RootNode = Barricade, Player = new() { Owner = Context, CurrentMapElementId = "barricade" } };
        // Map, player and barricade refer to one another, so the links back are set once the map
        // exists.
        Map.Player.MapDetail = Map;
        Barricade.MapDetail = Map;
    }

    public IEternalPlayerContext Context { get; }
    public GameEventDetail Event { get; }
    public GameEventTaskDetail EventTask { get; }
    public IEternalQuestTaskContext QuestTask { get; }
    public SingleplayerPathroverMapDetail Map { get; }
    public MapBarricadeObstaclePlatformNodeDetail Barricade { get; }

    public string TitlePlayerId => "ada";
    public string? DisplayName { get; set; } = "Ada";
    public int PlayerLevel { get; set; } = 7;
    public int PlayerExp { get; set; } = 250;
    public bool PlayerRegistered { get; set; }
    public bool PlayerVerified { get; set; }
    public string? Wallet { get; set; }
    public string? EquippedGear { get; set; }
    public InMemoryPlayerInventory Inventory { get; } = new();
    public List<IEternalQuestLineContext> QuestLines { get; } = [];

    /// <summary>When true, backend calls never complete.</summary>
    public bool Offline { get; set; }

    /// <summary>
    /// Lets a test check how often the variables were loaded.
    /// </summary>
    public int VariableLoads { get; private set; }

    public FrameTask<IPlayerInventory> GetInventory() => Answer<IPlayerInventory>(Inventory);
    public FrameTask<GetPlayerRoleAndLoadoutResponse> GetRoleAndGear() =>
        Answer(new GetPlayerRoleAndLoadoutResponse { GearItemInstanceId = EquippedGear });
    public FrameTask<string?> GetLinkedExternalWalletAddressAsync(WalletAddressType type) => Answer(Wallet);
    public FrameTask<List<IEternalQuestLineContext>> GetQuestLineContexts(List<QuestLine> questLines) => Answer(QuestLines);

    /// <summary>
    /// Doesn't go through Answer, so it completes even when Offline is set.
    /// </summary>
    public FrameTask LoadEternalVariables()
    {
        VariableLoads++;
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// A variable set to null reads as its starting value again, just like one never set.
    /// </summary>
    public IValue? GetValue(VariableDefinition variable) => variables.GetValueOrDefault(variable) ?? variable.StartingValue;
    public void SetValue(VariableDefinition variable, IValue? value) => variables[variable] = value;

    /// <summary>Puts an item into the inventory, with a level when it is gear.</summary>
    public InventoryItemInstance Give(BaseItem item, int quantity = 1, int? level = null)
    {
        // Only the first granted instance is returned, and only it receives the level, stored as
        // text.
        var instance = Inventory.GrantItem(item, null, quantity).GetAwaiter().GetResult()[0];
        return level == null
            ? instance
            : Inventory.UpdateItemInstanceData(instance.InstanceId!, new() { ["Level"] = level.ToString() }).GetAwaiter().GetResult()!;
    }

    /// <summary>
    /// Nothing keeps the source, so its task stays pending for good. Offline is read at the call:
    /// setting it back later doesn't release calls already waiting.
    /// </summary>
    private FrameTask<T> Answer<T>(T answer) => Offline ? new FrameTaskSource<T>().Task : FrameTask<T>.FromResult(answer);
}
