/*
 * Runs a battle frame by frame: Update advances the top-level characters, then applies the
 * battle-wide effects, then lets the task queue drop finished work. The lists and the queue belong
 * to the base class. Both loops walk copies, so a character or an effect may add or remove entries
 * while it runs.
 */
namespace OskelShared.Package.Simulation;

/// <summary>The battle that a run ticks; gear also describes its skills in one.</summary>
public class BattleGameContext(IEternalContext? eternalContext, IMissionObjectiveLogService? objectiveLog, IGameTaskManagementService? gameTaskManager = null)
    : GameContext(objectiveLog, gameTaskManager)
{
    private int currentFrameNumber;

    public override IEternalContext? EternalContext { get; set; } = eternalContext;

    /// <summary>The first team of the battle.</summary>
    public ITeamContext? PlayerTeam
    {
        get
        {
            foreach (var character in GameCharacters)
                if (character is ITeamContext team)
                    return team;
            return null;
        }
    }

    /// <summary>
    /// Null when the battle has no team or its first team has no objectives.
    /// </summary>
    public IObjectiveContext? CurrentObjective => PlayerTeam?.Objectives.FirstOrDefault();

    /// <summary>Returns at once; a failed send is only logged.</summary>
    public override void BroadcastMessage<Tmessage>(Tmessage message) => SendToAll(message).Forget();

    public override void Update(TimeSpan elapsedTime)
    {
        currentFrameNumber++;
        Tracelog.Current.Log("------ Start of tracelogs for frame {FrameNumber} ------", currentFrameNumber);

        // A character added during this loop gets its first update in the next frame, and one
        // removed meanwhile is still updated in this one.
        using (var characters = new Snapshot<ICharacterContext>(GameCharacters))
            foreach (var character in characters.Items)
                character.Update(elapsedTime);

        Tracelog.Current.Log("Game context start processing global effects.");
        // Copied only after the characters have run, so an effect that they add is applied in this
        // same frame.
        using (var effects = new Snapshot<IEffectContext>(GameEffects))
            foreach (var effect in effects.Items)
                effect.Apply(elapsedTime, this);

        GameTaskManager.CheckRegisteredTasks();
        Tracelog.Current.Log("------ End of tracelogs for frame {FrameNumber} ------", currentFrameNumber);
    }

    /// <summary>Always null: only a game mode has singleton characters.</summary>
    public override CharacterContextValue? GetSingletonCharacterForSubject(Subject subject) => null;

    public void ResetDirty()
    {
        // Walks the live list, so a character's ResetDirty must not add or remove characters.
        foreach (var character in GameCharacters)
            character.ResetDirty();
    }
}
