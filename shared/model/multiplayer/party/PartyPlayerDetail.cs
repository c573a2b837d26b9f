/*
 * Extends the shared player data with the member's readiness and whether they lead the party.
 */
namespace OskelShared.Package.Model.Multiplayer.Party;

/// <summary>A member of a party.</summary>
public class PartyPlayerDetail : BasePlayerDetail
{
    public PartyPlayerDetail()
    {
    }

    /// <summary>
    /// Passes identity, role and gear to the base. The two flags at the end are both bool, so
    /// swapped arguments still compile.
    /// </summary>
    public PartyPlayerDetail(
        string? titleId,
        string? displayName,
        string? roleId,
        string? gearId,
        int gearLevel,
        int gearExp,
        GearNftDetails? gearNftDetails,
        bool ready,
        bool leader)
        : base(titleId, displayName, roleId, gearId, gearLevel, gearExp, gearNftDetails)
    {
        Ready = ready;
        Leader = leader;
    }

    public bool Ready { get; set; }
    public bool Leader { get; set; }
}
