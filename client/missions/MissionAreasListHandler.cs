namespace Trailvex.Client.Missions;

/// <summary>The list of missions to choose from.</summary>
public class MissionAreasListHandler
{
    /// <summary>The special lobby in progress.</summary>
    public enum ESpecializedLobbyState
    {
        None = 0,
        NormalFTUE = 1,
        FTUEPaceCalibration = 2,
        FTUEPaceTesting = 3,
        IndoorModeTesting = 4,
    }
}
