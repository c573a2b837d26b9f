/*
 * Lets an owner run an objective without knowing its concrete type. StartObjective comes before
 * the updates, because it resets the elapsed time.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A character's running objective.</summary>
public interface IObjectiveContext
{
    ICharacterContext? Owner { get; set; }
    ObjectiveState ObjectiveState { get; }
    string? TheObjectiveId { get; }
    string TheObjectiveName { get; }
    TimeSpan TotalElapsedTime { get; }
    void UpdateObjective(TimeSpan elapsedTime);
    void StartObjective();
    void EndObjectiveNow();
}
