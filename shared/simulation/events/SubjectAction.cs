namespace OskelShared.Package.Simulation;

/// <summary>An action, and on whose context it runs.</summary>
public class SubjectAction
{
    public Subject? Subject;
    public ITrigger? Action;
}
