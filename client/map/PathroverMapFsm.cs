namespace Trailvex.Client.Map;

/// <summary>The state of the map screen's flow. The map view moves it on.</summary>
public class PathroverMapFsm
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PathroverMapFsm));

    private EMapState state;

    public PathroverMapFsm(EMapState state)
    {
        log.Info($"{nameof(PathroverMapFsm)}.CTOR: {state}");
        State = state;
    }

    public delegate void OnStateChangedDelegate(EMapState state);

    /// <summary>Raised when the state has changed. A subscriber may set the next state at once.</summary>
    public event OnStateChangedDelegate? OnStateChanged;

    public EMapState State
    {
        get => state;
        set
        {
            if (state == value)
                return;
            state = value;
            OnStateChanged?.Invoke(value);
            log.Info($"{nameof(PathroverMapFsm)}.{nameof(State)}.Set: {state}");
        }
    }

    public enum EMapState
    {
        None = 0,
        CheckForWeekly = 1,
        Idle = 2,
        Traveling = 3,
        Arrived = 4,
    }
}
