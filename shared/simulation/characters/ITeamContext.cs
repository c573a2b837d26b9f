namespace OskelShared.Package.Simulation;

/// <summary>A character that is a team of others.</summary>
public interface ITeamContext : ICharacterContext
{
    int Points { get; set; }
    int CompletedObjectives { get; }
    bool HasSetBaseline { get; }
    int CompletedEnemyObjectives { get; }

    /// <summary>A copy of the list.</summary>
    List<ICharacterContext> Members { get; }

    void AddTeamMember(ICharacterContext member);
    void RemoveTeamMember(ICharacterContext member);

    /// <summary>Tells every player of the team that an enemy has been defeated.</summary>
    FrameTask OnEnemyDefeated();
}
