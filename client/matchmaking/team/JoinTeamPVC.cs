namespace Trailvex.Client;

/// <summary>Takes the player into a friend's party: by code, by invitation or by a link.</summary>
public partial class JoinTeamPVC : KelvadiPVCBehaviour<JoinTeamPV>
{
    /// <summary>The party of a link that is still to be followed.</summary>
    public string? TryingToJoinPartyCode { get; set; }

    /// <summary>Joins the party of <see cref="TryingToJoinPartyCode"/>.</summary>
    public FrameTask TryJoinExistingInvite() => throw new NotImplementedException();
}
