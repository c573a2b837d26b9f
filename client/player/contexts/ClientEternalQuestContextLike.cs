using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>What quest lines, quests and tasks have in common here: the backend counts, so nothing that happens changes them.</summary>
public abstract class ClientEternalQuestContextLike
{
    public virtual FrameTask OnMissionStarted() => default;
    public virtual FrameTask OnMissionCompleted() => default;
    public virtual FrameTask OnEnemyDefeated() => default;
    public virtual FrameTask OnSkillDealtDamage() => default;
    public virtual FrameTask OnSkillHeal() => default;
    public virtual FrameTask OnSkillBlockDamage() => default;
    public virtual FrameTask OnSkillActivated() => default;
    public virtual FrameTask OnGearUpgraded() => default;
    public virtual FrameTask OnPlayerLevelUp() => default;
    public virtual FrameTask OnGearExpEarned() => default;
    public virtual FrameTask OnPlayerExpEarned() => default;
    public virtual FrameTask OnPlayerLogin() => default;
    public virtual FrameTask OnDistanceTraveled() => default;

    public virtual void SetValue(VariableDefinition variableDefinition, IValue? value)
    {
    }

    public virtual void SetValues(List<VariableValuePair>? variableValues)
    {
    }
}
