namespace Trailvex.Client;

/// <summary>Shows one player: level, best gear, statistics.</summary>
public class ProfilePVC : KelvadiPVCBehaviour<ProfilePV>
{
    /// <summary>Whose profile it is; the own one when there is none. Set before each push.</summary>
    public string? TitleID { get; set; }

    public bool ShowsLocalPlayer => string.IsNullOrEmpty(TitleID) || TitleID == playerController.Id;
}
