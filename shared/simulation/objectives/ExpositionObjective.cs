/*
 * Defines an objective that ends by time alone, and creates the running context for it. The
 * context keeps a reference to this content, while state and elapsed time live in the context.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A piece of the story that the players run through.</summary>
[ExpositionObjectiveContext]
public class ExpositionObjective : BaseObjective<ExpositionObjectiveContext>
{
    [JsonIgnore, RequireEvent] public SoundEvent? Start;
    [JsonIgnore, RequireState] public SoundState? State;

    public override IObjectiveContext CreateNewContext(ICharacterContext contextOwner, TimeSpan waitTimeAfterObjective) =>
        new ExpositionObjectiveContext { TheObjective = this, Owner = contextOwner, WaitTimeAfterObjective = waitTimeAfterObjective };
}
