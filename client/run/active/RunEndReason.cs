namespace Trailvex.Client.Run;

/// <summary>Why a run has ended.</summary>
public enum RunEndReason
{
    /// <summary>The mission is over.</summary>
    GameEnd = 0,

    /// <summary>The run's length was exceeded without an end message from the server.</summary>
    GameEnd_ExceededEndTimeThreshold = 1,
    Quit_Lobby = 2,
    Quit_Running = 3,
    Cheating_UnnaturalSpeed = 4,
    Cheating_UnnaturalSpeedSlow = 5,
    Connection_Error = 6,
    Connection_No_Internet = 7,
    Connection_No_Messages = 8,
    Quit_Running_With_Error = 9,
    Forced_Logout = 10,
}
