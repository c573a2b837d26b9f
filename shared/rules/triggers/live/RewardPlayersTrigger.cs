/*
 * Applies one configured reward to whoever the context stands for. An IEternalPlayerContext goes
 * to RewardAsync, which awaits the reward; any other context is reduced to its character and
 * handled synchronously in RewardCharacter. That method rewards a player directly and a team
 * member by member, both through ApplyTo. Reward must be set before firing.
 */
namespace OskelShared.Package.Rules;

/// <summary>Gives a reward to a player, or to every player of a team.</summary>
public class RewardPlayersTrigger : Trigger,
    IFiredIn<SkillContext>, IFiredIn<ObjectiveContext>, IFiredIn<ExpositionObjectiveContext>, IFiredIn<ICharacterContext>,
    IFiredIn<IEternalPlayerContext>
{
    [DynamicContext] public BaseReward? Reward;

    /// <summary>A persistent player's reward is started and not waited for.</summary>
    protected internal override void Fire<C>(C context)
    {
        if (context is IEternalPlayerContext player)
            RewardAsync(player).RaiseOrForget();
        else
            RewardCharacter(ContextOwners.CharacterOf(context));
    }

    protected internal override FrameTask FireAsync<C>(C context)
    {
        if (context is IEternalPlayerContext player)
            return RewardAsync(player);
        // The character path has nothing to await, so the work is done when the completed task is
        // returned.
        Fire(context);
        return FrameTask.CompletedTask;
    }

    private void RewardCharacter(ICharacterContext? character)
    {
        using var trace = Tracelog.Current.StartNewContext(nameof(RewardPlayersTrigger));
        // A null character, or one such as an enemy, falls to the default case, which only logs.
        switch (character)
        {
            case IPlayerContext player:
                ApplyTo(player, "Processed reward for player.", player.TitleEntityId);
                break;
            case ITeamContext team:
                var members = team.Members;
                foreach (var member in members.OfType<IPlayerContext>())
                    ApplyTo(member, "Processed reward for player on team.");
                Tracelog.Current.Log("Processed reward for {0} players on team.", members.Count);
                break;
            default:
                Tracelog.Current.Log("No rewards will be given out because the character is neither a player nor a team.");
                break;
        }
    }

    private void ApplyTo(IPlayerContext player, string message, params object?[] arguments)
    {
        Reward!.ApplyReward(player);
        // Opened after the reward is applied, so the player's ids go with the log line below and
        // not with anything logged during ApplyReward.
        using var trace = Tracelog.Current.StartNewContext("Player",
        [
            new("PlayerTitleEntityId", player.TitleEntityId),
            new("PlayerAccountId", player.EternalPlayerContext?.MasterAccountId),
        ]);
        Tracelog.Current.Log(message, arguments);
    }

    private async FrameTask RewardAsync(IEternalPlayerContext player)
    {
        await Reward!.ApplyReward(player);
        // Reached only after the await, so a reward that throws leaves no success line.
        Tracelog.Current.Log(
            "Processed rewards for eternal player {DisplayName} with title player id {PlayerTitleEntityId} and account id {PlayerAccountId}",
            player.DisplayName, player.TitlePlayerId, player.MasterAccountId);
    }
}
