/*
 * Uses the exposition context, but exposes the inherited BaseObjective as IntroObjective or null.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

public class IntroObjectiveDetail : BaseObjectiveDetail<ExpositionObjectiveContext>
{
    [JsonIgnore] public IntroObjective? IntroObjective => BaseObjective as IntroObjective;
}
