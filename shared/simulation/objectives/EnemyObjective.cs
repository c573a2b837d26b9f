using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An enemy to defeat.</summary>
public class EnemyObjective : Objective
{
    [JsonIgnore, RequireSwitch] public SoundSwitch? NameSwitch;
    public EnemyNpc? Enemy;

    /// <summary>The picture after a fight that the team has won.</summary>
    [JsonIgnore] public SpriteAssetReference? BeatenPortraitReference;

    public override async FrameTask ReleaseCached()
    {
        await base.ReleaseCached();
        await (BeatenPortraitReference?.ReleaseCached() ?? FrameTask.CompletedTask);
    }
}
