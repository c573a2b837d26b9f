namespace OskelShared.Package.Rules;

/// <summary>
/// Marks a persistent player to whom rewards are really granted: the one of the game service.
/// For everybody else applying a reward only leaves a line in the trace.
/// </summary>
public interface IGrantsRewards;
