namespace OskelShared.Package.Simulation;

/// <summary>Tracks the tasks that a battle has started and does not await.</summary>
public interface IGameTaskManagementService
{
    void RegisterTask(Task task, string? description);
    void CheckRegisteredTasks();
    Task CompleteAllRemainingTasks();

    public readonly record struct TaskEntry(Task? Task, string? Description)
    {
        public const string DefaultDescription = "<No Description>";
    }
}
