namespace OskelShared.Package.Simulation;

/// <summary>Anything in a battle that has health, objectives and gear.</summary>
public interface ICharacterContext : IVariableContext, IDirty
{
    /// <summary>Rewrites every change of this character's health before it is stored.</summary>
    ModifierCollection<float> OnHealthChange { get; }

    /// <summary>Null once the character has been removed from its battle.</summary>
    IGameContext? GameContext { get; }

    /// <summary>The team of a team member; null for a top-level character.</summary>
    ICharacterContext? Owner { get; }

    float Health { get; set; }
    float StartingHealth { get; }

    /// <summary>A copy of the list.</summary>
    List<IObjectiveContext> Objectives { get; }

    List<GearContext> Equipment { get; set; }

    /// <summary>The character that changed this character's health last.</summary>
    ICharacterContext? LastInteractedCharacter { get; set; }

    void AddObjective(IObjectiveContext objective);
    void RemoveObjective(IObjectiveContext objective);
    FrameTask SendMessage<Tmessage>(Tmessage message) where Tmessage : BaseJsonObject;
    void Update(TimeSpan elapsedTime);
}
