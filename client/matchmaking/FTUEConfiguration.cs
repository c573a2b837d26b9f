namespace Trailvex.Client;

/// <summary>The lobby of a first run, which keeps step with the tutorials.</summary>
public class FTUEConfiguration : LobbyConfiguration, IAuthoredCheck
{
    /// <summary>What a step of the lobby waits for.</summary>
    public enum AdvanceState
    {
        /// <summary>Nothing.</summary>
        Never = 0,

        /// <summary>No tutorial is showing.</summary>
        TutorialCompletion = 1,

        /// <summary>The tutorial has come as far as the configuration says.</summary>
        TutorialStateReached = 2,
    }

    /// <summary>Asks a new player for a first pace.</summary>
    public bool PromptUserForFtueBaselinePace;

    /// <summary>While one of them may show, this is the player's next run.</summary>
    public Tutorial[] Tutorials = [];

    public AdvanceState AddPlayers;
    public int AddPlayersTutorialStateReached;
    public AdvanceState StartCountdown;
    public int StartCountdownTutorialStateReached;

    public IEnumerable<string> Check() => StartCountdown == AdvanceState.Never ? ["The countdown has to wait for a tutorial."] : [];
}
