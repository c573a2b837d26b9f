/*
 * Brings the client from a fresh start into a running battle and then lets a test send what a
 * match server would send. The constructor goes the whole way in order: backend answers, world,
 * lobby, local sim, player list, end of the lobby, then frames until the battle view exists. After
 * that, the Tell methods build a message, hand it to RunGame.Receive and step the host, so a test
 * can assert as soon as the call returns. Disposing the stage disposes the game it owns.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using MessageType = OskelShared.Package.Rules.SendSkillEffectAppliedDetailMessage.MessageType;

namespace Trailvex.Client.Tests;

/// <summary>A running battle on the screen, with the test in the place of the match server.</summary>
public sealed class BattleStage : IDisposable
{
    /// <summary>
    /// One object goes into both the profile answer and RunGame.Paces, so the two agree. It is
    /// static and thus shared by all stages: a test that changed it would change later tests too.
    /// </summary>
    private static readonly PlayerProfileSettingsDetail paces = new() { BaselinePaceKmh = 9, FastPaceKmh = 10.5f, SlowPaceKmh = 7 };

    public BattleStage(Action<RunGame>? prepare = null)
    {
        Game.Backend.Answer("GetGameEvents", new GetGameEventsResponse());
        Game.Backend.Answer(
            "LookupPlayerProfile",
            new LookupPlayerProfileResponse { TitlePlayerId = RunGame.PlayerId, PlayerSettings = paces, Assets = new() { InventoryItems = [], Wallet = [] } });
        AuthenticationManagementController.Login!.InfoResultPayload = new() { PlayerProfile = new() { DisplayName = "Ada" } };
        // Runs after the default answers and before the world opens, so a test can replace an
        // answer in time for the first request. DailyTasksTests sets its first task counts this
        // way.
        prepare?.Invoke(Game);
        Game.OpenWorld();
        Game.EnterLobby();
        LocalSimController.Instance.InitializeSim(
            new(null, Assets.Get<ContentDefinition>("missions/TheWeirRoad"), Assets.Get<LocalSimConfig>("local-runs/Calibration"), prepareOnInit: true));
        // Tobi comes first after the player and Halle second; TeammateTests expects them in the
        // first and second teammate slots.
        RunGame.Receive(new PlayerListDetail { Players = [Runner(RunGame.PlayerId, "GaleCleats"), Runner("Tobi", "HushShell"), Runner("Halle", "FernFlask")] });
        RunGame.Receive(new LobbyEndDetail());
        Game.Host.Phone.Speed = 9;
        Game.PlayUntil(() => SceneObject.FindAny<ActiveRunBattlePV>() != null);
        View = SceneObject.FindAny<ActiveRunBattlePV>()!;
        Game.Host.Step(frames: 20); // long enough for the team's introduction
    }

    /// <summary>
    /// Initialized before the constructor's body runs, so the paces are set before the world is
    /// opened.
    /// </summary>
    public RunGame Game { get; } = new() { Paces = paces };
    public ActiveRunBattlePV View { get; }

    /// <summary>Delivers an objective message and steps half a second.</summary>
    public T Tell<T>(string objective, ObjectiveState state = ObjectiveState.InProgress) where T : BaseObjectiveDetail, new()
    {
        var detail = new T { ObjectiveID = Assets.Get<BaseObjective>("objectives/" + objective).Id, State = state };
        // Enemies alone get a starting health. The 200 equals EnemyStartingHealth in TellStatus,
        // so both messages tell of the same full health.
        if (detail is EnemyObjectiveDetail enemy)
            enemy.StartingHealth = 200;
        RunGame.Receive(detail);
        Game.Host.Step(0.1f, 5);
        return detail;
    }

    /// <summary>Delivers the battle status message that the server sends every second.</summary>
    public void TellStatus(float seconds, float team = 400, float enemy = 200, string? facing = null)
    {
        RunGame.Receive(new BattleRunStatusDetail
        {
            RunLength = TimeSpan.FromMinutes(20),
            TimeElapsed = TimeSpan.FromSeconds(seconds),
            TeamHealth = team,
            TeamMaxHealth = 400,
            EnemyHealth = enemy,
            EnemyStartingHealth = 200,
            EnemyObjectiveId = facing == null ? null : Assets.Get<BaseObjective>("objectives/" + facing).Id,
        });
        // Ten steps of 0.1 let one second pass, the interval of the message. The clock in the
        // message doesn't follow from that: the caller passes the elapsed seconds.
        Game.Host.Step(0.1f, 10);
    }

    public void TellSkill(string player, string skill, MessageType message)
    {
        var content = Assets.Get<Skill>("skills/" + skill);
        // The kind of message decides both states, so they can't contradict it: a start goes from
        // WarmUp to Active, a cooldown from Active to Cooldown, and any other kind from Cooldown
        // to Stopped.
        var (now, before) = message switch
        {
            MessageType.OnSkillStart => (SkillContext.State.Active, SkillContext.State.WarmUp),
            MessageType.OnCooldownStart => (SkillContext.State.Cooldown, SkillContext.State.Active),
            _ => (SkillContext.State.Stopped, SkillContext.State.Cooldown),
        };
        RunGame.Receive(new SkillEffectAppliedDetail
        {
            Message = message,
            TitleId = player,
            SkillId = content.Id,
            CurrentState = now,
            PreviousState = before,
            GearId = Assets.Get<Gear>("gear/" + (player == RunGame.PlayerId ? "GaleCleats" : "CairnShell")).Id,
            MaxActiveTime = TimeSpan.FromSeconds(9),
            CooldownTime = TimeSpan.FromSeconds(9),
            EffectContext = (content.DisplayEffect as SkillEffect)?.CreateNewContext(null!),
        });
        Game.Host.Step(0.1f, 3);
    }

    public void Dispose() => Game.Dispose();

    private static PlayerDetail Runner(string id, string gearName)
    {
        // The role is taken from the gear, so role and gear match; a gear without a role fails
        // here.
        var gear = Assets.Get<Gear>("gear/" + gearName);
        return new()
        {
            TitleId = id,
            DisplayName = id == RunGame.PlayerId ? "Ada" : id,
            Nickname = new("Otter", id),
            GearLevel = 2,
            RoleId = gear.Role!.Id,
            GearId = gear.Id,
        };
    }
}
