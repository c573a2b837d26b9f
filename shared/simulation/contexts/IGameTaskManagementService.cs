namespace OskelShared.Package.Simulation;

/// <summary>Keeps the work that a battle has started and does not wait for.</summary>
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
