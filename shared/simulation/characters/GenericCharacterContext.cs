/*
 * Runs the base character update inside a named trace context, which is closed even when the
 * update throws.
 */
namespace OskelShared.Package.Simulation;

public class GenericCharacterContext : CharacterContext
{
    public override void Update(TimeSpan elapsedTime)
    {
        using (Tracelog.Current.StartNewContext("GenericCharacterContext", TraceDetails))
            base.Update(elapsedTime);
    }
}
