/*
 * Treats a group of characters as one character. Adding a member links it to the team and the
 * team's battle, then fires the join trigger; each update runs the team itself first and its
 * members after it. Sums such as StartingHealth are computed from the member list on each read, so
 * they need no upkeep when members come or go.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A team: it updates its members, relays messages to them and adds up their values.</summary>
public class TeamContext : CharacterContext, ITeamContext, IRunner
{
    private readonly List<ICharacterContext> teamMembers = [];

    /// <summary>
    /// Null until CharacterJoinTeamEvent or CharacterLeaveTeamEvent hooks something in.
    /// </summary>
    internal ITrigger<ICharacterContext>? TriggerOnAddTeamMember { get; set; }
    internal ITrigger<ICharacterContext>? TriggerOnRemoveTeamMember { get; set; }

    public int Points { get; set; }
    public bool HasSetBaseline { get; private set; }
    public List<ICharacterContext> Members => [.. teamMembers];

    public override float StartingHealth
    {
        get
        {
            // Counts dead members too, because they stay in the list: members starting with 100
            // and 50 give 150 even after one has died. An empty team gives 0.
            var sum = 0f;
            foreach (var member in teamMembers)
                sum += member.StartingHealth;
            return sum;
        }
    }

    public float RunDistance
    {
        get
        {
            var sum = 0f;
            foreach (var member in teamMembers)
                if (member is IRunner runner)
                    sum += runner.RunDistance;
            return sum;
        }
    }

    public override void ResetDirty()
    {
        base.ResetDirty();
        foreach (var member in teamMembers)
            member.ResetDirty();
    }

    public virtual void AddTeamMember(ICharacterContext member)
    {
        teamMembers.Add(member);
        member.SetOwner(this);
        member.SetGameContext(GameContext);
        // Fires last, so the triggers already see the member in the list with its owner and battle
        // set. They receive the team, not the member.
        TriggerOnAddTeamMember?.Fire(this);
    }

    public void RemoveTeamMember(ICharacterContext member)
    {
        member.SetOwner(null);
        // The leave trigger fires only if the character was in the list.
        if (teamMembers.Remove(member))
            TriggerOnRemoveTeamMember?.Fire(this);
    }

    public override void RemoveObjective(IObjectiveContext objective)
    {
        base.RemoveObjective(objective);
        // A baseline objective that is removed before it has ended does not count. Nothing sets
        // the flag back to false.
        if (objective is ObjectiveContext { TheObjective: SetBaselineObjective, HasEnded: true })
            HasSetBaseline = true;
    }

    public override FrameTask SendMessage<Tmessage>(Tmessage message) => Relay.ToAll(teamMembers, member => member.SendMessage(message));

    /// <summary>
    /// Reaches only direct members that are players; players inside a nested team are not searched
    /// for.
    /// </summary>
    public FrameTask OnEnemyDefeated() => Relay.ToAll(teamMembers.OfType<IPlayerContext>(), player => player.OnEnemyDefeated());

    public override void Update(TimeSpan elapsedTime)
    {
        using (Tracelog.Current.StartNewContext("TeamContext"))
        {
            base.Update(elapsedTime);
            // Iterates over a snapshot, because a member's update may add or remove members, and
            // changing a list during a foreach over it throws.
            using var current = new Snapshot<ICharacterContext>(teamMembers);
            foreach (var member in current.Items)
                if (GameContext is null || member.GameContext is not null)  // a dead member stays in the team but leaves the battle
                    member.Update(elapsedTime);
        }
    }
}
