using Trailvex.Client.Store;

namespace Trailvex.Client.Matchmaking;

/// <summary>Configures the lobby of a first-time (FTUE) run, whose steps wait for the tutorials.</summary>
public class FTUEConfiguration : LobbyConfiguration, IAuthoredCheck
{
    /// <summary>What a step of the lobby waits for.</summary>
    public enum AdvanceState
    {
        /// <summary>The step does not wait.</summary>
        Never = 0,

        /// <summary>The step waits until no tutorial is showing.</summary>
        TutorialCompletion = 1,

        /// <summary>The step waits until the tutorial reaches the configured state, or ends.</summary>
        TutorialStateReached = 2,
    }

    private const string UnsupportedStates = "States not supported!";

    /// <summary>Asks a new player for a first pace.</summary>
    public bool PromptUserForFtueBaselinePace;

    /// <summary>While any of these tutorials can show, the player's next run uses this configuration.</summary>
    public Tutorial[] Tutorials = [];

    public AdvanceState AddPlayers;
    public int AddPlayersTutorialStateReached;
    public AdvanceState StartCountdown;
    public int StartCountdownTutorialStateReached;

    /// <summary>True when one of <see cref="Tutorials"/> is showing and not completed.</summary>
    public bool HasActiveTutorial()
    {
        var tutorials = TutorialController.Instance;
        return Tutorials.Any(tutorial => tutorials.IsTutorialActive(tutorial) && !tutorials.IsCompleted(tutorial));
    }

    /// <summary>Always true: <see cref="AddPlayers"/> supports every <see cref="AdvanceState"/>.</summary>
    public bool ValidateAddPlayerStatesSupported(out string errorMessage)
    {
        errorMessage = UnsupportedStates;
        return true;
    }

    /// <summary>False when <see cref="StartCountdown"/> does not wait for a tutorial.</summary>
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
