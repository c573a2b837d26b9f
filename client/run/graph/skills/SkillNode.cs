/*
 * Turns skill messages from the controller into graph signals. A derived class passes its message
 * type to the constructor; OnSkillEffectApplied drops other types, stores the detail and signals
 * Output. Connected nodes then read ports, which ValueOf computes on demand from the stored detail
 * rather than from the port fields. Player ports also rely on the current run, which Initialize
 * must have captured.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using static OskelShared.Package.Rules.SendSkillEffectAppliedDetailMessage;

namespace Trailvex.Client.Run;

/// <summary>Triggers the graph on one type of skill message, of a player or an enemy, and outputs its details.</summary>
public abstract class SkillNode(MessageType message) : StarterNode
{
    [Output, NotAuthored] public EmptyIO? Output;

    /// <summary>Writes a line whenever the node is triggered.</summary>
    public new bool Log;

    [Output, NotAuthored] public bool IsLocalPlayer;
    [Output, NotAuthored] public bool IsRemotePlayer1;
    [Output, NotAuthored] public bool IsRemotePlayer2;
    /// <summary>
    /// When true, both remote ports are false and Role is empty.
    /// </summary>
    [Output, NotAuthored] public bool IsNpc;
    [Output, NotAuthored] public string? Role;
    [Output, NotAuthored] public string? ID;
    [Output, NotAuthored] public string? EffectType;
    [Output, NotAuthored] public SoundSwitch? GearName;
    [Output, NotAuthored] public SoundSwitch? SkillMusic;
    [Output, NotAuthored] public SoundSwitch? SkillName;
    [Output, NotAuthored] public float Impact;
    /// <summary>
    /// Taken from the effect's definition by Expect, while Impact is the value reported in the
    /// message.
    /// </summary>
    [Output, NotAuthored] public float ExpectedImpact;
    [Output, NotAuthored] public float TotalImpact;
    [Output, NotAuthored] public float TotalExpectedImpact;

    /// <summary>Seconds between two impacts.</summary>
    [Output, NotAuthored] public float Frequency;

    /// <summary>In seconds.</summary>
    [Output, NotAuthored] public double MaxTime;
    [Output, NotAuthored] public double Cooldown;

    /// <summary>The last message that triggered the node; it outlives the run.</summary>
    protected SkillEffectAppliedDetail? currentDetail;

    /// <summary>
    /// Captured in Initialize and needed only to look up roles; null when the run is not a battle
    /// run.
    /// </summary>
    private BattleActiveRun? battleActiveRun;

    /// <summary>The messages that trigger the node.</summary>
    public virtual MessageType Message => message;

    /// <summary>
    /// Extra text for the end of the log line. It is read after currentDetail is set, so an
    /// override may use that field.
    /// </summary>
    protected virtual string formattedLogDetails => "";

    public override void Initialize()
    {
        base.Initialize();
        battleActiveRun = ActiveRunController.Instance.CurrentRun as BattleActiveRun;
        // The field Log hides the inherited logger, hence base.Log here and below. The node
        // subscribes even after this error, and still triggers; only roles of players cannot be
        // found.
        if (battleActiveRun == null)
            base.Log.Error("This node only supports battle runs!");
        DownstreamController.Instance.SkillEffectApplied += OnSkillEffectApplied;
    }

    public override void Dispose()
    {
        base.Dispose();
        DownstreamController.Instance.SkillEffectApplied -= OnSkillEffectApplied;
    }

    public virtual void OnSkillEffectApplied(SkillEffectAppliedDetail detail)
    {
        if (!IsEnabled || detail.Message != Message)
            return;
        // Must come before the log line and the signal, since both lead to reads of currentDetail.
        currentDetail = detail;
        if (Log)
            base.Log.Info(Describe(detail));
        SendSignal(nameof(Output));
    }

    /// <summary>
    /// Passes the port on to the string overload, which derived classes override to add ports and
    /// which can count on a detail being present.
    /// </summary>
    protected override object? ValueOf(NodePort port)
    {
        if (currentDetail is { } detail)
            return ValueOf(port.Name, detail);
        // Before the first trigger the value is null, and this counts as an error only in play,
        // not when ports are read outside it.
        if (Loop.IsPlaying)
            base.Log.Error("No information has been set! Accessed a port before the client trigger has happened!");
        return null;
    }

    protected virtual object? ValueOf(string port, SkillEffectAppliedDetail detail)
    {
        switch (port)
        {
            case nameof(IsLocalPlayer):
                return IsLocal(detail);
            case nameof(IsRemotePlayer1):
                return IsRemote(0, detail);
            case nameof(IsRemotePlayer2):
                return IsRemote(1, detail);
            case nameof(IsNpc):
                return detail.IsNpc;
            case nameof(ID):
                return detail.TitleId ?? "";
            case nameof(Role):
                return RoleOf(detail);
            case nameof(GearName):
                return detail.Gear?.NameSwitch;
            case nameof(SkillMusic):
                return detail.Skill?.MusicSwitch;
            case nameof(SkillName):
                // Other players' skills use the remote variant of the switch; the local player and
                // enemies use the normal one.
                return detail.IsNpc || IsLocal(detail) ? detail.Skill?.NameSwitch : detail.Skill?.RemoteNameSwitch;
            case nameof(EffectType):
                return detail.EffectContext?.BaseEffect?.EffectType.ToString() ?? "";
            case nameof(Impact):
                return detail.LastImpact;
            case nameof(TotalImpact):
                return detail.TotalImpact;
            case nameof(ExpectedImpact):
                return Expect(detail).Impact;
            case nameof(TotalExpectedImpact):
                return Expect(detail).Total;
            case nameof(Frequency):
                return Expect(detail).Interval;
            case nameof(MaxTime):
                return detail.MaxActiveTime.TotalSeconds;
            case nameof(Cooldown):
                return detail.CooldownTime.TotalSeconds;
            // Derived classes must handle their own ports before calling base, or the lookup ends
            // here with a warning and null.
            default:
                base.Log.Warn($"Port {port} is not configured!");
                return null;
        }
    }

    private static bool IsLocal(SkillEffectAppliedDetail detail) => detail.TitleId == PlayerController.Instance.Id;

    /// <summary>
    /// The place counts from zero, so place 0 is Remote 1.
    /// </summary>
    private static bool IsRemote(int place, SkillEffectAppliedDetail detail) =>
        !detail.IsNpc && ActiveRunController.Instance.IsRemotePlayer(place, detail.TitleId);

    private string RoleOf(SkillEffectAppliedDetail detail)
    {
        if (detail.IsNpc)
            return "";
        if (battleActiveRun != null && battleActiveRun.Players.TryGetValue(detail.TitleId!, out var player))
            return RemotePlayerVariables.RoleNameOf(player);
        // Reached for an unknown player and for every player outside a battle run.
        base.Log.Error($"Failed to find player {detail.TitleId} in managed list of players");
        return "";
    }

    /// <summary>
    /// Derives the expected figures from the kind of effect. A health effect with Amount 5, used 3
    /// times at an interval of 2 s, gives (5, 15, 2); a modifier with Multiplier 1.5 gives (1.5,
    /// 1.5, 0).
    /// </summary>
    private (float Impact, float Total, float Interval) Expect(SkillEffectAppliedDetail detail)
    {
        switch (detail.EffectContext)
        {
            // Must stay first: an effect without an id gives zeros whatever its type, and no error
            // is logged.
            case null or { EffectId: null or "" }:
                return default;
            case CharacterHealthEffectContext effect:
                return (effect.Amount, effect.Amount * detail.TimesUsed, (float)effect.Interval.TotalSeconds);
            // A multiplier does not add up with use, so the total equals the single value.
            case HealthChangeModifierContext modifier:
                return (modifier.Multiplier, modifier.Multiplier, 0);
            default:
                base.Log.Error($"Type {detail.EffectContext.BaseEffect?.GetType().Name} is not supported!");
                return default;
        }
    }

    private string Describe(SkillEffectAppliedDetail detail)
    {
        // The first match wins, and a character that is neither the local player nor at a remote
        // place is labelled Enemy.
        var who = IsLocal(detail) ? "Player: Local" : IsRemote(0, detail) ? "Player: Remote 1" : IsRemote(1, detail) ? "Player: Remote 2" : "Enemy";
        // Skips the role for an enemy, which also avoids the lookup and its error.
        var role = who == "Enemy" ? "" : $"| Role {RoleOf(detail)} ";
        var expected = Expect(detail);
        return $"[<b>{GetType().Name}</b>] {who} {role}| Skill {detail.Skill?.Name}\n"
            + $"Stats: EffectType {ValueOf(nameof(EffectType), detail)} | Impact {detail.LastImpact}"
            + $" | ExpectedImpact {expected.Impact} | TotalImpact {detail.TotalImpact}"
            + $" | TotalExpectedImpact {expected.Total} | Frequency {expected.Interval}"
            + $" | Max Time {detail.MaxActiveTime.TotalSeconds} | Cooldown {detail.CooldownTime.TotalSeconds} {formattedLogDetails}";
    }
}
