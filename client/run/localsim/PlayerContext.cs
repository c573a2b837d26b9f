using Trailvex.Client.Host;

namespace Trailvex.Client.Run;

/// <summary>A person's character in a battle on this phone.</summary>
public class PlayerContext(string titleID, bool isLocal) : CharacterContext, IPlayerContext, IRunner
{
    private readonly ThreadSafeFloat runDistance = new();
    private RunPace playerPace;

    /// <summary>Whether this is the local player, who receives the battle's messages.</summary>
    public bool IsLocalPlayer { get; } = isLocal;

    /// <summary>Always null: a local battle grants no rewards.</summary>
    public IEternalPlayerContext? EternalPlayerContext => null;

    public string TitleEntityId { get; set; } = titleID;

    /// <summary>Setting it puts the player into the next status, also when the pace is the same.</summary>
    public RunPace CurrentRunPace
    {
        get => playerPace;
        set
        {
            playerPace = value;
            Dirty = true;
        }
    }

    public IThreadSafe<float> ThreadSafeRunDistance => runDistance;
    public float RunDistance => runDistance.Value;
    public float BaselinePace { get; set; }
    public float BaselineSpeed => BaselinePace;
    public List<RunReward> RunRewards => [];
    public override float StartingHealth => HealthOfFirstGear;

    /// <summary>The message arrives one frame later, as if a server had sent it.</summary>
    public override async FrameTask SendMessage<Tmessage>(Tmessage message)
    {
        await FrameTask.NextFrame();
        if (IsLocalPlayer)
            DownstreamController.Instance.SimulateReceivedMessage(message);
    }

    public FrameTask OnMissionStarted() => FrameTask.CompletedTask;
    public FrameTask OnMissionCompleted() => FrameTask.CompletedTask;
    public FrameTask OnEnemyDefeated() => FrameTask.CompletedTask;
    public FrameTask OnSkillDealtDamage() => FrameTask.CompletedTask;
    public FrameTask OnSkillHeal() => FrameTask.CompletedTask;
    public FrameTask OnSkillBlockDamage() => FrameTask.CompletedTask;
    public FrameTask OnSkillActivated() => FrameTask.CompletedTask;
    public FrameTask OnGearUpgraded() => FrameTask.CompletedTask;
    public FrameTask OnGearExpEarned() => FrameTask.CompletedTask;
}
