namespace Trailvex.Server;

/// <summary>A player with a place in a match.</summary>
internal sealed class MatchPlayer(Entrant entrant, RunningPlayer account) : RoomMember(entrant.TitlePlayerId), IDisposable
{
    public Entrant Entrant { get; } = entrant;
    public RunningPlayer Account { get; } = account;
    public PlayerMotion Motion { get; } = new(account);

    /// <summary>Null before the run, and for a player who never connected.</summary>
    public RunnerCharacter? Character { get; set; }

    public bool IsEarning => Character is not null && !Account.IsWithdrawn;

    /// <summary>The latest queued settlement.</summary>
    public Task Credit { get; set; } = Task.CompletedTask;

    public PlayerDetail Describe()
    {
        var worn = Account.Known.EquippedGear;
        return new(
            Id, Account.DisplayName, Entrant.Nickname, Account.Known.Account.RoleId, worn?.ItemId, worn.GetGearLevelOrOne(),
            worn?.GetGearExpOrZero(Account.Known.Inventory) ?? 0, worn.GetGearNftDetails())
        {
            Pace = Motion.Pace,
            BaselinePace = MatchMotionTracker.PacesOf(Account).BaselinePaceKmh,
            RunDistance = Motion.TotalDistance.Kilometers,
        };
    }

    /// <summary>Applies the measured pace and distance to the battle character.</summary>
    public void Move()
    {
        if (Character is null)
            return;
        Character.Dirty |= Character.RunDistance != Motion.TotalDistance.Kilometers;
        Character.ThreadSafeRunDistance.Value = Motion.TotalDistance.Kilometers;
        Character.CurrentRunPace = IsPresent ? Motion.Pace : RunPace.Stopped;
        Character.BaselinePace = MatchMotionTracker.PacesOf(Account).BaselinePaceKmh;
    }

    public void Dispose() => Account.Dispose();
}
