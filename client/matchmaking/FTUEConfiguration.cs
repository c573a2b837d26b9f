using Trailvex.Client.Store;

namespace Trailvex.Client.Matchmaking;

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

        /// <summary>The tutorial has come as far as the configuration says, or has ended.</summary>
        TutorialStateReached = 2,
    }

    private const string UnsupportedStates = "States not supported!";

    /// <summary>Asks a new player for a first pace.</summary>
    public bool PromptUserForFtueBaselinePace;

    /// <summary>While one of them may show, this is the player's next run.</summary>
    public Tutorial[] Tutorials = [];

    public AdvanceState AddPlayers;
    public int AddPlayersTutorialStateReached;
    public AdvanceState StartCountdown;
    public int StartCountdownTutorialStateReached;

    /// <summary>One of its tutorials is showing, and the player has not finished it yet.</summary>
    public bool HasActiveTutorial()
    {
        var tutorials = TutorialController.Instance;
        return Tutorials.Any(tutorial => tutorials.IsTutorialActive(tutorial) && !tutorials.IsCompleted(tutorial));
    }

    /// <summary>The others may join whatever the tutorials do.</summary>
    public bool ValidateAddPlayerStatesSupported(out string errorMessage)
    {
        errorMessage = UnsupportedStates;
        return true;
    }

    /// <summary>The countdown has to wait for a tutorial.</summary>
    public bool ValidateStartCountdownStatesSupported(out string errorMessage)
    {
        errorMessage = UnsupportedStates;
        return StartCountdown != AdvanceState.Never;
    }

    public IEnumerable<string> Check()
    {
        if (!ValidateAddPlayerStatesSupported(out var players))
            yield return players;
        if (!ValidateStartCountdownStatesSupported(out var countdown))
            yield return countdown;
    }
}
