using log4net;

namespace Trailvex.Server;

/// <summary>The run, its commands and its end.</summary>
internal sealed partial class Match
{
    private static readonly TimeSpan betweenSaves = TimeSpan.FromSeconds(5);

    /// <summary>The timeout for the last objective and the outro. By then clients have ended the run themselves.</summary>
    private static readonly TimeSpan longestOvertime = TimeSpan.FromMinutes(5);

    private static readonly ILog log = LogManager.GetLogger(nameof(Match));

    private MatchBattle? battle;
    private DateTimeOffset runBegan;
    private TimeSpan sinceSave;
    private int enemiesSaved;

    /// <summary>Credits what the player has earned so far.</summary>
    public async FrameTask<bool> Settle(MatchPlayer player, bool completed = false)
    {
        if (battle is null || !player.IsEarning || Phase == MatchPhase.Over)
            return false;
        HandOver(player, completed);
        await World.Players.Read(player.Id, _ => true);
        return true;
    }

    /// <summary>Ends the match at once, with what has been earned.</summary>
    public async FrameTask<bool> Stop()
    {
        foreach (var player in Members)
        {
            PayOutro(player);
            await SettleFinal(player, completed: battle is { OutroPlayed: true } && SeesEnd(player));
        }
        Dispose();
        return true;
    }

    protected override async FrameTask Run(MatchPlayer player, BaseServerCommand command, CommandAnswer answer)
    {
        switch (command)
        {
            case MotionTrackerInitializeCommand setup:
                RequireRun();
                answer.Succeed(player.Motion.Begin(setup));
                break;
            case MotionTrackerUpdateCommand when Phase is MatchPhase.Settlement or MatchPhase.Over:
                answer.Succeed(player.Motion.Add(new([], []), runBegan)); // the client keeps sending until it receives the end; these readings no longer count
                break;
            case MotionTrackerUpdateCommand readings:
                RequireRun();
                answer.Succeed(player.Motion.Add(readings, runBegan));
                break;
            case FetchBattlePlayerProfileDetailsRequest:
                await Settle(player);
                answer.Succeed(await RunView.Profile(player.Account.Known, Summarize(player)));
                break;
            case LeaveBattleRequest:
                answer.Succeed(await LeavePermanently(player));
                break;
            case SetPlayerRoleAndLoadoutRequest request when Phase == MatchPhase.Lobby:
                await Equip(player, request, answer);
                break;
            case FastForwardRequest request:
                if (!World.Options.AllowDebugCommands || World.Options.Environment == ApplicationEnvironment.Production)
                    throw new Refusal(PlayFabErrorCode.EntityNotAllowed, "Time can't be moved here.");
                battle?.FastForward(request.TimeAmount);
                answer.Succeed();
                break;
            default:
                throw new Refusal(PlayFabErrorCode.InvalidParams, "This can't be done in a match now.");
        }
    }

    /// <summary>Unlike a lost connection this ends the player's earnings, so the answer is all that the run pays.</summary>
    private async FrameTask<BattlePlayerProfileDetails> LeavePermanently(MatchPlayer player)
    {
        var run = Summarize(player);
        PayOutro(player);
        var settled = Settle(player, completed: battle is { OutroPlayed: true });
        player.Account.IsWithdrawn = true;
        await settled;
        return await RunView.Profile(player.Account.Known, run);
    }

    /// <summary>The outro counts as the end of the run, and is paid in full, also to whom it ends early.</summary>
    private void PayOutro(MatchPlayer player)
    {
        SetParameters(player, Members.Count(member => member.IsEarning));
        EventParameters.CurrentMission = new(Mission);
        if (player.IsEarning)
            battle!.PayOutro(player.Character!);
    }

    private void RequireRun()
    {
        if (Phase is not (MatchPhase.Countdown or MatchPhase.Run))
            throw new Refusal(PlayFabErrorCode.PlayerNotInGame, "There is no run.");
    }

    private void BeginRun()
    {
        SendToAll(new LobbyEndDetail());
        (Phase, left, runBegan) = (MatchPhase.Countdown, startDelay, Clock.SteadyUtcNow);
        var runners = Present.ToList();
        runners.ForEach(player => player.Character = new RunnerCharacter(player, Mission));
        battle = new MatchBattle(
            World, Id, mission, Length, runners.Select(player => player.Character!), bots, status => SendToAll(status), () => Finish().Forget());
        battle.Start();
        log.Info($"Match {Id} begins: {Mission.Name} with {string.Join(", ", runners.Select(player => player.Id))} and {bots.Count} bots.");
        foreach (var player in runners)
        {
            SetParameters(player, runners.Count);
            player.Character!.OnMissionStarted().Forget();
        }
    }

    private void StepRun()
    {
        if (battle!.TotalTimeElapsed >= Length + longestOvertime)
        {
            log.Error($"The mission {Mission.Name} doesn't come to its end.");
            battle.Dispose();
        }
        Members.ForEach(player => player.Move()); // in every step: without readings a runner stops
        battle.Update(StepTime);
        sinceSave += StepTime;
        // A beaten enemy pays at once, and its rewards are written soon. After a crash the stored summary must have that enemy too.
        if (sinceSave < betweenSaves && battle.EnemiesDefeated == enemiesSaved)
            return;
        (sinceSave, enemiesSaved) = (TimeSpan.Zero, battle.EnemiesDefeated);
        foreach (var player in Members)
            Save(player);
    }

    private void Save(MatchPlayer player)
    {
        if (!player.IsEarning || !player.Credit.IsCompleted)
            return;
        HandOver(player, completed: false);
        World.Players.Write(player.Id).Forget();
    }

    /// <summary>Queues the run's totals, to be credited with the player's other pending updates.</summary>
    private void HandOver(MatchPlayer player, bool completed)
    {
        var run = Summarize(player);
        player.Credit = World.Players.Tell(player.Id, call => RunRecords.Credit(call, run, completed));
    }

    /// <summary>The final settlement. If the write fails it is retried later, and the player still gets the end of the match.</summary>
    private async FrameTask SettleFinal(MatchPlayer player, bool completed)
    {
        try
        {
            await Settle(player, completed);
        }
        catch (Exception error)
        {
            log.Error("A run could not be settled at its end.", error);
        }
    }

    /// <summary>Resumes a player who has reconnected. The running objective is not resent; the client waits for the next one.</summary>
    private void Return(MatchPlayer player)
    {
        if (Phase == MatchPhase.Over)
        {
            SendEnd(player).Forget();
            return;
        }
        if (player.Character is null)
        {
            player.Character = new RunnerCharacter(player, Mission);
            battle!.Join(player.Character);
        }
        battle!.ShowAll();
    }

    private async FrameTask Finish()
    {
        Phase = MatchPhase.Settlement;
        var runners = Members.FindAll(player => player.IsEarning);
        foreach (var player in runners)
        {
            SetParameters(player, runners.Count);
            EventParameters.CurrentMission = new(Mission);
            await SettleFinal(player, completed: SeesEnd(player));
        }
        Phase = MatchPhase.Over;
        log.Info($"Match {Id} is over after {battle!.TotalTimeElapsed:m':'ss}.");
        foreach (var player in Present)
            SendEnd(player).Forget();
        await FrameTask.Delay(closeSocketsAfter);
        CloseSockets();
        await FrameTask.Delay(openAfterEnd - closeSocketsAfter);
        onOver(this);
    }

    /// <summary>Whether the player is here or can still come back.</summary>
    private bool SeesEnd(MatchPlayer player) => player.IsPresent || Clock.Elapsed - player.LostAt < openAfterEnd;

    private async FrameTask SendEnd(MatchPlayer player) => player.Send(await RunView.End(player.Account.Known, Summarize(player)));

    private GetRunRewardsResponse Summarize(MatchPlayer player)
    {
        var objectives = battle?.GameContext.ObjectiveLog!.GetPlayerObjectiveLogs(player.Id) ?? [];
        var (distance, time) = (player.Motion.TotalDistance, battle?.TotalTimeElapsed ?? default);
        return new()
        {
            MatchId = Id,
            TitlePlayerId = player.Id,
            ContentDefinitionId = Mission.Id,
            MissionAreaId = Area.Id,
            Points = objectives.Sum(objective => objective.Points),
            PercentSuccess = PlayerObjectiveLog.PercentSuccess(objectives),
            EnemiesDefeated = battle?.EnemiesDefeated ?? 0,
            PlayTime = time,
            TotalDistanceKm = distance.Kilometers,
            AvgSpeedKmPerHr = time > TimeSpan.Zero ? (distance / time).KilometersPerHour : 0,
            MissionObjectives = objectives,
        };
    }

    private static void SetParameters(MatchPlayer player, int people)
    {
        EventParameters.TotalHumanPlayerCount = new IntValue(people);
        EventParameters.PlayerIsInParty = new BooleanValue(player.Entrant.PartySize > 0);
        EventParameters.PlayerPartySize = new IntValue(player.Entrant.PartySize);
        EventParameters.PlayerIsLeaderOfParty = new BooleanValue(player.Entrant.LeadsParty);
    }
}
