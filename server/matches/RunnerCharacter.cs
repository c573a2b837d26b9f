/*
 * Stands for a human player among a match's characters, and links the match to the player's
 * connection and account. Messages for the character go out through its MatchPlayer. Mission,
 * enemy and skill events go to the account through Tell, which first puts this mission in the
 * event parameters, so that the account handles each event with the right mission set.
 */
namespace Trailvex.Server;

/// <summary>A human player's character in a match.</summary>
internal sealed class RunnerCharacter : CharacterContext, IPlayerContext, IRunner
{
    private readonly MatchPlayer player;
    private readonly ContentDefinitionValue mission;

    public RunnerCharacter(MatchPlayer player, ContentDefinition mission)
    {
        (this.player, this.mission) = (player, new(mission));
        TitleEntityId = player.Id;
        BaselinePace = MatchMotionTracker.PacesOf(player.Account).BaselinePaceKmh;
        // Only worn gear of type Gear gives the character equipment; otherwise Equipment is left
        // as it was.
        if (player.Account.Known.EquippedGear is { Item: Gear gear } worn)
            Equipment = [gear.CreateNewContext(this, worn)];
    }

    public IEternalPlayerContext EternalPlayerContext => player.Account;
    public string TitleEntityId { get; set; }
    public IThreadSafe<float> ThreadSafeRunDistance { get; } = new ThreadSafeFloat();
    public float RunDistance => ThreadSafeRunDistance.Value;
    public float BaselinePace { get; set; }
    public override float StartingHealth => HealthOfFirstGear;

    public RunPace CurrentRunPace
    {
        get;
        set
        {
            // Compared before the assignment, so that only a real change marks the character
            // dirty. An earlier mark is kept.
            Dirty |= field != value;
            field = value;
        }
    }

    public override FrameTask SendMessage<Tmessage>(Tmessage message)
    {
        player.Send(message);
        // Nothing is awaited: the task is already complete when the message has been handed over.
        return default;
    }

    public FrameTask OnMissionStarted() => Tell().OnMissionStarted();
    public FrameTask OnMissionCompleted() => Tell().OnMissionCompleted();
    public FrameTask OnEnemyDefeated() => Tell().OnEnemyDefeated();
    public FrameTask OnSkillDealtDamage() => Tell().OnSkillDealtDamage();
    public FrameTask OnSkillHeal() => Tell().OnSkillHeal();
    public FrameTask OnSkillBlockDamage() => Tell().OnSkillBlockDamage();
    public FrameTask OnSkillActivated() => Tell().OnSkillActivated();

    /// <summary>Adds this mission to the event parameters and returns the player to notify.</summary>
    private RunningPlayer Tell()
    {
        EventParameters.CurrentMission = mission;
        return player.Account;
    }
}
