using Newtonsoft.Json.Converters;

namespace Trailvex.Server;

/// <summary>One task of a player's live event. Points count only in the event's window, and up to the task's own limit.</summary>
public sealed class PlayerEventTask : GameEventTaskDetail
{
    public override void AddPoints(int points)
    {
        if (Content is not { EnableTaskPointsAndRewards: true } task || EventDetail is not PlayerEvent { IsOpen: true, AdmitsPlayer: true })
            return;
        Points = (int)Math.Clamp(Points + (long)points, 0, task.NoMaximumTaskPoints ? int.MaxValue : task.MaximumTaskPoints);
    }

    /// <summary>Reads the tasks of a stored event as this class.</summary>
    internal sealed class Creation : CustomCreationConverter<GameEventTaskDetail>
    {
        public override GameEventTaskDetail Create(Type objectType) => new PlayerEventTask();
    }
}
