namespace OskelShared.Package.Model.GameEvents;

public class ClaimEventRewardsResponse : BaseRunRewardsResponse
{
    /// <summary>The event after the claim.</summary>
    public GameEventDetail? GameEvent { get; set; }
}
