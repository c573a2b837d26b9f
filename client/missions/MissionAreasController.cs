namespace Trailvex.Client;

/// <summary>The missions that are open at the moment, and the chosen one.</summary>
public partial class MissionAreasController : GameController<MissionAreasController>
{
    /// <summary>The area that the player has chosen last.</summary>
    public MissionArea? CurrentMissionArea => PlayerCustomDataController.Instance.SelectedMissionArea;
}
