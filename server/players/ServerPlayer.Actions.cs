namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    public FrameTask OnPlayerStepsCounted() => React(PlayerAction.StepsCounted);

    /// <summary>Lets live events and quests react; the event parameters say more about the action.</summary>
    internal override async FrameTask React(PlayerAction action)
    {
        await Events.React(action);
        await Quests.React(action);
    }
}
